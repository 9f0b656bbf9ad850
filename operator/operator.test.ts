/*
 * Tests the operator from outside, through its control calls, HTTP and WebSockets. Most groups use
 * the one operator from withOperator: they set the world with control calls, act as the app would,
 * and then compare answers, pushed messages or the list of complaints. The web app tests also
 * start operators of their own, with a folder or a development server behind them, and close them
 * again. Raw sockets are used where an HTTP client would refuse or rewrite the request.
 */
import { once } from 'node:events';
import { mkdirSync, mkdtempSync, rmSync, writeFileSync } from 'node:fs';
import { createServer } from 'node:http';
import { type AddressInfo, connect } from 'node:net';
import { networkInterfaces, tmpdir } from 'node:os';
import { join } from 'node:path';
import { text as readText } from 'node:stream/consumers';
import { WebSocket, WebSocketServer } from 'ws';
import { POPULAR_PATH } from './offer/feeds/paths';
import { LIVE_FOOTBALL, withOperator } from './testing/withOperator';
import { startOperator } from './index';

const operator = withOperator();
const FEATURES = '/online-api/v1/features';
const MAINTENANCE = '/online-api/v1/maintenance-mode';
const ASK_POPULAR = { type: 'Q_POPULAR_OFFER', subscriptionId: 'U1' };

/** Sends what no HTTP client would, and gives the status of the answer. */
async function statusOf(port: number, head: string[], host = '127.0.0.1') {
  const wire = connect(port, host);
  // The two empty strings make the joined text end in a blank line, which closes the request head.
  // 'Connection: close' asks the server to end the connection, and reading the text waits for that
  // end.
  wire.write([...head, 'Connection: close', '', ''].join('\r\n'));
  // The status is the second word of the first line: 'HTTP/1.1 403 Forbidden' gives 403.
  return Number((await readText(wire)).split(' ')[1]);
}

describe('seed and clock', () => {
  async function story(seed: number, advances: number[]) {
    // The reset comes before the connection, so that the whole story, from the first answer on,
    // belongs to this seed.
    await operator.control.reset({ seed });
    const socket = await operator.connect(POPULAR_PATH);
    const first = await socket.ask(ASK_POPULAR);
    for (const advance of advances) await operator.control.clock({ advance });
    // The answer to the question and the messages pushed while the clock moved are joined in
    // order, so a difference in either one shows.
    return [...first, ...(await socket.take())];
  }

  test('give the same messages, however the time is cut up', async () => {
    // The length is checked first, because two nearly empty stories would be equal without proving
    // anything.
    const told = await story(1, [900]);
    expect(told.length).toBeGreaterThan(1000);
    // 0.5 + 299.5 + 600 is again 900. The half step shows that a cut between whole seconds changes
    // nothing either.
    expect(await story(1, [0.5, 299.5, 600])).toEqual(told);
    expect(await story(2, [900])).not.toEqual(told);
  });

  test('touching one event leaves the others as they were', async () => {
    // Both runs go through the same reset and the same 600 seconds, so the touch is their only
    // difference.
    async function othersAfter(touch: () => Promise<void>) {
      await operator.control.reset();
      await touch();
      await operator.control.clock({ advance: 600 });
      // The touched event is left out by the end of its id: ':2001' and '02001' match, while
      // ':12001' does not and stays in the comparison.
      return (await operator.control.offer()).filter(({ id }) => !/[:0]2001$/.test(id));
    }
    const untouched = await othersAfter(async () => {});
    expect(
      await othersAfter(() => operator.control.event({ id: LIVE_FOOTBALL, status: 'ENDED' })),
    ).toEqual(untouched);
  });

  test('give each record its form, in a mixed world only', async () => {
    // Gives the customer ids of the transfers in a fresh world. They serve as a probe, since the
    // id of one customer may come as a number or as text.
    async function idsIn(options: Parameters<typeof operator.control.reset>[0]) {
      await operator.control.reset(options);
      await operator.signIn('jan');
      const path = '/rest/kelvaro/transaction/transfers/2024-05-01/2030-01-01/20/0/ALL';
      const ask = async () => (await operator.call(path, undefined, 'S101')).body.data;
      const transactions: { customerId: number | string }[] = await ask();
      // Asking twice within one world must give the same forms: they belong to the record and not
      // to the answer.
      expect(await ask()).toEqual(transactions);
      return transactions.map(({ customerId }) => customerId);
    }
    const mixed = await idsIn({ forms: 'mixed' });
    // Both forms have to occur. The next lines then show that the same options repeat the pattern,
    // that another seed changes it, and that a world without mixed forms has numbers only.
    expect(new Set(mixed)).toEqual(new Set([101, '101']));
    expect(await idsIn({ forms: 'mixed' })).toEqual(mixed);
    expect(await idsIn({ forms: 'mixed', seed: 2 })).not.toEqual(mixed);
    expect(new Set(await idsIn({}))).toEqual(new Set([101]));
  });

  test('a running clock moves by itself', async () => {
    await operator.control.clock({ running: true });
    // This waits in real time, as the movement of the clock by itself is what is tested. The
    // pattern takes 1 to 9 seconds past twelve, which leaves room for a slow machine but fails on
    // a clock that stood still.
    await new Promise((resolve) => setTimeout(resolve, 1200));
    expect((await operator.control.clock({ running: false })).now).toMatch(/T12:00:0[1-9]Z$/);
  });
});

describe('what the app sends', () => {
  // Each row is a name, a message and a pattern for the reason. The order row has the right
  // members and only their sequence is wrong; the last row is text that breaks off, so it fails
  // before any form can be compared.
  test.each([
    ['a member too many', { ...ASK_POPULAR, lang: 'pl' }, /lang/],
    ['a missing member', { type: 'Q_POPULAR_OFFER' }, /subscriptionId/],
    ['another order', { subscriptionId: 'U1', type: 'Q_POPULAR_OFFER' }, /order/],
    [
      'a withdrawal without its id',
      { type: 'Q_UNSUBSCRIBE', unsubFrom: 'Q_POPULAR_OFFER' },
      /with its/,
    ],
    ['no JSON', '{"type":', /JSON/],
  ])('is not answered with %s, and the reason is listed', async (_, message, reason) => {
    const socket = await operator.connect(POPULAR_PATH);
    expect(await socket.ask(message)).toEqual([]);
    // toMatchObject also compares the length of a list, so this asks for exactly one complaint.
    expect(await operator.control.complaints()).toMatchObject([
      { path: POPULAR_PATH, reason: expect.stringMatching(reason) },
    ]);
  });

  test('pings, unknown questions and unknown withdrawals are no faults', async () => {
    // The ping is answered, but the other two only have to pass without a complaint.
    const socket = await operator.connect(POPULAR_PATH);
    expect(await socket.ask('ping')).toEqual(['pong']);
    await socket.ask({ type: 'Q_LATER' });
    await socket.ask({ type: 'Q_UNSUBSCRIBE', unsubFrom: 'Q_POPULAR_OFFER', subscriptionId: 'U9' });
    expect(await operator.control.complaints()).toEqual([]);
    // Three texts were sent and two are listed: the ping is not kept among them.
    expect(await operator.control.texts({ path: POPULAR_PATH })).toHaveLength(2);
  });

  test('a wrong call is refused with its reason', async () => {
    const wrongBody = await operator.call('/online-api/v1/events/by-ids', { ids: 'x' });
    expect(wrongBody).toMatchObject({
      status: 400,
      body: { reason: expect.stringContaining('ids') },
    });
    // This one goes through plain fetch and not through operator.call, so it carries nothing that
    // the helper might add.
    expect((await fetch(`${operator.origin}/rest/kelvaro/notification/count`)).status).toBe(400);
    expect((await operator.call('/cdn/bot_config.json')).status).toBe(400);
    expect((await operator.call('/online-api/v1/nothing')).status).toBe(404);
    // Four wrong calls, four complaints: the unknown path counts as well as the three with status
    // 400.
    expect(await operator.control.complaints()).toHaveLength(4);
  });
});

describe('control calls', () => {
  test('are served over HTTP too', async () => {
    // A text replaces the flag and null takes it out of the answer, while a flag not named here,
    // such as betbuilderEnabled, keeps its value.
    await operator.call('/_control/set', {
      features: { multiwinEnabled: 'false', passKeyEnabled: null },
    });
    const { body } = await operator.call(FEATURES);
    expect(body).toMatchObject({ multiwinEnabled: 'false', betbuilderEnabled: 'true' });
    expect(body).not.toHaveProperty('passKeyEnabled');
    // The list holds just the one GET of the features; the control calls are not among the
    // requests of that path.
    expect((await operator.call(`/_control/requests?path=${FEATURES}`)).body).toMatchObject([
      { method: 'GET' },
    ]);
    expect((await operator.call('/_control/push-offers', { id: 1, offers: {} })).body).toEqual({
      reason: 'no customer 1',
    });
  });

  test('fail spoils as many answers as it is told', async () => {
    // The orders are used up in the sequence they were given: two answers of 503, one with code
    // 475, one dropped connection. That makes four spoiled answers, and the fifth call below is
    // normal again.
    await operator.control.fail({ path: FEATURES, status: 503, times: 2 });
    await operator.control.fail({ path: FEATURES, code: 475, data: 1, delay: 20 });
    await operator.control.fail({ path: FEATURES, drop: 'before' });
    expect((await operator.call(FEATURES)).status).toBe(503);
    expect((await operator.call(FEATURES)).status).toBe(503);
    // A code is an error inside the body, so the HTTP status stays 200.
    expect(await operator.call(FEATURES)).toMatchObject({
      status: 200,
      body: { code: 475, data: 1 },
    });
    await expect(operator.call(FEATURES)).rejects.toThrow('fetch failed');
    expect((await operator.call(FEATURES)).body).toHaveProperty('sysIds');
  });

  test('oddRecord adds one to each list, on a path or on all', async () => {
    const TYPES = '/online-api/v1/market-types/presentations';
    // With changes, the added record is a copy of the first one with those members replaced. It
    // stands in front, so body[1] is the real first record.
    await operator.control.oddRecord({ path: TYPES, changes: { n: 5 } });
    const { body } = await operator.call(TYPES);
    expect(body.slice(0, 2)).toEqual([{ ...body[1], n: 5 }, body[1]]);
    // Lists nested inside a record get no addition.
    expect(body[1].selections[0]).not.toBeNull();

    // Without arguments it holds for other paths too, sockets included, and the added record is
    // null. The event after it must be whole, with no null among its markets.
    await operator.control.oddRecord();
    const [{ events }] = await (await operator.connect(POPULAR_PATH)).ask(ASK_POPULAR);
    expect(events.slice(0, 2)).toEqual([null, expect.objectContaining({ version: 1 })]);
    expect(events[1].markets).not.toContain(null);
  });

  test('sockets silences, drops and refuses one kind, and leaves the others', async () => {
    const popular = await operator.connect(POPULAR_PATH);
    const maintenance = await operator.connect(MAINTENANCE);
    // Silence stops the answers and not the listening: the question gets no reply, yet its
    // subscription is registered.
    await operator.control.sockets({ action: 'silence', path: POPULAR_PATH });
    expect(await popular.ask(ASK_POPULAR)).toEqual([]);
    expect(await operator.control.subscriptions()).toMatchObject([
      { id: 'U1', question: ASK_POPULAR },
    ]);

    await operator.control.sockets({ action: 'refuse', path: POPULAR_PATH });
    // The wait for 'close' is set up before the drop is ordered; the other way round the event
    // could pass unheard.
    await Promise.all([
      once(popular.ws, 'close'),
      operator.control.sockets({ action: 'drop', path: POPULAR_PATH }),
    ]);
    // A dropped socket takes its subscriptions with it.
    expect(await operator.control.subscriptions()).toEqual([]);
    await expect(operator.connect(POPULAR_PATH)).rejects.toThrow('503');

    await operator.control.set({ maintenance: [{ id: 1, active: true }] });
    // The maintenance socket lived through all of this: it holds the empty list from before and
    // the new entry, in that order.
    expect(await maintenance.take()).toEqual([[], [{ id: 1, active: true }]]);
    // Given without a path, this lets the refused kind in again, and the new socket is answered,
    // so the silence is over as well.
    await operator.control.sockets({ action: 'accept' });
    expect(await (await operator.connect(POPULAR_PATH)).ask(ASK_POPULAR)).toHaveLength(1);
  });

  test('a line dies without a close, and a new one works', async () => {
    // The line is broken without telling the client, which therefore still believes in an open
    // socket when it asks.
    const dead = await operator.connect(POPULAR_PATH);
    await operator.control.sockets({ action: 'die', path: POPULAR_PATH });
    expect(await dead.ask(ASK_POPULAR)).toEqual([]);
    dead.ws.close();

    expect(await (await operator.connect(POPULAR_PATH)).ask(ASK_POPULAR)).toHaveLength(1);
    // The client's close gets no reply, so the socket stays in CLOSING. It is read last, after a
    // full question and answer on a new socket, which gives a reply time to arrive if there were
    // one.
    expect(dead.ws.readyState).toBe(WebSocket.CLOSING);
  });
});

describe('strangers', () => {
  // A function, so that the origin is read while a test runs and not while the tests are being
  // collected.
  const port = () => Number(new URL(operator.origin).port);
  const CONTROL = 'GET /_control/requests HTTP/1.1';

  test('only the loopback addresses answer', async () => {
    // The value type allows for an interface without a list, hence the empty one in its place.
    const own = Object.values(networkInterfaces()).flatMap((addresses) => addresses ?? []);
    // A failed connection becomes a value, so that both outcomes can be compared in the same way.
    const ask = (host: string) =>
      statusOf(port(), [CONTROL, 'Host: localhost'], host).catch(() => 'refused');

    for (const { address } of own.filter(({ internal }) => internal))
      expect(await ask(address)).toBe(200);
    // A server on all interfaces would answer at this address too.
    expect(await ask('127.0.0.2')).toBe('refused');
  });

  // Port 1 is not the port of the server, so the rows with 200 show that the host name decides. An
  // Origin from elsewhere, or the text 'null', gives 403 even with a local Host. A Host that
  // cannot be read gives 400, for a plain request and for a socket upgrade alike.
  test.each([
    [403, [CONTROL, 'Host: localhost:1', 'Origin: https://example.com']],
    [403, [CONTROL, 'Host: localhost:1', 'Origin: null']],
    [403, [CONTROL, 'Host: rebound.example.com:1']],
    [200, [CONTROL, 'Host: localhost:1', 'Origin: http://localhost:1']],
    [200, [CONTROL, 'Host: [::1]:1']],
    [400, [CONTROL, 'Host: a b']],
    [400, [`GET ${POPULAR_PATH} HTTP/1.1`, 'Host: [', 'Connection: Upgrade', 'Upgrade: websocket']],
  ])('%i is the answer to %j', async (status, head) => {
    expect(await statusOf(port(), head)).toBe(status);
  });
});

describe('the web app', () => {
  test('is served from its folder and from nowhere else', async () => {
    // The served folder lies inside a temporary one, with a file beside it that must not be
    // reachable.
    const root = mkdtempSync(join(tmpdir(), 'operator-'));
    mkdirSync(join(root, 'web'));
    writeFileSync(join(root, 'web/index.html'), 'page');
    writeFileSync(join(root, 'web/app.js'), 'script');
    writeFileSync(join(root, 'secret.txt'), 'secret');
    const served = await startOperator({ serve: join(root, 'web') });
    const read = (path: string) =>
      fetch(served.origin + path).then(async (answer) =>
        answer.ok ? answer.text() : answer.status,
      );

    // A path without a file and without an extension gets the start page, so that routes of the
    // app can be opened directly. A missing script is 404 and not the page, and the query after
    // app.js plays no part.
    const answers = await Promise.all(
      ['/', '/profile/deposit', '/app.js?v=1', '/gone.js', '/..%2Fsecret.txt'].map(read),
    );
    // Sent raw, because fetch would resolve the dots before the request leaves.
    const climb = ['GET */../../secret.txt HTTP/1.1', 'Host: localhost'];
    const climbed = await statusOf(served.port, climb);
    // Closing and removing come before the expectations, so a failed one leaves no server and no
    // folder behind.
    await served.close();
    rmSync(root, { recursive: true });
    expect(answers).toEqual(['page', 'page', 'script', 404, 404]);
    expect(climbed).toBe(400);
  });

  test('or comes from a development server, with its sockets', async () => {
    // The answer repeats the address it was asked for, which proves that path and query arrive
    // unchanged.
    const server = createServer((request, response) => response.end(`dev ${request.url}`));
    new WebSocketServer({ server }).on('connection', (ws) => ws.send('hot'));
    // Port 0 lets the system choose a free one, which is read from the server below.
    await once(server.listen(0), 'listening');
    const front = await startOperator({
      proxy: `http://localhost:${(server.address() as AddressInfo).port}`,
    });

    const page = await (await fetch(`${front.origin}/login?a=1`)).text();
    const [pushed] = await once(new WebSocket(`ws://localhost:${front.port}/hot`), 'message');
    // The paths of the operator are not passed on: the flags come as JSON from itself and not as a
    // 'dev' text.
    const flags = await (await fetch(front.origin + FEATURES)).json();
    // The front is closed first, as it may still hold connections to the server behind it.
    await front.close();
    await new Promise((resolve) => server.close(resolve));
    expect([page, String(pushed), flags.sysIds]).toEqual(['dev /login?a=1', 'hot', []]);
  });

  test('may live on another origin and still read the token', async () => {
    const origin = 'http://localhost:8081';
    // This is the question a browser asks before a call to another origin. The answer must name
    // that origin, and must expose the token header, or scripts of the page could not read it.
    const { status, headers } = await fetch(operator.origin + FEATURES, {
      method: 'OPTIONS',
      headers: { origin },
    });
    expect(status).toBe(204);
    expect(headers.get('access-control-allow-origin')).toBe(origin);
    expect(headers.get('access-control-expose-headers')).toBe('x-odds-session');
  });
});
