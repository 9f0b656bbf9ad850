/*
 * Puts `keepConnected`, and the managed socket built on it, through opens, closes, silence and
 * network changes. Every constructed socket adds itself to `sockets`, so the length of that list
 * gives the number of attempts and `createdAtMs` their times. A test must end its connections,
 * because they share the set of dead-line listeners in `connection.ts`.
 */
import { setConnected } from '../network';
import { DESTROY_WEBSOCKET_CODE, keepConnected } from './connection';
import { initialiseWebSocket } from './managedSocket';

// The waits are too long for real connections, so here the clock and the socket are faked.
let sockets: PlayedSocket[];

class PlayedSocket {
  /**
   * `write` compares `readyState` with this constant before it sends, so pings go out only after
   * `open()`.
   */
  static OPEN = 1;
  readyState = 0;
  sent: string[] = [];
  createdAtMs = Date.now();
  onopen?: () => void;
  onclose?: () => void;
  onmessage?: (event: { data: string }) => void;

  constructor() {
    sockets.push(this);
  }
  send(text: string) {
    this.sent.push(text);
  }
  /**
   * Works even after `close()`, which lets a test play a socket that opens although it was given
   * up.
   */
  open() {
    this.readyState = 1;
    this.onopen?.();
  }
  /**
   * Has to stand on the prototype, since the connection calls `WebSocket.prototype.close`. It runs
   * `onclose` synchronously, when the connection has already let go of a socket that it closes
   * itself.
   */
  close() {
    this.readyState = 3;
    this.onclose?.();
  }
}

const newest = () => sockets.at(-1)!;
const listeners = () => ({ onOpen: jest.fn(), onText: jest.fn(), onClose: jest.fn() });

beforeEach(() => {
  sockets = [];
  jest.useFakeTimers({ now: 0 });
  // The connection looks up the global `WebSocket` at each attempt, so replacing it after the
  // imports is early enough.
  Object.assign(globalThis, { WebSocket: PlayedSocket });
});

test('attempts that never open are given up after 5 s and repeated after 1, 2, 5, 5 s', () => {
  const stop = keepConnected({ url: 'ws://feed', keepAlive: true, ...listeners() });
  jest.advanceTimersByTime(33_000);
  // Each gap is the 5 s timeout plus the wait: 0 + 5 + 1 = 6 s, 6 + 5 + 2 = 13 s, then 10 s each
  // time.
  expect(sockets.map((socket) => socket.createdAtMs)).toEqual([0, 6000, 13_000, 23_000, 33_000]);

  stop();
  expect(jest.getTimerCount()).toBe(0);
});

test('a socket that is closed as soon as it opens is a failure too, one that stayed open for 5 s is not', () => {
  const stop = keepConnected({ url: 'ws://feed', keepAlive: true, ...listeners() });
  for (const openForMs of [0, 0, 4999, 0, 5000, 0]) {
    newest().open();
    jest.advanceTimersByTime(openForMs);
    newest().close();
    // Closing has cleared the ping interval, so the next timer is the one for the new attempt.
    jest.advanceTimersToNextTimer();
  }
  // Each gap is the time open plus the wait. 4999 ms open still counts as the third failure and
  // waits 5000; 5000 ms resets the count, so the waits start again at 1000 and 2000.
  const waitsMs = [1000, 2000, 4999 + 5000, 5000, 5000 + 1000, 2000];
  const createdAtMs = sockets.map((socket) => socket.createdAtMs);
  expect(createdAtMs.slice(1).map((at, index) => at - createdAtMs[index]!)).toEqual(waitsMs);
  stop();
});

test.each([
  [true, ['ping', 'ping', 'ping']],
  [false, []],
])('with keep-alive %s, 25 s send %j', (keepAlive, sent) => {
  const stop = keepConnected({ url: 'ws://feed', keepAlive, ...listeners() });
  newest().open();
  jest.advanceTimersByTime(25_000);

  // One ping goes out on opening, the others at 10 and 20 s.
  expect(newest().sent).toEqual(sent);
  stop();
});

test.each([
  ['never answered a ping', [], 1],
  ['answered one and fell silent', ['pong'], 2],
  ['answers every other ping', ['pong', undefined, 'pong'], 1],
  ['answered one and then sends only prices', ['pong', '{}', '{}'], 1],
])('a server that %s has had, after 41 s, its number of connections', (_, answers, count) => {
  const { onClose, ...others } = listeners();
  const stop = keepConnected({ url: 'ws://feed', keepAlive: true, onClose, ...others });
  newest().open();
  for (const data of answers) {
    jest.advanceTimersByTime(10_000);
    if (data) newest().onmessage?.({ data });
  }
  // For the server that fell silent, the pong at 10 s clears the count. The pings at 20 and 30 s
  // stay unanswered, so the one due at 40 s gives the socket up and the next attempt follows at 41
  // s.
  jest.advanceTimersByTime(39_999 - Date.now());
  expect(onClose).not.toHaveBeenCalled();

  jest.advanceTimersByTime(1001);
  expect(sockets).toHaveLength(count);
  stop();
});

test('a socket whose line is dead reopens those that would not notice, and no others', () => {
  const stops: (() => void)[] = [];
  function open(keepAlive: boolean) {
    stops.push(keepConnected({ url: 'ws://feed', keepAlive, ...listeners() }));
    newest().open();
    return newest();
  }
  const [silent, lively, unaware] = [open(true), open(true), open(false)];
  for (const socket of [silent, lively]) socket.onmessage?.({ data: 'pong' });
  jest.advanceTimersByTime(25_000);
  // Any message clears the unanswered pings, so at 30 s only `silent` has two of them.
  lively.onmessage?.({ data: '{}' });
  jest.advanceTimersByTime(5000);

  expect([silent, lively, unaware].map((socket) => socket.readyState)).toEqual([3, 1, 3]);
  // `unaware` is reopened at once, while `silent` itself waits another second before its next
  // attempt.
  expect(newest().createdAtMs).toBe(30_000);
  stops.forEach((stop) => stop());
});

test('a server that stays silent reopens the sockets of others only once', () => {
  const stops = [true, false].map((keepAlive) =>
    keepConnected({ url: `ws://${keepAlive}`, keepAlive, ...listeners() }),
  );
  const [silent, unaware] = sockets;
  unaware!.open();
  silent!.open();
  silent!.onmessage?.({ data: 'pong' });
  for (let second = 0; second < 120; second++) {
    jest.advanceTimersByTime(1000);
    sockets.filter(({ readyState }) => readyState === 0).forEach((socket) => socket.open());
  }
  // Only sockets without keep-alive send nothing: the first, and its replacement of 30 s. Later
  // losses of the silent server still report 10 s as the start of the silence, and the replacement
  // opened after that.
  expect(sockets.filter(({ sent }) => sent.length === 0)).toHaveLength(2);
  stops.forEach((stop) => stop());
});

test('sockets that were given up while connecting, and open after all as on Android, are closed', () => {
  const { onOpen, ...others } = listeners();
  const stop = keepConnected({ url: 'ws://feed', keepAlive: true, onOpen, ...others });
  // Each return of the network replaces the connecting socket, which makes three sockets, of which
  // only the last is current.
  [false, true, false, true].forEach(setConnected);
  sockets.forEach((socket) => socket.open());

  expect(sockets.map((socket) => socket.readyState)).toEqual([3, 3, 1]);
  expect(onOpen).toHaveBeenCalledTimes(1);
  stop();
});

test('when the network returns the hanging socket is replaced and no longer heard', () => {
  const { onText, ...others } = listeners();
  const stop = keepConnected({ url: 'ws://feed', keepAlive: false, onText, ...others });
  const hanging = newest();
  hanging.open();

  setConnected(false);
  setConnected(true);
  hanging.onmessage?.({ data: 'stale' });

  expect(sockets.map((socket) => socket.readyState)).toEqual([3, 0]);
  expect(onText).not.toHaveBeenCalled();
  stop();
});

test.each([
  ['connecting', () => {}],
  ['open', () => newest().open()],
  ['waiting', () => jest.advanceTimersByTime(6000)],
  ['connecting again', () => jest.advanceTimersByTime(11_000)],
])('its caller ends a managed socket that is %s', (_, reachState) => {
  const first = initialiseWebSocket('ws://feed');
  reachState();
  // `first` still ends the connection after a newer socket has replaced it, as in the last case.
  // With waits of 5 s, the second attempt starts at 10 s.
  first?.close(DESTROY_WEBSOCKET_CODE);

  expect(newest().readyState).toBe(3);
  expect(jest.getTimerCount()).toBe(0);
});
