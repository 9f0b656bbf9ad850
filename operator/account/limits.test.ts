/*
 * Checks how limits change, when they take effect, and how limits, breaks and a closed account end
 * sessions. Most tests talk to a running operator by requests and sockets and move its clock
 * through the controls; one builds a frame of its own and calls the functions directly. Before
 * each test jan signs in, which is what the default token S101 relies on, and after each the
 * operator must have no complaints.
 */
import { DAY } from '../frame/clock';
import { createFrame } from '../frame/frame';
import { NOW, PASSWORD, withOperator } from '../testing/withOperator';
import { createAccounts } from './accounts';
import { takeBreak } from './breaks';
import { changeLimit, limitOf } from './limits';

const operator = withOperator();
const LIMITS = '/rest/kelvaro/customer/limits';

const get = async (token = 'S101') => (await operator.call(LIMITS, undefined, token)).body;
/**
 * Sends one wish, wrapped in an array because the route takes a list of them.
 */
const put = async (wish: object, token = 'S101') =>
  (await operator.call(LIMITS, [wish], token, 'PUT')).body;
const codeOfSignIn = async (login = 'jan') => (await operator.signIn(login)).body.code;
const socketOf = (token: string) => operator.connect(`/kelvaro/websocket/customerBalance/${token}`);

beforeEach(() => operator.signIn('jan'));
afterEach(async () => expect(await operator.control.complaints()).toEqual([]));

test('a lower limit holds at once, a higher one waits for a day', async () => {
  // The answer lists the limits in the order of LIMIT_NAMES: place 0 is the daily deposit, place 2
  // the daily session time.
  expect((await put({ type: 7, value: 100 })).data).toMatchObject([
    { currentValue: 100, updateStatus: 'OK' },
    { currentValue: 1_000_000, updateStatus: 'OK' },
    {},
    {},
  ]);
  const raise = async () => (await put({ type: 7, value: 200 })).data[0].updateStatus;
  // The first call stores the wish for 200 and the second finds it waiting. The calls run one
  // after the other, so the order of the results is fixed.
  expect([await raise(), await raise()]).toEqual([
    'UPDATE_DELAYED',
    'STATUS_LIMIT_INCREASE_ALREADY_REQUESTED',
  ]);
  // The limit in force stays at 100 until one day after the request, so the request was made at
  // noon UTC on 1 January 2030.
  expect((await get()).data[0]).toMatchObject({
    currentValue: 100,
    requestedValue: 200,
    requestedValidFrom: Date.parse('2030-01-02T12:00:00Z'),
    updateStatus: 'STATUS_LIMIT_INCREASE_ALREADY_REQUESTED',
  });
});

test('the next day brings the higher limit and ends a break of 24 hours', () => {
  const settings = {
    seed: 1,
    now: NOW,
    running: false,
    events: 0,
    popular: 0,
    live: 0,
    markets: 0,
    marketNames: false,
    longNames: false,
    forms: 'usual' as const,
    lag: 0,
  };
  const frame = createFrame(settings, 0);
  const accounts = frame.shared(createAccounts);
  const [jan, anna] = [accounts.byId(101), accounts.byId(102)];
  // 6000 is above the 5000 that holds, so it becomes a wish that starts one day from now.
  changeLimit(jan.limits, 'DAILY_MAX_DEPOSIT', 6000, frame.clock.now());
  takeBreak(frame, accounts.startSession(jan), { value: 24, timeUnit: 'HOURS' });
  takeBreak(frame, accounts.startSession(anna), { value: 3, timeUnit: 'MONTHS' });

  const states = () => [
    limitOf(jan.limits, 'DAILY_MAX_DEPOSIT', frame.clock.now()),
    jan.status,
    anna.status,
  ];
  // One millisecond short of the day, the old limit and both breaks still hold. The next
  // millisecond reaches the boundary, which counts as part of the new state.
  frame.clock.advance(DAY - 1);
  expect(states()).toEqual([5000, 'self-excluded', 'self-excluded']);
  frame.clock.advance(1);
  expect(states()).toEqual([6000, 'active', 'self-excluded']);
  // With the day already passed this makes 90 days, by which the break of three months is over.
  frame.clock.advance(89 * DAY);
  expect(anna.status).toBe('active');
});

test('the first limits of a customer hold whatever they are', async () => {
  // Null means that no limit is set. There is then nothing to be higher than, so 960 holds at once
  // instead of waiting for a day.
  await operator.control.customer({ id: 101, limits: { DAILY_SESSION_TIME_LIMIT: null } });
  expect((await get()).data[2].currentValue).toBeNull();
  const { data } = await put({ type: 13, value: 960, timeUnit: 'MINUTES' });
  expect(data[2]).toMatchObject({ currentValue: 960, updateStatus: 'OK' });
});

test.each([
  ['DAILY_SESSION_TIME_LIMIT', 2011],
  ['MONTHLY_SESSION_TIME_LIMIT', 2013],
])('%s ends the session, and the sign-in is refused with %d', async (limit, code) => {
  const socket = await socketOf('S101');
  await operator.control.customer({ id: 101, limits: { [limit]: 10 } });
  await operator.signIn('jan');
  // The limit is 10 minutes, or 600 seconds: after 599 the session still answers, and one second
  // more ends it.
  await operator.control.clock({ advance: 599 });
  expect((await get()).code).toBe(200);
  await operator.control.clock({ advance: 1 });
  // Only the last message counts here, as others may have come through the socket before it.
  expect((await socket.take()).at(-1)).toEqual({ error: 'SESSION_EXPIRED' });
  expect([(await get()).code, await codeOfSignIn()]).toEqual([421, code]);
});

// The last number in each row is the code that a later sign-in is refused with, once for a break
// and once for a closed account.
test.each([
  ['PUT', LIMITS, [{ type: 11, value: 24, timeUnit: 'HOURS' }], 486],
  ['POST', '/rest/kelvaro/customer/account/close-account', { closeAccountReason: '' }, 458],
])('%s %s ends every session, but only tells the others', async (method, path, body, code) => {
  // Two sessions of the same customer: S101 sends the request, and the second one has to learn
  // that it has ended.
  const [own, other] = [
    await socketOf('S101'),
    await socketOf((await operator.signIn('jan')).token),
  ];
  const ask = async (password: string) => {
    // A break carries the password inside its wish, the closing of an account at the top of the
    // body.
    const sent = Array.isArray(body) ? [{ ...body[0], password }] : { password, ...body };
    return (await operator.call(path, sent, 'S101', method)).body.code;
  };
  // The wrong password goes first and must leave the session alive, since the second attempt uses
  // the same token.
  expect([await ask('wrong'), await ask(PASSWORD)]).toEqual([423, 200]);
  // The sender's socket has a single message in all, while the other's ends with the notice of
  // expiry.
  expect([(await own.take()).length, (await other.take()).at(-1)]).toEqual([
    1,
    { error: 'SESSION_EXPIRED' },
  ]);
  expect([(await get()).code, await codeOfSignIn()]).toEqual([421, code]);
});
