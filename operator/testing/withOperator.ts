import { once } from 'node:events';
import { WebSocket } from 'ws';
import { type Operator, type OperatorOptions, startOperator } from '../index';

export const NOW = '2030-01-01T12:00:00Z';
export const SHOWCASE = 'of#op:match:1001';
export const SECOND_LEG = 'of#op:match:1002';
export const LIVE_FOOTBALL = 'of#op:match:2001';
export const PASSWORD = 'Haslo1!a';

/** Whatever JSON came; tests look at it with matchers. */
type Json = ReturnType<typeof JSON.parse>;

const APP_HEADERS = {
  'content-type': 'application/json',
  'x-device-id': '7b1e0f0a-3c52-4d0e-9a55-0d8f3c1b2a44',
  deviceid: '7b1e0f0a-3c52-4d0e-9a55-0d8f3c1b2a44',
  sbplatfrom: 'MOBILE',
  sbdevice: 'android 34',
};

/** An operator with a standing clock for the tests of one file, and the app's ways to talk to it. */
export function withOperator(options?: OperatorOptions) {
  let operator: Operator;
  beforeAll(async () => {
    operator = await startOperator({ now: NOW, running: false, ...options });
  });
  beforeEach(() => operator.control.reset());
  afterAll(() => operator.close());

  /** A POST if there is a body. */
  async function call(
    path: string,
    body?: unknown,
    token?: string,
    method = body ? 'POST' : 'GET',
  ) {
    const response = await fetch(operator.origin + path, {
      method,
      headers: { ...APP_HEADERS, ...(token && { 'x-odds-session': token }) },
      body: JSON.stringify(body),
    });
    const text = await response.text();
    const answer: Json = text ? JSON.parse(text) : undefined;
    return {
      status: response.status,
      token: response.headers.get('x-odds-session') ?? '',
      body: answer,
    };
  }

  async function connect(path: string) {
    const ws = new WebSocket(operator.origin.replace('http', 'ws') + path);
    const texts: string[] = [];
    ws.on('message', (data: Buffer) => texts.push(data.toString()));
    await once(ws, 'open');

    /** The messages that came since the last look. */
    async function take(): Promise<Json[]> {
      await operator.control.connections();
      return texts.splice(0).map((text) => (text === 'pong' ? text : JSON.parse(text)));
    }
    function ask(message: unknown) {
      ws.send(typeof message === 'string' ? message : JSON.stringify(message));
      // The first look lets the question arrive, the second its answer.
      return operator.control.connections().then(take);
    }
    return { ws, take, ask };
  }

  return {
    call,
    connect,
    signIn: (login: string, password = PASSWORD) =>
      call('/rest/kelvaro/customer/session/login', {
        login,
        password,
        browser: 'undefined',
        channel: 'androidApp',
        device: 'phone',
      }),
    get origin() {
      return operator.origin;
    },
    get control() {
      return operator.control;
    },
  };
}

export function typesOf(messages: { type: string }[]) {
  return messages.map(({ type }) => type);
}
