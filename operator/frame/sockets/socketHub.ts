/*
 * Takes WebSocket upgrades and joins each connection to all sockets whose pattern fits its path.
 * `upgrade` chooses between 404, 503 and the handshake; after that `welcome` wires the connection
 * to its questions and runs each `onOpen`. The open connections and the list of modes are shared
 * state: the modes are looked up again for each message, so a new order also reaches connections
 * that are already open. Errors from handlers end in the journal and leave the connection up.
 */
import type { IncomingMessage } from 'node:http';
import type { Duplex } from 'node:stream';
import { type WebSocket, WebSocketServer } from 'ws';
import { z } from 'zod';
import { type Clock, timeText } from '../clock';
import { demand, inForm, parseJson, WrongForm } from '../exactForm';
import { urlOf } from '../http/exchange';
import type { createJournal } from '../journal';
import type { createOddRecords } from '../oddRecords';
import { decodeSegment, isUnder, matchPath } from '../paths';
import { type Connection, createConnection } from './connection';
import type { Socket } from './socket';

type Mode = 'accept' | 'refuse' | 'silence' | 'lag';

const name = z.string().optional();
const namedMessage = z.object({ type: name, op: name, subscription: name });

export function createSocketHub(
  clock: Clock,
  journal: ReturnType<typeof createJournal>,
  oddRecords: ReturnType<typeof createOddRecords>,
  lag: number,
) {
  const server = new WebSocketServer({ noServer: true, clientTracking: false });
  const open = new Set<Connection>();
  // The first entry has no path and so covers every one; later orders go in front of it. With a
  // lag of 50, `setMode('accept', '/a')` gives 0 ms under `/a` and leaves 50 ms elsewhere.
  const modes: { mode: Mode; path?: string; ms: number }[] = [{ mode: 'lag', ms: lag }];
  let count = 0;

  const ruleOf = (path: string) => modes.find((rule) => isUnder(path, rule.path));
  const modeOf = (path: string) => ruleOf(path)?.mode;
  // Includes dead connections, so that `drop` can still close them; `connections` leaves them out.
  const openUnder = (path?: string) => [...open].filter((one) => isUnder(one.path, path));
  const connections = (path?: string) => openUnder(path).filter((one) => !one.isDead());

  function close(connection: Connection) {
    // `delete` is true only the first time. Closing terminates the socket, whose own `close` event
    // leads back here and then finds nothing to do.
    if (open.delete(connection)) connection.close();
  }

  function guarded(path: string, text: string, run: () => void) {
    try {
      run();
    } catch (error) {
      journal.complain(path, error, text);
    }
  }

  function welcome(ws: WebSocket, path: string, sockets: Socket[]) {
    const connection = createConnection(++count, path, ws, {
      isSilent: () => modeOf(path) === 'silence',
      lagMs: () => ruleOf(path)?.ms ?? 0,
      write: (message) => oddRecords.write(path, message),
    });
    // Where two sockets bring a question of the same name, the later one in the list takes it.
    const questions = new Map(sockets.flatMap((socket) => Object.entries(socket.questions ?? {})));
    const reader = sockets.find((socket) => socket.onText);
    open.add(connection);
    // Each `settle` under way adds its own `pong` and `close` listeners, which could pass Node's
    // default warning limit.
    ws.setMaxListeners(0);
    ws.on('close', () => close(connection)).on('error', () => close(connection));
    ws.on('message', (data: Buffer) => {
      const text = data.toString();
      // Text that still arrives after the connection was closed is neither listed nor answered.
      if (!open.has(connection)) return;
      // Answered before the journal, so these pings don't appear among the received texts.
      if (text === 'ping') return connection.sendText('pong');
      journal.texts.push({ connection: connection.id, path, at: timeText(clock.now()), text });
      guarded(path, text, () => {
        if (reader) return reader.onText?.(text, connection);
        demand(questions.size > 0, 'nothing is sent on this socket');
        const message = parseJson(text);
        const { type, op, subscription } = inForm(namedMessage, message);
        const asked = type ?? op ?? subscription;
        demand(asked, 'a question has a type, op or subscription');
        questions.get(asked)?.(message, connection);
      });
    });
    for (const socket of sockets) {
      const param = (key: string) => decodeSegment(matchPath(socket.path, path)?.get(key) ?? '');
      // Guarded one by one: a socket that throws here doesn't keep the next from opening.
      guarded(path, '', () => socket.onOpen?.(connection, param));
    }
  }

  return {
    connections,
    upgrade(known: Socket[], request: IncomingMessage, wire: Duplex, head: Buffer) {
      const path = urlOf(request).pathname;
      const sockets = known.filter((socket) => matchPath(socket.path, path));
      if (sockets.length === 0) {
        // As a `WrongForm` it is listed with its plain message; another error would count as an
        // operator fault.
        journal.complain(path, new WrongForm('no socket here'));
        wire.end('HTTP/1.1 404 Not Found\r\n\r\n');
      } else if (modeOf(path) === 'refuse') wire.end('HTTP/1.1 503 Service Unavailable\r\n\r\n');
      else server.handleUpgrade(request, wire, head, (ws) => welcome(ws, path, sockets));
    },
    /** The latest order that covers a path holds. */
    setMode: (mode: Mode, path?: string, ms = 0) => void modes.unshift({ mode, path, ms }),
    drop: (path?: string) => openUnder(path).forEach(close),
    /** Only those that are open now. */
    die: (path?: string) => connections(path).forEach((connection) => connection.die()),
    // A dead connection is paused and can't read its pong, so waiting for it would only use up the
    // patience.
    settle: () => Promise.all(connections().map((connection) => connection.settle())),
  };
}
