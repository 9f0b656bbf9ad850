/*
 * Checks the gateway client against a real local HTTP server, so time-outs and statuses pass
 * through axios itself. The server notes each request, which shows what was really sent and how
 * often. Only the crash reporter is mocked.
 */
import { createServer } from 'node:http';
import type { AddressInfo } from 'node:net';
import { z } from 'zod';
import { captureException } from '@/kit/reporting';
import { askGateway, sendToGateway, watchUnauthorized } from './gateway';

jest.mock('@/kit/reporting');

let requests: string[];
let origin: string;

// Answers "/odd" with a text and leaves every other request hanging, as a dead line does.
const server = createServer((request, response) => {
  requests.push(`${request.method} ${request.url}`);
  if (request.url === '/odd') response.end('"soon"');
  if (request.url === '/private') response.writeHead(401).end();
});
const report = jest.mocked(captureException);

beforeAll(async () => {
  // Port 0 lets the system pick a free port, which is read back for `origin`.
  await new Promise<void>((resolve) => server.listen(0, '127.0.0.1', resolve));
  origin = `http://127.0.0.1:${(server.address() as AddressInfo).port}`;
});
afterAll(() => {
  // `close` waits for connections that are still open, so they are cut first.
  server.closeAllConnections();
  server.close();
});
beforeEach(() => {
  requests = [];
  report.mockClear();
});

test('a request without an answer fails after ten seconds, or its own time, and is not repeated', async () => {
  // The default is read from the request's settings, which spares the test a wait of ten seconds.
  expect((await sendToGateway(`${origin}/odd`)).config.timeout).toBe(10_000);

  await expect(sendToGateway(`${origin}/bet`, { body: {}, timeoutMs: 500 })).rejects.toThrow(
    'timeout of 500ms',
  );
  // One entry for each call shows that the timed-out POST was not sent again.
  expect(requests).toEqual(['GET /odd', 'POST /bet']);
});

test('an unknown session is told to who watches for it', async () => {
  const listen = jest.fn();
  watchUnauthorized(listen);
  await expect(sendToGateway(`${origin}/private`)).rejects.toThrow('401');
  // A success must not call the listener, so the count stays at one.
  await sendToGateway(`${origin}/odd`);
  expect(listen).toHaveBeenCalledTimes(1);
});

test('an answer that does not fit is thrown, and reported only under a given tag', async () => {
  // The body is valid JSON, but a text, so the schema rejects it and not the request.
  await expect(askGateway(`${origin}/odd`, z.number())).rejects.toThrow('expected number');
  expect(report).not.toHaveBeenCalled();

  await expect(askGateway(`${origin}/odd`, z.number(), { reportAs: '[odd]' })).rejects.toThrow();
  expect(report.mock.calls).toEqual([[expect.anything(), { tags: { type: '[odd]' } }]]);
});
