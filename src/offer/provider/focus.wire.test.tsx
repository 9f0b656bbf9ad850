/*
 * Checks that the offer hooks keep exactly the needed questions open on their sockets, and that
 * the store holds current data, while screens gain and lose focus, the app goes to the background
 * or the connection fails. Small components each mount one or two hooks, and the tests place them
 * inside screens that can be focused or blurred. `operator.control` changes prices, events,
 * sockets and the clock on the serving side; the results are read back as open questions, stored
 * ids and rendered prices. Since answers arrive asynchronously, an absence is mostly checked only
 * after a pause or after some other visible result.
 */
import { setBackground } from '@/kit/background';
import { setConnected } from '@/kit/network';
import { createScreen } from '@/testing/createScreen';
import { eventually, pause } from '@/testing/mount';
import {
  useEvent,
  useEvents,
  useEventsDetails,
  useSubscribeMatchInfo,
  useSubscribeMatchInfoByIds,
} from '../legacy-socket';
import { useEventDetailsSubscription } from '../notifications-socket';
import { usePopularOffer } from '../popular';
import { useEventResultsStore } from '../results';
import {
  aggregateEventItemsIdSelector,
  bettableFeedByIdSelector,
  prematchEventsIdsSelector,
  store,
} from '../store';
import {
  createLiveList,
  OfferApp,
  offerPrices,
  popularPrices,
  withOfferApp,
} from '../testing/offerApp';
import { eventId } from '../testing/records';

const { operator, start, openQuestions } = withOfferApp();

const LEAGUE = 'pilka_nozna/polska/ekstraklasa';
const [MATCH, OTHER_MATCH, LIVE_MATCH] = [eventId(1001), eventId(1002), eventId(2001)];
const WITHIN_A_SECOND = 1000;

const HOME = ['Q_POPULAR_OFFER'];
const SPORTS = [`q-events ${LEAGUE}`];
const LIVE = [
  'Q_EVENTS pilka_nozna',
  'q-match-info pilka_nozna',
  `subscribe-details ${LIVE_MATCH}`,
];
const ALL = [...HOME, ...SPORTS, ...LIVE];

function Home() {
  usePopularOffer();
  return null;
}

function Competition({ path = LEAGUE }) {
  useEvents(path, false);
  return null;
}

function LiveEvent() {
  useEvent(LIVE_MATCH);
  useSubscribeMatchInfo('pilka_nozna');
  return null;
}

function Details({ ids }: { ids: string[] }) {
  useEventsDetails(ids);
  return null;
}

function Player({ of }: { of: string }) {
  useEventDetailsSubscription({ eventId: of, playerId: 'sr:player:7' });
  return null;
}

function Scores({ ids }: { ids: string[] }) {
  useSubscribeMatchInfoByIds(ids);
  return null;
}

/**
 * Compares the whole list, so a question left open or asked twice fails as surely as a missing
 * one. Only a copy of the expected side is sorted here, which relies on `openQuestions` returning
 * its list in the same order.
 */
const expectOpen = (questions: string[]) =>
  eventually(async () => expect(await openQuestions()).toEqual([...questions].sort()));

const setPrice = (id: string, price: number) =>
  operator.control.market({ id: `${id}#1`, selectionId: '1', price });

/**
 * Reads the price as the first word after the `OPEN ` prefix, so a text starting with `OPEN 17 `
 * yields `17`. An event that is not rendered yet yields undefined, which fails the comparison and
 * lets `eventually` try again.
 */
function expectPrice(prices: typeof offerPrices, id: string, price: number) {
  return eventually(
    () => expect(prices()[id]?.[`${id}#1`]?.replace('OPEN ', '').split(' ')[0]).toBe(String(price)),
    WITHIN_A_SECOND,
  );
}

const storedIds = () => aggregateEventItemsIdSelector(store.getState());

test('questions follow the tab that is shown, and its prices are current on the way back', async () => {
  const [home, sports, live] = [createScreen(), createScreen(false), createScreen(false)];
  const { LiveList, prices } = createLiveList('pilka_nozna');
  await start(
    <>
      <home.Screen>
        <Home />
      </home.Screen>
      <sports.Screen>
        <Competition />
      </sports.Screen>
      <live.Screen>
        <LiveEvent />
        <LiveList />
      </live.Screen>
    </>,
  );
  // Home is shown at the start, so it comes last here: each step then moves to a different tab,
  // also when the list is run through a second time.
  const tabs = [
    { screen: sports, questions: SPORTS, prices: offerPrices, id: MATCH },
    { screen: live, questions: LIVE, prices, id: LIVE_MATCH },
    { screen: home, questions: HOME, prices: popularPrices, id: MATCH },
  ];
  await expectOpen(HOME);

  let [shown, price] = [home, 10];
  for (const tab of [...tabs, ...tabs]) {
    // The price changes while the tab is still hidden, so the first check proves that returning
    // fetches a current value. The second change, made once the tab's questions are open, proves
    // that updates flow again. The first round gives sports 11 and 12, live 13 and 14, home 15 and
    // 16.
    await setPrice(tab.id, ++price);
    // Focus comes before blur, so for a moment both screens are in focus, and the questions of the
    // old one must still be withdrawn.
    tab.screen.focus();
    shown.blur();
    shown = tab.screen;
    await expectPrice(tab.prices, tab.id, price);
    await expectOpen(tab.questions);
    await setPrice(tab.id, ++price);
    await expectPrice(tab.prices, tab.id, price);
  }

  // Faster than any answer.
  home.blur();
  // Nothing is awaited between focus and blur, so each screen is left before its questions can be
  // answered.
  for (const { screen } of tabs) {
    screen.focus();
    screen.blur();
  }
  // `eventually` could pass on an empty list before a late question shows up, so this waits first
  // and then checks once.
  await pause(50);
  expect(await openQuestions()).toEqual([]);
});

test.each([
  {
    what: 'the background',
    leave: async () => setBackground(true),
    come: async () => setBackground(false),
  },
  {
    what: 'a dropped connection',
    leave: () => operator.control.sockets({ action: 'drop' }),
    // Nothing is switched back on here: after a drop the app has to reconnect and ask again by
    // itself.
    come: () => expectOpen(ALL),
  },
  {
    what: 'a lost network, whose sockets never close',
    async leave() {
      await operator.control.sockets({ action: 'silence' });
      setConnected(false);
    },
    // The sockets accept again before the app hears that the network is back, so its new attempt
    // does not meet the silence.
    async come() {
      await operator.control.sockets({ action: 'accept' });
      setConnected(true);
    },
  },
])('after $what every question is open once and no price is stale', async ({ leave, come }) => {
  const { LiveList, prices } = createLiveList('pilka_nozna');
  await start(
    <>
      <Home />
      <Competition />
      <LiveEvent />
      <LiveList />
    </>,
  );
  await expectOpen(ALL);
  await eventually(() => expect(storedIds()).toContain(MATCH));

  await leave();
  await pause(20);
  await setPrice(MATCH, 17);
  await setPrice(LIVE_MATCH, 18);
  // Shows that the new price did not get through while away; otherwise the later checks would not
  // prove any catching up.
  expect(offerPrices()[MATCH]?.[`${MATCH}#1`]).not.toMatch(/^OPEN 17 /);
  await come();

  await Promise.all([
    expectPrice(offerPrices, MATCH, 17),
    expectPrice(popularPrices, MATCH, 17),
    expectPrice(offerPrices, LIVE_MATCH, 18),
    expectPrice(prices, LIVE_MATCH, 18),
  ]);
  await expectOpen(ALL);
  expect(bettableFeedByIdSelector(store.getState(), 'p1', 'a')).toBe(true);
});

test('the background closes all sockets, and a screen that was left meanwhile is not asked for', async () => {
  const screen = createScreen();
  const { LiveList } = createLiveList('pilka_nozna');
  await start(
    <>
      <Competition />
      <screen.Screen>
        <Home />
        <LiveEvent />
        <LiveList />
      </screen.Screen>
    </>,
  );
  await expectOpen(ALL);

  setBackground(true);
  // Waits until the sockets are really gone, so the blur below happens with no connection over
  // which a question could be withdrawn.
  await eventually(async () => expect(await operator.control.connections()).toEqual([]));
  screen.blur();
  setBackground(false);

  await eventually(async () => expect(await operator.control.connections()).toHaveLength(3));
  // Leaves time for questions of the blurred screen to appear, as the sports question alone might
  // be seen first.
  await pause(50);
  await expectOpen(SPORTS);
});

test('a list keeps its events under another screen, loses one that kicks off, and takes them along when it goes', async () => {
  const screen = createScreen();
  const list = (path: string) => (
    <screen.Screen>
      <Competition path={path} />
    </screen.Screen>
  );
  const app = await start(list(LEAGUE));
  await eventually(() => expect(storedIds()).toEqual(expect.arrayContaining([MATCH, OTHER_MATCH])));

  screen.blur();
  await expectOpen([]);
  // Blurring withdraws the question but keeps the events in the store.
  expect(storedIds()).toContain(MATCH);

  screen.focus();
  await expectOpen(SPORTS);
  await operator.control.event({ id: MATCH, status: 'LIVE' });
  await eventually(() => expect(storedIds()).not.toContain(MATCH));
  await expectOpen(SPORTS);

  await app.update(<OfferApp>{list('tenis')}</OfferApp>);
  await expectOpen(['q-events tenis']);
  expect(storedIds()).not.toContain(OTHER_MATCH);
  await app.unmount();
  // Checked without `eventually`: the events must be gone by the time the unmount has finished.
  expect(storedIds()).toEqual([]);
});

test('details are asked for by difference, and stay while another screen shows the event', async () => {
  const other = createScreen();
  const screens = (ids: string[]) => (
    <>
      <Details ids={ids} />
      <other.Screen>
        <Details ids={[MATCH]} />
      </other.Screen>
    </>
  );
  const app = await start(screens([OTHER_MATCH, MATCH]));
  await eventually(() => expect(storedIds()).toHaveLength(2));

  other.blur();
  await app.update(<OfferApp>{screens([MATCH, LIVE_MATCH])}</OfferApp>);
  // Same ids in a new array: this update must send nothing.
  await app.update(<OfferApp>{screens([MATCH, LIVE_MATCH])}</OfferApp>);

  await eventually(() => expect(storedIds()).toEqual([MATCH, LIVE_MATCH]));
  // The exact list of messages shows that MATCH, held by both screens, is neither withdrawn when
  // the other one blurs nor asked for again when its place in the list changes.
  expect((await operator.control.texts()).map(({ text }) => JSON.parse(text))).toEqual([
    { op: 'subscribe-details', ids: [OTHER_MATCH, MATCH] },
    { op: 'unsubscribe-details', ids: [OTHER_MATCH] },
    { op: 'subscribe-details', ids: [LIVE_MATCH] },
  ]);
});

test('the score of a favourite that ended in the background is gone afterwards', async () => {
  const scored = () => useEventResultsStore.getState().matchInfos.keys();
  await start(<Scores ids={[LIVE_MATCH, eventId(2002)]} />);
  await eventually(() => expect(scored()).toHaveLength(2));

  setBackground(true);
  await expectOpen([]);
  await operator.control.event({ id: LIVE_MATCH, status: 'ENDED' });
  await operator.control.clock({ advance: 40 });
  setBackground(false);

  await eventually(() => expect(scored()).toEqual([eventId(2002)]));
});

test('scores that cross their withdrawal on the wire are not taken', async () => {
  const scored = () => useEventResultsStore.getState().matchInfos.keys();
  const screen = createScreen(false);
  const scores = (id: string) => (
    <screen.Screen>
      <Scores ids={[id]} />
    </screen.Screen>
  );
  const app = await start(scores(LIVE_MATCH));
  // The delay leaves time to swap the id while scores for the first one are still on their way.
  await operator.control.sockets({ action: 'lag', ms: 300 });
  screen.focus();
  await expectOpen([`q-match-info-by-ids ${LIVE_MATCH}`]);
  await app.update(<OfferApp>{scores(eventId(2002))}</OfferApp>);

  await eventually(() => expect(scored()).toContain(eventId(2002)));
  // Means something only after the wait above; before any answer arrived it would hold trivially.
  expect(scored()).not.toContain(LIVE_MATCH);
});

test('a match that kicked off is not listed at the old prices that a screen out of focus still holds', async () => {
  const [home, sports] = [createScreen(), createScreen(false)];
  await start(
    <>
      <home.Screen>
        <Details ids={[MATCH, LIVE_MATCH]} />
      </home.Screen>
      <sports.Screen>
        <Competition />
      </sports.Screen>
    </>,
  );
  await eventually(() => expect(storedIds()).toHaveLength(2));
  home.blur();
  await expectOpen([]);
  await operator.control.event({ id: MATCH, status: 'LIVE' });

  sports.focus();
  const listed = () =>
    prematchEventsIdsSelector(store.getState(), 'op:tournament:202', 'allTime', new Date());
  // OTHER_MATCH being listed shows that the competition's answer has arrived, so the absence of
  // MATCH below is a result and not just a matter of timing.
  await eventually(() => expect(listed()).toContain(OTHER_MATCH));
  expect(listed()).not.toContain(MATCH);
  expect(storedIds()).toContain(LIVE_MATCH);

  home.focus();
  await eventually(() => expect(storedIds()).toContain(MATCH));
});

test('an open event or player whose match left the offer in the background does not keep its prices', async () => {
  const PLAYERS_MATCH = eventId(2002);
  await start(
    <>
      <Details ids={[MATCH, LIVE_MATCH]} />
      <Player of={PLAYERS_MATCH} />
    </>,
  );
  await eventually(() => expect(storedIds()).toHaveLength(3));

  setBackground(true);
  await expectOpen([]);
  // One ended match is held by `Details` and the other by `Player`, so both hooks have to drop
  // what is no longer offered, while MATCH stays.
  for (const id of [LIVE_MATCH, PLAYERS_MATCH]) {
    await operator.control.event({ id, status: 'ENDED' });
  }
  await operator.control.clock({ advance: 40 });
  setBackground(false);

  // Allows up to 8000 ms, and the test's own limit is raised to 15 seconds to leave room for it.
  await eventually(() => expect(storedIds()).toEqual([MATCH]), 8000);
}, 15_000);
