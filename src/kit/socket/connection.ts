import { noteServerReached, onNetworkReturn } from '../network';

/** The code of every close that we make ourselves. */
export const DESTROY_WEBSOCKET_CODE = 4000;

const pingMessage = 'ping';
const returnPongMessage = 'pong';
/** In ms. */
const pingIntervalTimes = { TEST_ENV: 5000, PRODUCTION: 10_000 };
/** The first wait after a loss, in ms. */
const reconnectInterval = 1000;
/** For clients that give up at some time. This one never does. @public */
export const reconnectAttempts = 100;

const RETRY_DELAYS_MS = [reconnectInterval, 2000, 5000];
const OPEN_TIMEOUT_MS = 5000;
/** A server in trouble may accept a socket and close it at once, which is no success. */
const STEADY_AFTER_MS = 5000;
const MAX_UNANSWERED_PINGS = 2;

export interface ConnectionOptions {
  url: string;
  keepAlive: boolean;
  onOpen: (socket: WebSocket) => void;
  onText: (text: unknown, socket: WebSocket) => void;
  /** A socket that had opened is gone, whoever ended it. */
  onClose: () => void;
  onError?: (event: unknown) => void;
  /** The waits between attempts; the last one repeats, until a socket has stayed open. */
  retryDelaysMs?: readonly number[];
  createSocket?: (url: string) => WebSocket;
  /** Looks for another sign of a dead line than unanswered pings, until its result is called. */
  watchLine?: (reopen: () => void) => () => void;
}

/**
 * Run when a socket finds its line dead, with the moment since when. Those without answered pings
 * learn it in no other way.
 */
const deadLineListeners = new Set<(since: number) => void>();

/** Keeps one socket open, through losses and changes of network, until the result is called. */
export function keepConnected(options: ConnectionOptions): () => void {
  const {
    url,
    retryDelaysMs = RETRY_DELAYS_MS,
    createSocket = (to) => new WebSocket(to),
  } = options;
  let socket: WebSocket | undefined;
  let isOpen = false;
  let failures = 0;
  // Only a server that has answered a ping before counts as lost when it stops answering.
  let answersPings = false;
  let unansweredPings = 0;
  /** When the first ping went out that nothing has followed since, be it on an earlier socket. */
  let unansweredSince: number | undefined;
  let openedAt = 0;
  let attemptTimer: ReturnType<typeof setTimeout> | undefined;
  let pingTimer: ReturnType<typeof setInterval> | undefined;

  function connect() {
    const attempt = createSocket(url);
    socket = attempt;
    attemptTimer = setTimeout(retryLater, OPEN_TIMEOUT_MS);

    // A replaced socket may still speak; only the current one is heard.
    attempt.onopen = () => {
      // Android ignores `close` while a socket is connecting, so a replaced one may open after all.
      if (socket !== attempt) return close(attempt);
      clearTimeout(attemptTimer);
      isOpen = true;
      openedAt = performance.now();
      unansweredPings = 0;
      if (options.keepAlive) pingTimer = setInterval(ping, pingIntervalTimes.PRODUCTION);
      options.onOpen(attempt);
      // At once: of a line that dies before the first answer nobody would ever learn.
      if (options.keepAlive) ping();
      noteServerReached();
    };
    attempt.onmessage = ({ data }) => {
      if (socket !== attempt) return;
      unansweredPings = 0;
      unansweredSince = undefined;
      answersPings ||= data === returnPongMessage;
      options.onText(data, attempt);
    };
    attempt.onclose = () => {
      if (socket === attempt) retryLater();
    };
    attempt.onerror = (event) => {
      if (socket !== attempt) return;
      retryLater();
      options.onError?.(event);
    };
  }

  /** A dead line sends no close event, and its last prices would look current. */
  function ping() {
    const since = (unansweredSince ??= performance.now());
    if (answersPings && unansweredPings >= MAX_UNANSWERED_PINGS) {
      retryLater();
      return deadLineListeners.forEach((listener) => listener(since));
    }
    unansweredPings++;
    sendPing(socket);
  }

  function reopen() {
    if (isOpen) disconnect(connect);
  }

  /** A socket that has opened since is on a new line: only that one server is silent. */
  function onDeadLine(since: number) {
    if (!answersPings && openedAt < since) reopen();
  }

  /**
   * `next` plans the next attempt. It runs before `onClose`, so that a listener that stops the
   * connection cancels the attempt too.
   */
  function disconnect(next?: () => void) {
    const [leaving, wasOpen] = [socket, isOpen];
    if (wasOpen && performance.now() - openedAt >= STEADY_AFTER_MS) failures = 0;
    clearTimeout(attemptTimer);
    clearInterval(pingTimer);
    socket = undefined;
    isOpen = false;
    if (leaving) close(leaving);
    next?.();
    if (wasOpen) options.onClose();
  }

  function retryLater() {
    disconnect(() => {
      const delayMs = retryDelaysMs[Math.min(failures++, retryDelaysMs.length - 1)];
      attemptTimer = setTimeout(connect, delayMs);
    });
  }

  // A socket of the old network may hang without ever closing.
  const stopWatchingNetwork = onNetworkReturn(() => {
    failures = 0;
    disconnect(connect);
  });
  const stopWatchingLine = options.watchLine?.(reopen);
  deadLineListeners.add(onDeadLine);
  connect();

  return () => {
    stopWatchingNetwork();
    stopWatchingLine?.();
    deadLineListeners.delete(onDeadLine);
    disconnect();
  };
}

/** Bypasses the socket's own `close`, which a managed socket overrides. */
function close(socket: WebSocket) {
  WebSocket.prototype.close.call(socket, DESTROY_WEBSOCKET_CODE);
}

/** Writes to an open socket and tells whether it did. */
export function write(socket: WebSocket | undefined, text: string): boolean {
  if (socket?.readyState !== WebSocket.OPEN) return false;
  socket.send(text);
  return true;
}

/** For whoever needs a sign of life sooner than by the regular pings. */
export const sendPing = (socket: WebSocket | undefined) => write(socket, pingMessage);
