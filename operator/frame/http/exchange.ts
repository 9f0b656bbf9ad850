import type { IncomingMessage, ServerResponse } from 'node:http';
import type { Answer } from './route';

export function urlOf(request: IncomingMessage) {
  return new URL(addressOf(request));
}

/** Node hands on any target and any `Host`; `urlOf` throws on those that make no address. */
export function isWellFormed(request: IncomingMessage) {
  return Boolean(request.url?.startsWith('/')) && URL.canParse(addressOf(request));
}

function addressOf(request: IncomingMessage) {
  return `http://${request.headers.host ?? 'localhost'}${request.url}`;
}

export function send(response: ServerResponse, answer: Answer) {
  writeHead(response, answer);
  response.end(answer.body);
}

/** The line breaks before the rest has come. */
export function sendHalf(response: ServerResponse, answer: Answer) {
  writeHead(response, answer);
  const body = Buffer.from(answer.body ?? '');
  response.write(body.subarray(0, body.length / 2));
  response.socket?.end();
}

function writeHead(response: ServerResponse, { status = 200, headers, body }: Answer) {
  const origin = response.req.headers.origin;
  response.writeHead(status, {
    'cache-control': 'no-store',
    vary: 'origin',
    'access-control-allow-origin': origin ?? '*',
    'access-control-allow-headers':
      'content-type, x-odds-session, x-device-id, deviceid, sbplatfrom, sbdevice',
    'access-control-allow-methods': 'GET, POST, PUT, DELETE',
    'access-control-expose-headers': 'x-odds-session',
    ...(status !== 204 && { 'content-length': Buffer.byteLength(body ?? '') }),
    ...headers,
  });
}

/**
 * Ends in a network error. A browser silently repeats a request, even a POST, when a kept-alive
 * connection closes without a byte, which would place a bet twice; after a broken head it does not.
 */
export function loseAnswer(response: ServerResponse) {
  response.socket?.end('HTTP/1.1 502 Lost\r\ncontent-length: 1\r\ncontent-length: 2\r\n\r\n');
}
