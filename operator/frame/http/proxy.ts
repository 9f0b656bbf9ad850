/*
 * Relays what the operator doesn't answer itself to another origin. A plain request goes through
 * Node's HTTP client, while an upgrade gets a raw TCP connection with the handshake written out by
 * hand. In both, the end of the caller's side destroys the onward one.
 */
import { type IncomingMessage, request as ask, type ServerResponse } from 'node:http';
import { connect } from 'node:net';
import type { Duplex } from 'node:stream';
import { send } from './exchange';
import { content } from './route';

/** Hands a request to the development server, with its `host`, so that links lead back here. */
export function passRequest(target: string, request: IncomingMessage, response: ServerResponse) {
  const { method, url: path, headers } = request;
  const onward = ask(target, { method, path, headers, agent: false }, (answer) => {
    response.writeHead(answer.statusCode ?? 502, answer.headers);
    answer.on('error', () => response.destroy()).pipe(response);
  });
  onward.on('error', (error) => {
    // Once the head is out, its status can't become 502, so the caller sees a broken connection.
    if (response.headersSent) response.destroy();
    else send(response, { status: 502, ...content('text/plain', `${target}: ${error.message}`) });
  });
  response.on('close', () => onward.destroy());
  request.pipe(onward);
}

export function passUpgrade(target: string, request: IncomingMessage, wire: Duplex, head: Buffer) {
  const { hostname, port } = new URL(target);
  // `port` is empty where the URL uses its scheme's default, hence the 80.
  const onward = connect(Number(port || 80), hostname);
  const headers = Object.entries(request.headers).map(
    ([name, value]) => `${name}: ${String(value)}`,
  );
  // The two empty strings end the last header and add the blank line that closes the head.
  onward.write([`GET ${request.url} HTTP/1.1`, ...headers, '', ''].join('\r\n'));
  onward.write(head);
  onward.on('error', () => wire.destroy());
  wire.on('close', () => onward.destroy());
  wire.pipe(onward).pipe(wire);
}
