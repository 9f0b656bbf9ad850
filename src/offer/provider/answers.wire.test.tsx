import { useEffect } from 'react';
import { useFavouritesStore } from '@/favourites';
import { setConnected } from '@/kit/network';
import { getQueryClient } from '@/kit/query';
import { forgetRecordedCalls, recordedCalls } from '@/platform/recorder';
import { createScreen } from '@/testing/createScreen';
import { eventually, pause } from '@/testing/mount';
import type { PlayerID } from '@/vocabulary';
import {
  currentActiveMarketTotalSelector,
  currentActiveMarketTypeSelector,
  useActiveMarketStore,
} from '../active-market';
import { loadInitConfiguration, useMarginZeroStore } from '../configuration';
import { useConfigurationStore } from '../configuration/configurationStore';
import { useEvents, useEventsDetails, useSubscribeMatchInfo } from '../legacy-socket';
import { getMarketTypesData, useMarketTypes } from '../market-types';
import { useEventDetailsSubscription } from '../notifications-socket';
import { popularEventSelector, usePopularEventsStore, usePopularOffer } from '../popular';
import { useEventResultsStore } from '../results';
import { useFreshResults, useRenderedResult, useSearch, useSearchResultsStore } from '../search';
import {
  bettableFeedByIdSelector,
  eventItemSelector,
  isEventOverSelector,
  store,
  useAppSelector,
} from '../store';
import { createLiveList, OfferApp, offerPrices, withOfferApp } from '../testing/offerApp';
import { eventId, name } from '../testing/records';

const { operator, start, openQuestions } = withOfferApp();

const LEGACY = '/online-api/v1/sportevents/web-notifications';
const NOTIFICATIONS = '/online-api/v1/offer/notifications';
const POPULAR = '/online-api/v1/offer/popular/notifications';
const SEARCH = { method: 'POST', path: '/online-api/v1/sportevents/search' } as const;
const LEAGUE = 'pilka_nozna/polska/ekstraklasa';
const [MATCH, LIVE_MATCH] = [eventId(1001), eventId(2001)];

const itemOf = (id: string) => eventItemSelector(store.getState(), id);
const marketCountOf = (id: string) => itemOf(id)?.event.markets.length;

/** Longer than the wait of a message for its burst. */
const afterBurst = () => pause(60);

async function send(path: string, message: object) {
  await operator.control.send({ path, text: JSON.stringify(message) });
  await afterBurst();
}

/** A component that does nothing but call the hooks. */
function using(useHooks: () => unknown) {
  function User() {
    useHooks();
    return null;
  }
  return <User />;
}

function SearchBar({ text }: { text: string }) {
  const search = useSearch();
  useEffect(() => search(text), [search, text]);
  return null;
}

function takeReportTags() {
  const tags = recordedCalls('reporter').map(({ args: [, context] }) => context);
  forgetRecordedCalls();
  return tags;
}

afterEach(() => getQueryClient().clear());

test('one price change renders one reader of a selection, in a list and on the popular list', async () => {
  const rendered: string[] = [];
  function Listed({ index }: { index: number }) {
    useAppSelector(
      (state) => eventItemSelector(state, MATCH)?.event.markets[0]?.selections[index],
      Object.is,
    );
    useEffect(() => void rendered.push(`listed ${index}`));
    return null;
  }
  function Popular({ index }: { index: number }) {
    usePopularEventsStore(
      (state) => popularEventSelector(MATCH)(state)?.markets[0]?.selections[index],
    );
    useEffect(() => void rendered.push(`popular ${index}`));
    return null;
  }
  await start(
    <>
      {using(() => [useEvents('pilka_nozna', false), usePopularOffer()])}
      {[0, 1, 2].flatMap((index) => [
        <Listed key={`l${index}`} index={index} />,
        <Popular key={`p${index}`} index={index} />,
      ])}
    </>,
  );
  await eventually(() => expect(rendered).toHaveLength(12));
  rendered.length = 0;

  await operator.control.market({ id: `${MATCH}#1`, selectionId: '2', price: 9 });
  // The whole lists come again, and say nothing new.
  setConnected(false);
  setConnected(true);
  await pause(50);
  await eventually(async () => expect(await openQuestions()).toHaveLength(2));
  await pause(50);

  expect(rendered.sort()).toEqual(['listed 1', 'popular 1']);
});

test('a wrong message is reported and dropped; an unknown type or update is passed over', async () => {
  await start(using(() => [useEvents('pilka_nozna', false), usePopularOffer()]));
  await eventually(() =>
    expect([itemOf(MATCH), usePopularEventsStore.getState().ids]).not.toContain(undefined),
  );
  const subId = (
    await eventually(async () => (await operator.control.subscriptions({ path: LEGACY }))[0])
  )?.id;
  await eventually(() => expect(usePopularEventsStore.getState().ids).not.toBeNull());
  const before = [store.getState(), usePopularEventsStore.getState()];
  const delta = (...updates: object[]) => ({
    type: 'delta',
    payload: { id: MATCH, version: 9, updates },
  });

  await send(LEGACY, { type: 'nav-node' });
  await send(LEGACY, {
    type: 'r-events',
    subId: 'withdrawn',
    items: [{ event: { ...itemOf(MATCH)?.event, id: eventId(7) } }],
  });
  await send(LEGACY, delta({ type: 'markets-updated', updatedMarkets: [{ id: 7 }] }));
  await send(POPULAR, { type: 'R_DEACTIVATE_POPULAR_OFFER', eventId: MATCH });
  await send(POPULAR, {
    type: 'R_MARKETS_UPDATE',
    subscriptionId: 's',
    eventId: MATCH,
    markets: [{}],
  });

  await eventually(() => expect(recordedCalls('reporter')).toHaveLength(3));
  expect(store.getState()).toBe(before[0]);
  expect(usePopularEventsStore.getState()).toBe(before[1]);
  expect(takeReportTags()).toMatchObject([
    { tags: { type: '[NotificationWebSocket]' } },
    { tags: { message: 'UnifiedOfferWebSocket - invalid basic data' } },
    { tags: { message: 'UnifiedOfferWebSocket - invalid data' } },
  ]);

  await send(LEGACY, delta({ type: 'new-to-us' }, { type: 'bettable-updated', bettable: false }));
  expect(itemOf(MATCH)?.event.isBettable).toBe(false);
  const marketId = `${MATCH}#1`;
  await send(LEGACY, delta({ type: 'market-state-updated', marketId, marketState: 'INTERRUPTED' }));
  expect(itemOf(MATCH)?.event.markets[0]?.state).toBe('INTERRUPTED');
  await send(LEGACY, { type: 'r-events', subId, items: [{ id: eventId(7) }, itemOf(MATCH)] });
  expect(store.getState().events.items.keys()).toEqual([MATCH]);
});

test('an odd member costs only itself: in a list, a delta, the scores and the feeds', async () => {
  await start(using(() => [useEvents('pilka_nozna', false), useSubscribeMatchInfo('pilka_nozna')]));
  const scored = () => useEventResultsStore.getState().matchInfos.keys();
  await eventually(() => expect(itemOf(MATCH) && scored()).toContain(LIVE_MATCH));
  const questions = await operator.control.subscriptions({ path: LEGACY });
  const subId = questions.find(({ type }) => type === 'q-events')?.id;
  const { event } = itemOf(MATCH)!;

  const odd = { ...event, id: eventId(7), mn: 'many' };
  await send(LEGACY, { type: 'r-events', subId, items: [{ event: odd }, null, { event }] });
  expect(store.getState().events.items.keys()).toEqual([MATCH]);

  const updates = [
    { type: 'bettable-updated', bettable: 'no' },
    null,
    { type: 'market-state-updated', marketId: `${MATCH}#1`, marketState: 'SUSPENDED' },
  ];
  await send(LEGACY, { type: 'delta', payload: { id: MATCH, updates } });
  expect(itemOf(MATCH)?.event.markets[0]?.state).toBe('SUSPENDED');

  const result = { eventId: MATCH, fixture: event.fixture, matchInfo: { eventStatus: 'LIVE' } };
  await send(LEGACY, { type: 'r-match-info', items: [{ eventId: 7 }, result] });
  expect(scored()).toContain(MATCH);

  const down = { source: { providerId: 'p1', subProviderId: 'a' }, isOk: false };
  await send(LEGACY, { type: 'bettable', payload: { feedStatuses: [{}, down] } });
  expect(bettableFeedByIdSelector(store.getState(), 'p1', 'a')).toBe(false);
  expect(takeReportTags()).toHaveLength(5);
});

test('a flood on the legacy socket is rendered a few times, and ends on its last value', async () => {
  const rendered: unknown[] = [];
  function Counter() {
    const mn = useAppSelector((state) => eventItemSelector(state, MATCH)?.event.mn);
    useEffect(() => void rendered.push(mn));
    return null;
  }
  await start(
    <>
      {using(() => useEvents('pilka_nozna', false))}
      <Counter />
    </>,
  );
  await eventually(() => expect(rendered).toHaveLength(2));

  const began = performance.now();
  for (let mn = 1001; mn <= 1050; mn++) {
    const payload = { id: MATCH, updates: [{ type: 'client-market-count-updated', mn }] };
    await operator.control.send({ path: LEGACY, text: JSON.stringify({ type: 'delta', payload }) });
  }
  await eventually(() => expect(rendered.at(-1)).toBe(1050));
  const bursts = Math.ceil((performance.now() - began) / 40) + 1;
  expect(rendered.length - 2).toBeLessThanOrEqual(bursts);
});

test("a list takes an outright's new price from under a screen out of focus, but spares details in use", async () => {
  const outright = (await operator.control.offer()).find(({ id }) => id.includes(':season:'))!;
  const [details, list] = [createScreen(), createScreen(false)];
  await start(
    <>
      <details.Screen>{using(() => useEventsDetails([outright.id, MATCH]))}</details.Screen>
      <list.Screen>{using(() => useEvents('pilka_nozna', false))}</list.Screen>
    </>,
  );
  await eventually(() => expect(marketCountOf(MATCH)).toBeGreaterThan(20));
  list.focus();
  await eventually(() => expect(itemOf(eventId(1002))).toBeDefined());
  expect(marketCountOf(MATCH)).toBeGreaterThan(20);

  [details, list].forEach((screen) => screen.blur());
  await eventually(async () => expect(await openQuestions()).toEqual([]));
  const { id, selections } = outright.markets[0]!;
  await operator.control.market({ id, selectionId: selections[0]!.id, price: 77 });
  list.focus();
  await eventually(() => expect(offerPrices()[outright.id]?.[id]).toMatch(/^OPEN 77 /));
});

test("a player's few markets give way to the next asker's whole item, and a late reply does not bring them back", async () => {
  const [player, second] = [createScreen(false), createScreen(false)];
  await start(
    <>
      {using(() => useEventsDetails(MATCH))}
      <player.Screen>
        {using(() => useEventDetailsSubscription({ eventId: MATCH, playerId: 'sr:player:7' }))}
      </player.Screen>
      <second.Screen>{using(() => useEventsDetails(MATCH))}</second.Screen>
    </>,
  );
  await eventually(() => expect(marketCountOf(MATCH)).toBeGreaterThan(20));
  const all = marketCountOf(MATCH);

  player.focus();
  await eventually(() => expect(marketCountOf(MATCH)).toBeLessThan(20));
  const [question] = await operator.control.subscriptions({ path: NOTIFICATIONS });
  const late = { subscriptionId: question?.id, eventId: MATCH };
  const item = itemOf(MATCH)?.event;
  player.blur();
  second.focus();
  await eventually(() => expect(marketCountOf(MATCH)).toBe(all));

  await send(NOTIFICATIONS, { ...late, type: 'R_EVENT_DETAILS', item });
  await send(NOTIFICATIONS, { ...late, type: 'R_MARKETS_UPDATE', markets: item?.markets });
  expect(marketCountOf(MATCH)).toBe(all);
});

test("an event screen's late answers do not spoil a player's markets", async () => {
  const [event, player] = [createScreen(false), createScreen(false)];
  await start(
    <>
      <event.Screen>{using(() => useEventsDetails(MATCH))}</event.Screen>
      <player.Screen>
        {using(() => useEventDetailsSubscription({ eventId: MATCH, playerId: 'sr:player:7' }))}
      </player.Screen>
    </>,
  );
  event.focus();
  await eventually(() => expect(marketCountOf(MATCH)).toBeGreaterThan(20));
  const whole = itemOf(MATCH)?.event;
  event.blur();
  player.focus();
  await eventually(() => expect(itemOf(MATCH)?.playerId).toBe('sr:player:7'));
  const own = itemOf(MATCH);

  await send(LEGACY, { type: 'event_details', payload: whole });
  const updates = [{ type: 'markets-updated', updatedMarkets: whole?.markets }];
  await send(LEGACY, { type: 'details_delta', payload: { id: MATCH, updates } });
  expect(itemOf(MATCH)).toBe(own);
});

test("a page that turns to another player does not take the first one's late answer for his", async () => {
  function PlayerPage({ playerId }: { playerId: PlayerID }) {
    useEventDetailsSubscription({ eventId: MATCH, playerId });
    return null;
  }
  const app = await start(<PlayerPage playerId="sr:player:7" />);
  await eventually(() => expect(itemOf(MATCH)?.playerId).toBe('sr:player:7'));
  const [question] = await operator.control.subscriptions({ path: NOTIFICATIONS });
  const late = { subscriptionId: question?.id, eventId: MATCH, item: itemOf(MATCH)?.event };

  await app.update(
    <OfferApp>
      <PlayerPage playerId="sr:player:9" />
    </OfferApp>,
  );
  await eventually(() => expect(itemOf(MATCH)?.playerId).toBe('sr:player:9'));
  const own = itemOf(MATCH);
  await send(NOTIFICATIONS, { ...late, type: 'R_EVENT_DETAILS' });
  expect(itemOf(MATCH)).toBe(own);
});

test('the final whistle clears offer, results and favourites', async () => {
  useFavouritesStore
    .getState()
    .toggleLiveEvent({ id: LIVE_MATCH, sportId: '1', competitionId: '' });
  await start(using(() => [useEventsDetails(LIVE_MATCH), useSubscribeMatchInfo('pilka_nozna')]));
  await eventually(() =>
    expect(useEventResultsStore.getState().fixtures.has(LIVE_MATCH)).toBe(true),
  );

  await operator.control.event({ id: LIVE_MATCH, status: 'ENDED' });
  await afterBurst();
  expect(itemOf(LIVE_MATCH)).toBeUndefined();
  expect(useEventResultsStore.getState().fixtures.has(LIVE_MATCH)).toBe(false);
  expect(useFavouritesStore.getState().liveEvents).toEqual([]);
});

test('a match that ended while its screen was away is over at the return, one that goes on is not', async () => {
  const { Screen, focus, blur } = createScreen();
  const isOver = (id: string) => isEventOverSelector(store.getState(), id);
  const OTHER = eventId(2002);
  await start(
    <Screen>
      {using(() => [useEventsDetails([LIVE_MATCH, OTHER]), useSubscribeMatchInfo('pilka_nozna')])}
    </Screen>,
  );
  await eventually(() => expect([itemOf(LIVE_MATCH), itemOf(OTHER)]).not.toContain(undefined));

  blur();
  await eventually(async () => expect(await openQuestions()).toEqual([]));
  await operator.control.event({ id: LIVE_MATCH, status: 'ENDED' });
  await operator.control.clock({ advance: 40 });
  expect([isOver(LIVE_MATCH), itemOf(LIVE_MATCH) !== undefined]).toEqual([false, true]);

  focus();
  await eventually(() => expect(isOver(LIVE_MATCH)).toBe(true), 8000);
  expect([isOver(OTHER), itemOf(OTHER) !== undefined]).toEqual([false, true]);
});

test("a player's page gets adapted markets that stay live, untouched by the live list's replies", async () => {
  const { LiveList, prices } = createLiveList('pilka_nozna');
  function PlayerPage() {
    useEventDetailsSubscription({ eventId: LIVE_MATCH });
    return <LiveList />;
  }
  const app = await start(<PlayerPage />);
  await eventually(() =>
    expect([itemOf(LIVE_MATCH), prices()[LIVE_MATCH]]).not.toContain(undefined),
  );
  const count = itemOf(LIVE_MATCH)?.event.markets.length;

  await operator.control.market({
    id: `${LIVE_MATCH}#1`,
    selectionId: '1',
    price: 2,
    state: 'SUSPENDED',
  });
  await operator.control.feed({ isOk: false });

  const markets = itemOf(LIVE_MATCH)?.event.markets;
  expect(markets).toHaveLength(count ?? NaN);
  expect(markets?.[0]).toMatchObject({
    state: 'OPEN',
    oddsSource: { providerId: '', subProviderId: '' },
  });
  expect(markets?.[0]?.selections[0]).toMatchObject({
    isActive: false,
    segments: { DEFAULT: { price: '2' } },
  });

  const late = { type: 'R_EVENT_DETAILS', eventId: LIVE_MATCH, item: itemOf(LIVE_MATCH)?.event };
  await app.update(<OfferApp />);
  await send(NOTIFICATIONS, late);
  expect(itemOf(LIVE_MATCH)).toBeUndefined();
  expect(await openQuestions()).toEqual([]);
});

test('configuration that failed at the start is asked for again, and serves the lists that came before it', async () => {
  const path = '/online-api/v1/betting-offer/configuration';
  await start(using(() => useEvents('pilka_nozna', false)));
  await eventually(() => expect(itemOf(MATCH)).toBeDefined());
  for (const list of ['market/base', 'tab', 'margin']) {
    await operator.control.fail({ method: 'GET', path: `${path}/${list}`, status: 500 });
  }
  const loaded = () => {
    const { baseMarkets, marketFilters } = useConfigurationStore.getState();
    return [
      baseMarkets.getBaseMarketIdsBySportId('1').join() === '1,18',
      marketFilters.getSportById('1').length > 0,
      useMarginZeroStore.getState().ids.includes(MATCH),
    ];
  };

  loadInitConfiguration();
  await eventually(() => expect(useMarginZeroStore.getState().isLoading).toBe(false));
  expect(loaded()).toEqual([false, false, false]);
  await eventually(() => expect(loaded()).toEqual([true, true, true]));

  const chosen = () =>
    [currentActiveMarketTypeSelector, currentActiveMarketTotalSelector].map((of) =>
      of('1')(useActiveMarketStore.getState()),
    );
  const { setActiveMarketId, setActiveMarketTotal } = useActiveMarketStore.getState();
  expect(chosen()).toEqual(['1', undefined]);
  setActiveMarketId('1', '18');
  setActiveMarketTotal('1', '99.5');
  expect(chosen()).toEqual(['18', '0.5']);
  setActiveMarketTotal('1', '2.5');
  expect(chosen()).toEqual(['18', '2.5']);
});

test('an odd event, market or player costs only itself, in a list, in details and in an update', async () => {
  const changes = { marketType: null, fixture: null, mappings: 'none' };
  const lists = ['items', 'events', 'markets', 'updatedMarkets', 'players'];
  await operator.control.oddRecord({ changes, lists });
  await start(using(() => [useEvents(LEAGUE, false), useEventsDetails(MATCH), usePopularOffer()]));

  await eventually(() => expect(marketCountOf(MATCH)).toBeGreaterThan(100));
  await eventually(() => expect(usePopularEventsStore.getState().ids?.length).toBeGreaterThan(1));
  expect(itemOf(MATCH)?.event.fixture?.players).toHaveLength(22);
  expect(itemOf(eventId(1002))).toBeDefined();

  await operator.control.market({ id: `${MATCH}#1`, selectionId: '1', price: 7 });
  await eventually(() => expect(offerPrices()[MATCH]?.[`${MATCH}#1`]).toMatch(/^OPEN 7/));
  expect(takeReportTags()).not.toEqual([]);
});

test('competitors without a side, like the runners of a race, cost no feed their event', async () => {
  const { LiveList, states } = createLiveList('pilka_nozna');
  await start(
    <>
      {using(() => [useEvents(LEAGUE, false), usePopularOffer()])}
      <LiveList />
    </>,
  );
  const popular = () => usePopularEventsStore.getState().items;
  await eventually(() =>
    expect([itemOf(MATCH), popular().get(MATCH), states().get(LIVE_MATCH)]).not.toContain(
      undefined,
    ),
  );

  const RACE = eventId(7);
  const competitors = ['Azor', 'Burek'].map((runner) => ({ id: runner, name: name(runner) }));
  const raceOf = <E extends { fixture?: object }>(event: E) => ({
    ...event,
    id: RACE,
    fixture: { ...event.fixture, competitors },
  });
  const race = raceOf(itemOf(MATCH)!.event);
  const subIdOf = async (path: string) => (await operator.control.subscriptions({ path }))[0]?.id;
  await send(LEGACY, {
    type: 'r-events',
    subId: await subIdOf(LEGACY),
    items: [{ event: race }],
  });
  const result = { eventId: RACE, fixture: race.fixture, matchInfo: { eventStatus: 'LIVE' } };
  await send(LEGACY, { type: 'match-info-event-added', event: result });
  await send(POPULAR, {
    type: 'R_ACTIVATE_POPULAR_OFFER',
    subscriptionId: await subIdOf(POPULAR),
    order: 1,
    event: raceOf(popular().get(MATCH)!),
  });
  await send(NOTIFICATIONS, {
    type: 'R_EVENT_DETAILS',
    subscriptionId: await subIdOf(NOTIFICATIONS),
    eventId: RACE,
    item: { ...race, markets: [] },
  });

  const shown = () => [
    itemOf(RACE)?.event.fixture?.competitors,
    useEventResultsStore.getState().fixtures.get(RACE)?.competitors,
    popular().get(RACE)?.fixture.competitors,
    states().get(RACE)?.event?.competitors,
  ];
  await eventually(() => expect(shown().map((sides) => sides?.length)).toEqual([2, 2, 2, 2]));
});

test('a state that is new to the app reaches each feed, and no old price stays open', async () => {
  const { LiveList, states } = createLiveList('pilka_nozna');
  await start(
    <>
      {using(() => [useEventsDetails(LIVE_MATCH), usePopularOffer()])}
      <LiveList />
    </>,
  );
  const popular = () => usePopularEventsStore.getState().items.values()[0]!;
  await eventually(() =>
    expect([itemOf(LIVE_MATCH), popular(), states().get(LIVE_MATCH)]).not.toContain(undefined),
  );

  const [market] = itemOf(LIVE_MATCH)!.event.markets;
  const updates = [{ type: 'market-state-updated', marketId: market!.id, marketState: 'FROZEN' }];
  await send(LEGACY, { type: 'details_delta', payload: { id: LIVE_MATCH, updates } });
  expect(itemOf(LIVE_MATCH)?.event.markets[0]?.state).toBe('FROZEN');

  const updatedMarkets = [{ ...market, state: null }];
  await send(LEGACY, {
    type: 'details_delta',
    payload: { id: LIVE_MATCH, updates: [{ type: 'markets-updated', updatedMarkets }] },
  });
  expect(itemOf(LIVE_MATCH)?.event.markets[0]?.state).toBeNull();

  const { id, markets } = popular();
  const frozen = { ...markets[0]!.selections[0], status: 'FROZEN', price: 1.2 };
  const reply = { type: 'R_MARKETS_UPDATE', markets: [{ ...markets[0], selections: [frozen] }] };
  await send(POPULAR, { ...reply, subscriptionId: '', eventId: id });
  expect(popular().markets[0]?.selections).toEqual([frozen]);

  const [asked] = await operator.control.subscriptions({ path: NOTIFICATIONS });
  const liveMarketId = [...states().get(LIVE_MATCH)!.markets!.keys()][0]!;
  const liveMarket = { ...reply.markets[0], id: liveMarketId };
  await send(NOTIFICATIONS, {
    ...reply,
    subscriptionId: asked!.id,
    eventId: LIVE_MATCH,
    markets: [liveMarket],
  });
  await eventually(() =>
    expect(
      states().get(LIVE_MATCH)?.markets?.get(liveMarketId)?.selections?.data.get(frozen.id!),
    ).toMatchObject({ selectionStatus: 'FROZEN', selectionPrice: 1.2 }),
  );
});

test('an odd period of a live match costs neither its markets nor its score', async () => {
  await operator.control.oddRecord({ lists: ['periodScores'], changes: { periodType: 'GOLDEN' } });
  await start(using(() => [useEventsDetails(LIVE_MATCH), useSubscribeMatchInfo('pilka_nozna')]));
  await eventually(() => expect(marketCountOf(LIVE_MATCH)).toBeGreaterThan(1));

  await operator.control.event({ id: LIVE_MATCH, score: [3, 1] });
  const score = () => useEventResultsStore.getState().matchInfos.get(LIVE_MATCH)?.matchScore;
  await eventually(() => expect(score()).toMatchObject({ homeScore: 3, awayScore: 1 }));
  expect(takeReportTags()).not.toEqual([]);
});

test('a translation or a counter that is null costs a match nothing else', async () => {
  await start(using(() => useEventsDetails(LIVE_MATCH)));
  await eventually(() => expect(itemOf(LIVE_MATCH)).toBeDefined());
  const { event } = itemOf(LIVE_MATCH)!;

  const eventName = { name: 'Derby', localizedName: { pl: 'Derby', en: null } };
  const matchInfoDetails = { corners: null, redCards: { home: 1, away: 0 } };
  const payload = {
    ...event,
    fixture: { ...event.fixture, eventName },
    matchInfo: { ...event.matchInfo, matchInfoDetails },
  };
  await send(LEGACY, { type: 'event_details', payload });
  expect(itemOf(LIVE_MATCH)?.event).toMatchObject({
    fixture: { eventName },
    matchInfo: { matchInfoDetails: { redCards: { home: 1 } } },
  });
});

test('the popular list has its live matches and follows their scores, whatever counter is null', async () => {
  await start(using(usePopularOffer));
  const scores = () =>
    usePopularEventsStore
      .getState()
      .items.values()
      .flatMap(({ id, matchInfo: { matchScore } }) =>
        matchScore ? [[id, matchScore.homeScore]] : [],
      );
  await eventually(() => expect(scores().length).toBeGreaterThan(1));
  await operator.control.event({ id: LIVE_MATCH, score: [7, 1] });
  await eventually(() => expect(scores()).toContainEqual([LIVE_MATCH, 7]));
});

test('an invalid market type costs only itself', async () => {
  const path = '/online-api/v1/market-types/presentations';
  const changes = { _id: '77', properties: { advancedPlayerTab: 'saves' } };
  await operator.control.oddRecord({ path, changes });
  await start(using(useMarketTypes));
  await eventually(() => expect(getMarketTypesData()?.size).toBeGreaterThan(20));
  expect(getMarketTypesData()?.has('77')).toBe(false);
  expect(takeReportTags()).toEqual([{ tags: { type: '[listOf]' } }]);
});

test('a dictionary without a valid market type fails, with one report however many screens read it', async () => {
  const path = '/online-api/v1/market-types/presentations';
  await operator.control.fail({ method: 'GET', path, times: 3, status: 200, body: [{ _id: 18 }] });
  await start(
    <>
      {using(useMarketTypes)}
      {using(useMarketTypes)}
    </>,
  );

  await eventually(
    () => expect(getQueryClient().getQueryState(['marketTypes'])?.status).toBe('error'),
    8000,
  );
  expect(takeReportTags()).toEqual([{ tags: { type: '[marketTypes] mismatch data' } }]);
});

test.each([
  { text: 'Iskra Dolina', status: undefined, isFound: true, reports: [] },
  { text: 'nobody at all', status: undefined, isFound: false, reports: [] },
  {
    text: 'Iskra Dolina',
    status: 500,
    isFound: false,
    reports: [{ tags: { type: '[Search] request error' } }],
  },
])(
  'a search for $text (failure: $status) ends its loading and leaves no question open',
  async ({ text, status, isFound, reports }) => {
    useSearchResultsStore.getState().clearSearchResults();
    if (status) await operator.control.fail({ ...SEARCH, status });
    await start(<SearchBar text={text} />);

    await eventually(() => expect(useSearchResultsStore.getState().isLoading).toBe(false));
    const { events, eventIds } = useSearchResultsStore.getState();
    expect(events.keys()).toEqual(eventIds);
    expect(events.has(MATCH)).toBe(isFound);
    expect(useSearchResultsStore.getState().hasFailed).toBe(status !== undefined);
    expect(await openQuestions()).toEqual([]);
    expect(takeReportTags()).toEqual(reports);
  },
);

test('a search that fails, or whose events do not come, can be tried again', async () => {
  const search = useSearchResultsStore.getState;
  search().clearSearchResults();
  await operator.control.fail({ ...SEARCH, status: 503 });
  await start(<SearchBar text="Iskra Dolina" />);
  await eventually(() => expect(search().hasFailed).toBe(true));

  await operator.control.sockets({ action: 'silence', path: LEGACY });
  search().tryAgain();
  await pause(2500);
  expect(search()).toMatchObject({ isLoading: true, hasFailed: false });
  await eventually(
    () => expect(search()).toMatchObject({ isLoading: false, hasFailed: true }),
    4000,
  );

  await operator.control.sockets({ action: 'accept', path: LEGACY });
  search().tryAgain();
  await eventually(() => expect(search()).toMatchObject({ isLoading: false, hasFailed: false }));
  expect(search().events.has(MATCH)).toBe(true);
  takeReportTags();
});

test('a result on screen follows its price, and goes when the offer has lost it meanwhile', async () => {
  const search = useSearchResultsStore.getState;
  const priceOf = (id: string) => search().events.get(id)?.event.markets[0]?.selections[0]?.price;
  const { Screen, blur, focus } = createScreen();
  search().clearSearchResults();
  search().setIsIdle(false);
  await start(
    <Screen>
      <SearchBar text="Iskra Dolina" />
      {using(() => [useFreshResults(true), useRenderedResult(MATCH)])}
    </Screen>,
  );
  await eventually(() => expect(search().isLoading).toBe(false));
  await operator.control.market({ id: `${MATCH}#1`, selectionId: '1', price: 9.5 });
  await eventually(() => expect(Number(priceOf(MATCH))).toBe(9.5), 6000);
  expect(await openQuestions()).toEqual([]);

  blur();
  await operator.control.event({ id: MATCH, status: 'ENDED' });
  await operator.control.clock({ advance: 31 });
  focus();
  await eventually(() => expect(search().events.has(MATCH)).toBe(false));
  search().setIsIdle(true);
});

test('a search ends without the event that never comes, and takes it when it comes late', async () => {
  const [late, ofEarlierSearch] = [eventId(9998), eventId(9999)];
  const body = { offset: 0, size: 5000, total: 2, items: [{ id: MATCH }, { id: late }] };
  await operator.control.fail({ ...SEARCH, body });
  const search = useSearchResultsStore.getState;
  search().clearSearchResults();
  await start(<SearchBar text="isk" />);
  const item = await eventually(() => {
    expect(search().events.keys()).toEqual([MATCH]);
    return search().events.get(MATCH)!;
  });

  search().pushEvent({ ...item, id: ofEarlierSearch });
  expect(search().isLoading).toBe(true);
  await eventually(() => expect(search().isLoading).toBe(false));
  search().pushEvent({ ...item, id: late });
  expect(search().events.keys()).toEqual([MATCH, late]);
});
