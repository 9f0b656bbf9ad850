import { clearInterval, setInterval, setTimeout } from 'node:timers';
import type { WebSocket } from 'ws';

export type Connection = ReturnType<typeof createConnection>;

/** `id` is the subscription id, or the event id where a question has none. */
export type Subscription = { type: string; id: string; question: Record<string, unknown> };

/** The trouble that a test has ordered for a connection's path. */
type Line = { isSilent(): boolean; lagMs(): number; write(message: unknown): string };

const PATIENCE_MS = 1000;

export function createConnection(id: number, path: string, ws: WebSocket, line: Line) {
  const open = new Map<string, Subscription & { stop(): void }>();
  const undos: (() => void)[] = [];
  let pings = 0;
  let isDead = false;

  function sendText(text: string) {
    if (line.isSilent()) return;
    if (line.lagMs() === 0) write(text);
    else setTimeout(() => write(text), line.lagMs()).unref();
  }

  function write(text: string) {
    if (!isDead) ws.send(text);
  }

  /** Ends the subscriptions that have all the given members. */
  function withdraw(wanted: { type?: string; id?: string }) {
    for (const [key, { type, id: openId, stop }] of open) {
      if ((wanted.type ?? type) !== type || (wanted.id ?? openId) !== openId) continue;
      open.delete(key);
      stop();
    }
  }

  return {
    id,
    path,
    sendText,
    send: (message: unknown) => sendText(line.write(message)),
    withdraw,
    /** Holds the question open, in place of an earlier one of that type and id. */
    subscribe(subscription: Subscription, stop: () => void) {
      const key = `${subscription.type} ${subscription.id}`;
      open.get(key)?.stop();
      open.set(key, { ...subscription, stop });
    },
    subscriptions: (): Subscription[] =>
      [...open.values()].map(({ stop: _stop, ...subscription }) => subscription),
    onClose: (undo: () => void) => void undos.push(undo),
    isDead: () => isDead,
    /** Nothing passes any more, not even a close, and the app is not told. */
    die() {
      isDead = true;
      ws.pause();
    },
    close() {
      withdraw({});
      for (const undo of undos.splice(0)) undo();
      ws.terminate();
    },
    /**
     * Waits until both sides have read what the other sent: the protocol's own pong comes after all
     * of it. A peer that has stopped reading is not waited for.
     */
    settle: () =>
      new Promise<void>((resolve) => {
        const mark = String(++pings);
        let waiting = 0;
        const patience = setInterval(() => {
          if (ws.bufferedAmount === waiting) done();
          waiting = ws.bufferedAmount;
        }, PATIENCE_MS);
        function onPong(data: Buffer) {
          if (Number(data.toString()) >= Number(mark)) done();
        }
        function done() {
          clearInterval(patience);
          ws.off('pong', onPong).off('close', done);
          resolve();
        }
        ws.on('pong', onPong).on('close', done).ping(mark);
      }),
  };
}
