import { pushMyBetItem, setNextFrom, useMyBetsStore } from '../model/store';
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
    now: () => 0,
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
