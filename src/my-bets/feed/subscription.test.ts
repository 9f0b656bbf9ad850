import { clearMyBetItems, pushMyBetItem, setNextFrom, useMyBetsStore } from '../model/store';
import { slipWith } from '../testing/slipWith';
import { createSubscription } from './subscription';

const OPEN = { tabStatus: 'OPEN', token: 'S' } as const;
const question = (subscriptionId: string, from: number, betSlipsLimit: number) =>
  JSON.stringify({ filters: { betSlipsLimit, from, status: 'OPEN' }, subscriptionId, token: 'S' });

function start(isConnected = true) {
  const sent: string[] = [];
  const timers = new Set<() => void>();
  let ids = 0;
  const subscription = createSubscription({
    send: (text) => sent.push(text),
    createId: () => `U${++ids}`,
    now: Date.now,
    after(_, run) {
      timers.add(run);
      return () => timers.delete(run);
    },
  });
  subscription.connectionChanged(isConnected);
  subscription.show(OPEN);

  /** What has left by the time the delay is over. */
  function sentLater() {
    for (const run of timers) run();
    timers.clear();
    return sent.splice(0);
  }
  return { ...subscription, sent, sentLater };
}

beforeEach(() => clearMyBetItems());

test('of a burst of filters only the last is asked, and its last day counts whole', () => {
  const list = start();
  const [dateFrom, dateTo, dayAfter] = [1, 5, 6].map((day) => new Date(2030, 0, day).toISOString());
  list.show({ tabStatus: 'COMPLETED', dateFrom, dateTo, token: 'S' });
  expect(list.sent).toEqual([]);
  expect(list.sentLater().map((text) => JSON.parse(text).filters)).toEqual([
    {
      betSlipsLimit: 6,
      from: 0,
      status: 'COMPLETED',
      placeTimeFrom: dateFrom,
      placeTimeTo: dayAfter,
    },
  ]);
});

test('the last month is that of the moment at which a list asks', () => {
  jest.useFakeTimers({ now: new Date(2030, 2, 20) });
  const list = start();
  list.show({ tabStatus: 'COMPLETED', token: 'S' });
  list.sentLater();
  jest.setSystemTime(new Date(2030, 2, 22, 9));
  list.refetch();
  expect(JSON.parse(list.sentLater().at(-1)!).filters).toMatchObject({
    placeTimeFrom: new Date(2030, 1, 22, 9).toISOString(),
    placeTimeTo: new Date(2030, 2, 23, 9).toISOString(),
  });
  jest.useRealTimers();
});

test('a list that is left within the delay asks nothing, nor refetches later', () => {
  const list = start();
  list.leave();
  list.refetch();
  list.connectionChanged(true);
  expect(list.sentLater()).toEqual(['unsubscribe']);
});

test('a question waits for the connection, and goes once', () => {
  const list = start(false);
  expect(list.sentLater()).toEqual([]);
  list.connectionChanged(true);
  expect(list.sentLater()).toEqual([question('U1', 0, 6)]);
});

test.each([
  [6, 5, 6],
  [18, 17, 18],
  [12, 13, 18],
])('with %d asked for and %d held, a refetch asks for %d', (nextFrom, held, size) => {
  const list = start();
  list.sentLater();
  setNextFrom(nextFrom);
  for (let id = 0; id < held; id++) pushMyBetItem(slipWith({ entityId: id }), 30);

  list.refetch();
  expect(list.sent.splice(0)).toEqual(['{"subscriptionId":"U1","type":"Q_UNSUBSCRIBE"}']);
  expect(useMyBetsStore.getState()).toMatchObject({ activeSubscriptionId: null, nextFrom: size });
  expect(list.sentLater()).toEqual([question('U2', 0, size)]);
});

test('pages leave at once; one asked for on a lost line comes with the new connection', () => {
  const list = start();
  list.sentLater();
  list.nextPage();
  expect(list.sent.splice(0)).toEqual([question('U1', 6, 6)]);

  list.connectionChanged(false);
  list.nextPage();
  list.connectionChanged(true);
  expect(list.sentLater()).toEqual([question('U2', 0, 18)]);
});

test('whoever comes back to the list finds its bets and pages; another filter starts afresh', () => {
  const list = start();
  list.sentLater();
  list.nextPage();
  pushMyBetItem(slipWith(), 30);
  list.leave();
  list.show({ ...OPEN });
  expect(Object.keys(useMyBetsStore.getState().items)).toEqual(['50001']);
  expect(list.sentLater()).toEqual([question('U1', 6, 6), 'unsubscribe', question('U2', 0, 12)]);

  list.show({ ...OPEN, token: 'S2' });
  expect(useMyBetsStore.getState()).toMatchObject({ items: {}, totalItems: null, nextFrom: 6 });
});
