// React Native's own WebSocket and XMLHttpRequest, over real connections.
import { type ClientRequest, request } from 'node:http';
import { WebSocket as Wire } from 'ws';
import { emit, nativeModules } from './bridge';
import { type FormPart, writeForm } from './multipart';

/**
 * The code ws reports when a connection ends without a closing handshake. The close handler turns
 * it into websocketFailed and every other code into websocketClosed.
 */
const BROKEN_OFF = 1006;

/** As in WebSocketModule.kt, a socket is known only once it has opened. */
const openWires = new Map<number, Wire>();

// Fills in the socket methods. The listeners from connect keep their own id, so a socket still
// reports its end after close has taken it out of openWires.
Object.assign(nativeModules.WebSocketModule, {
  connect(url: string, _protocols: unknown, _options: unknown, id: number) {
    const wire = new Wire(url, { origin: url.replace(/^ws/, 'http').split('/', 3).join('/') });
    let failure = 'Connection reset';
    wire.on('open', () => {
      openWires.set(id, wire);
      emit('websocketOpen', { id, protocol: '' });
    });
    wire.on('message', (data: Buffer) =>
      emit('websocketMessage', { id, type: 'text', data: data.toString() }),
    );
    // Only keeps the message. ws emits close after error, and the failure goes out from there,
    // once.
    wire.on('error', ({ message }) => (failure = message));
    wire.on('close', (code, reason) => {
      if (code === BROKEN_OFF) emit('websocketFailed', { id, message: failure });
      else emit('websocketClosed', { id, code, reason: reason.toString() });
    });
  },

  send(text: string, id: number) {
    const wire = openWires.get(id);
    if (wire) return wire.send(text);
    emit('websocketFailed', { id, message: 'client is null' });
    emit('websocketClosed', { id, code: 0, reason: 'client is null' });
  },

  close(code: number, reason: string, id: number) {
    openWires.get(id)?.close(code, reason);
    openWires.delete(id);
  },
});

/**
 * An id stays here until its request is settled. Whoever deletes it first may report, so the app
 * gets one completion per request.
 */
const calls = new Map<number, ClientRequest>();

Object.assign(nativeModules.Networking, {
  sendRequest(
    method: string,
    url: string,
    id: number,
    headers: [name: string, value: string][],
    body: { string?: string; formData?: FormPart[] },
    _responseType: string,
    _isIncremental: boolean,
    timeoutMs: number,
  ) {
    // Without an agent the request gets a connection of its own, which no later one reuses.
    const call = request(url, { method, headers: Object.fromEntries(headers), agent: false });
    calls.set(id, call);

    function fail(reason: string, hasTimedOut = false) {
      // Deleting before destroying matters: an error that destroy raises comes back here, finds no
      // id and stays silent.
      if (calls.delete(id)) emit('didCompleteNetworkResponse', [id, reason, hasTimedOut]);
      call.destroy();
    }
    call.on('error', ({ message }) => fail(message));
    call.setTimeout(timeoutMs, () => fail('timeout', true));
    call.on('response', (answer) => {
      let text = '';
      answer.setEncoding('utf8').on('data', (piece) => (text += piece));
      answer.on('end', () => {
        // The answer is reported whole, in the order response, data, completion. A request that
        // failed or was aborted meanwhile reports nothing.
        if (!calls.delete(id)) return;
        emit('didReceiveNetworkResponse', [id, answer.statusCode, answer.headers, url]);
        emit('didReceiveNetworkData', [id, text]);
        emit('didCompleteNetworkResponse', [id, null]);
      });
    });

    if (body.formData) {
      try {
        const { type, bytes } = writeForm(
          body.formData,
          call.getHeader('content-type')?.toString(),
        );
        call.setHeader('content-type', type).end(bytes);
      } catch (error) {
        // Waits until sendRequest has returned, so the caller does not hear of the failure inside
        // its own call.
        queueMicrotask(() => fail(String(error)));
      }
    } else if (body.string === undefined || call.hasHeader('content-type')) call.end(body.string);
    else queueMicrotask(() => fail('Payload is set but no content-type header specified'));
  },

  abortRequest(id: number) {
    const call = calls.get(id);
    calls.delete(id);
    call?.destroy();
  },
});

const GLOBALS = {
  FormData: 'react-native/Libraries/Network/FormData',
  WebSocket: 'react-native/Libraries/WebSocket/WebSocket',
  XMLHttpRequest: 'react-native/Libraries/Network/XMLHttpRequest',
};
for (const [name, path] of Object.entries(GLOBALS)) {
  // Loads the class at its first use, not while this setup runs.
  Object.defineProperty(globalThis, name, { configurable: true, get: () => require(path).default });
}

// Expo extends the class as the app starts; the preset leaves that out.
jest.requireActual('expo/src/winter/FormData').installFormDataPatch(FormData);
