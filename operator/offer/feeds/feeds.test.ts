/*
 * Exercises the offer's sockets from the outside: a test asks over a socket, changes the offer or
 * the clock through control calls, and checks which replies arrive. The expected numbers rest on
 * the standing plans, such as their start times, opening prices and head starts, so a change there
 * can break tests here. Replies to a question come from ask, and those that arrive later from
 * take.
 */
import { LIVE_FOOTBALL, SHOWCASE, typesOf, withOperator } from '../../testing/withOperator';
import { FEATURED_PATH, LEGACY_PATH, NOTIFICATIONS_PATH, POPULAR_PATH } from './paths';

const operator = withOperator();
const LEAGUE = 'pilka_nozna/polska/ekstraklasa';

/**
 * The size of 500 is meant to hold a whole list, so positions such as the first and last item can
 * be checked. The virtual group is used to ask for one round of a season.
 */
const askList = (subId: string, path: string, live?: boolean, virtualGroup?: string) => ({
  bundle: true,
  offset: 0,
  op: 'q-events',
  recursive: true,
  subId,
  path,
  size: 500,
  live,
  virtualGroup,
});
const askLive = {
  type: 'Q_EVENTS',
  subscriptionId: 'L1',
  paths: ['pilka_nozna'],
  live: true,
  size: 500,
};
const askPopular = { type: 'Q_POPULAR_OFFER', subscriptionId: 'U1' };
const idsOf = (records: { id: string }[]) => records.map(({ id }) => id);

// A test also fails when the operator has complaints, even if its own expectations were met.
afterEach(async () => expect(await operator.control.complaints()).toEqual([]));

describe('the older offer socket', () => {
  test('reports the feed, and lists a competition with its base markets and its outright', async () => {
    const socket = await operator.connect(`${LEGACY_PATH}?lang=en&includeOutrightsAsBase=0`);
    // The state of the feeds comes before the list, so the list is the second reply. Later tests
    // skip the first one for the same reason.
    const [feeds, { items }] = await socket.ask(askList('U1', LEAGUE, false));
    const source = { providerId: 'p1', subProviderId: 'a' };

    expect(feeds).toEqual({
      type: 'bettable',
      payload: { feedStatuses: [{ source, isOk: true }] },
    });
    // It is first because it starts in 2 hours and the second leg in 3. Its start, rounded down to
    // five minutes, is 14:00, so the clock begins at noon or less than five minutes later.
    expect(items[0].event).toMatchObject({
      id: SHOWCASE,
      hasMarginZeroMarket: true,
      fixture: {
        startTime: '2030-01-01T14:00:00Z',
        isLive: false,
        path: { competitionId: 'op:tournament:202' },
      },
    });
    // An exact comparison, so that a score or match time sent before the kick-off would fail here.
    expect(items[0].event.matchInfo).toEqual({ eventStatus: 'NOTSTARTED' });
    expect(items[0].event.markets.at(-1)).toMatchObject({
      marketType: '901',
      marginZeroMarket: `${SHOWCASE}#1`,
    });
    // The plan's opening price of 1.9 is written on this socket as the text "1.90", while the
    // popular offer sends prices as numbers.
    expect(items[0].event.markets[3]).toMatchObject({
      id: `${SHOWCASE}#18#total=2.5`,
      oddsSource: source,
      selections: [
        { id: '12', price: '1.90', segments: { DEFAULT: { price: '1.90' } } },
        { id: '13' },
      ],
    });
    // The outright is planned 90 days ahead and so comes last. Its market stands in a member of
    // its own, and the usual one stays empty.
    expect(items.at(-1).event).toMatchObject({
      markets: [],
      outrightMarkets: [{ marketType: '500', name: { localizedName: { pl: 'Zwycięzca' } } }],
    });
    // Names are left to the dictionary unless the setting asks for them, which the reset below
    // does.
    expect(items[0].event.markets[3]).not.toHaveProperty('name');

    await operator.control.reset({ marketNames: true });
    const named = await operator.connect(LEGACY_PATH);
    const [, list] = await named.ask(askList('U1', LEAGUE, false));
    expect(list.items[0].event.markets[3].name.localizedName.pl).toBe('Suma goli 2.5');
  });

  test('sends a change once for all lists and once for the details, until they are withdrawn', async () => {
    const socket = await operator.connect(LEGACY_PATH);
    await socket.ask(askList('U1', LEAGUE, false));
    await socket.ask(askList('U2', 'pilka_nozna', false));
    await socket.ask({ op: 'subscribe-details', ids: [SHOWCASE] });

    // Market 1 is seen by both lists and by the details. One delta serves U1 and U2 together, and
    // the details get their own.
    await operator.control.market({ id: `${SHOWCASE}#1`, selectionId: '1', price: 2.2 });
    expect(typesOf(await socket.take())).toEqual(['delta', 'details_delta']);
    // Type 41 is not among football's base markets, so the lists have nothing to report.
    await operator.control.market({ id: `${SHOWCASE}#41`, state: 'SUSPENDED' });
    expect(typesOf(await socket.take())).toEqual(['details_delta']);

    await socket.ask({ op: 'unsub', subIds: ['U1', 'U2'] });
    await socket.ask({ op: 'unsubscribe-details', ids: [SHOWCASE] });
    // Time alone would make live matches and prices move, so silence after 30 seconds shows that
    // nothing is still subscribed.
    await operator.control.clock({ advance: 30 });
    expect(await socket.take()).toEqual([]);
  });
});

test('the popular offer mixes sports, live and prematch, in its own form', async () => {
  const [{ events }] = await (await operator.connect(POPULAR_PATH)).ask(askPopular);
  // The plans name twelve popular events, and their order there is the order here: the showcase,
  // the live football match, then the live tennis match.
  expect(events).toHaveLength(12);
  expect(events[0]).toMatchObject({
    id: SHOWCASE,
    matchInfo: {
      eventStatus: 'NOTSTARTED',
      matchInfoDetails: null,
      matchScore: null,
      matchStatus: null,
      matchStatusDescription: null,
      matchTime: null,
    },
    markets: [
      {
        marginZeroMarket: null,
        selections: [{ price: 2.1, status: 'OPEN' }, { price: 3.3 }, { price: 3.5 }],
      },
    ],
    marginZeroMarket: { id: `${SHOWCASE}#901` },
  });
  // This match has a head start of 30 steps, and each step is a minute of football, hence 30:00.
  expect(events[1].matchInfo).toMatchObject({ eventStatus: 'LIVE', matchTime: { time: '30:00' } });
  // Tennis fills in the server and the game score. Members of other sports, such as the leg score,
  // are present as null.
  expect(events[2].matchInfo).toMatchObject({
    matchInfoDetails: { server: expect.any(Number) },
    matchScore: { matchScoreDetails: { homeGameScore: expect.any(Number), homeLegScore: null } },
  });
});

test('the offer and the popular offer are filled up to the wanted sizes', async () => {
  await operator.control.reset({ events: 1000, popular: 60 });
  const offer = await operator.control.offer();
  // Counting distinct ids also catches two plans that would give the same one.
  expect(new Set(idsOf(offer)).size).toBe(1000);
  // Twelve ranks are fixed by the plans, and the remaining 48 go to other matches in the order of
  // their plans.
  expect(offer.filter((event) => event.isPopular)).toHaveLength(60);
});

test.each([
  ['Q_PREMATCH_HIERARCHY', 'pilka_nozna', ['pilka_nozna/polska', 'pilka_nozna/anglia']],
  ['Q_LIVE_HIERARCHY', 'pilka_nozna', ['pilka_nozna/polska']],
  ['Q_PREMATCH_HIERARCHY', 'ebasketball/ebasketball', ['ebasketball/ebasketball/liga']],
  [
    'Q_VIRTUAL_PREMATCH_HIERARCHY',
    'all-sports',
    ['virtual-football', 'virtual-dogs', 'virtual-tennis'],
  ],
  ['Q_VIRTUAL_PREMATCH_HIERARCHY', 'virtual-football', ['virtual-football/liga/vflm']],
])('%s of %s', async (type, parentPath, paths) => {
  const socket = await operator.connect(NOTIFICATIONS_PATH);
  const [{ items }] = await socket.ask({ type, path: parentPath, subscriptionId: 'U1' });
  // Arrays must agree in length and order, so an extra node fails as well. The live case yields
  // Poland alone because the only live football match is Polish, and the virtual cases go from a
  // sport straight to its competition.
  expect(items).toMatchObject(paths.map((path) => ({ path, parentPath })));
});

describe('the life of a match', () => {
  // Subscribes on three sockets and uses up the first replies, so that the returned function gives
  // only what came later. Each call yields the reply types since the previous one, in the order
  // older socket, notifications, popular offer.
  async function watchEverywhere() {
    const [legacy, notifications, popular] = await Promise.all([
      operator.connect(LEGACY_PATH),
      operator.connect(NOTIFICATIONS_PATH),
      operator.connect(POPULAR_PATH),
    ]);
    await legacy.ask(askList('U1', LEAGUE, false));
    await legacy.ask({ op: 'q-match-info', sport: 'pilka_nozna', subId: 'U2' });
    await notifications.ask(askLive);
    await notifications.ask({
      type: 'Q_LIVE_HIERARCHY',
      path: 'pilka_nozna',
      subscriptionId: 'U3',
    });
    await popular.ask(askPopular);
    return () =>
      Promise.all([legacy, notifications, popular].map((socket) => socket.take().then(typesOf)));
  }

  // Takes a fresh reading on each call, so a result from before a control call does not change
  // with it. Markets are looked up by their id without the event's.
  async function liveFootball() {
    const [event] = await operator.control.offer({ id: LIVE_FOOTBALL });
    const market = (id: string) =>
      event?.markets.find((one) => one.id === `${LIVE_FOOTBALL}#${id}`);
    return { ...event, market };
  }

  test('the kick-off reaches every feed', async () => {
    const heard = await watchEverywhere();
    await operator.control.event({ id: SHOWCASE, status: 'LIVE' });
    // The match joins the live list by a whole new R_EVENTS, the first of the two join forms. The
    // popular offer held it already and gets updates only.
    expect(await heard()).toEqual([
      ['delta', 'event-view-change', 'match-info-event-added'],
      ['R_EVENTS', 'R_LIVE_HIERARCHY_ACTIVATE'],
      ['R_EVENT_UPDATE', 'R_MATCH_INFO_UPDATE'],
    ]);
  });

  test('30 s after its end it leaves every list, and another takes its place', async () => {
    const heard = await watchEverywhere();
    await operator.control.event({ id: LIVE_FOOTBALL, status: 'ENDED', score: [2, 1] });
    await operator.control.clock({ advance: 29 });
    // One second before the time is up the ended match must still be listed, which pins the 30
    // seconds from both sides.
    expect((await heard()).flat()).not.toContain('R_EVENT_HIDE');
    await operator.control.clock({ advance: 1 });
    expect(await heard()).toEqual([
      expect.arrayContaining(['match-info-event-removed', 'event-view-change']),
      expect.arrayContaining(['R_EVENT_HIDE', 'R_LIVE_HIERARCHY_DEACTIVATE']),
      expect.arrayContaining(['R_DEACTIVATE_POPULAR_OFFER', 'R_ACTIVATE_POPULAR_OFFER']),
    ]);
  });

  test('a goal suspends for 10 s and settles what is certain; what a test has set stays', async () => {
    // Both settings are made before the goal, to show that neither the suspension nor the new
    // prices after it overwrite them.
    await operator.control.market({ id: `${LIVE_FOOTBALL}#1`, selectionId: '2', price: 7.77 });
    await operator.control.market({ id: `${LIVE_FOOTBALL}#18#total=4.5`, state: 'SUSPENDED' });
    await operator.control.event({ id: LIVE_FOOTBALL, score: [3, 1] });
    const during = await liveFootball();
    // At 3:1 four goals have fallen, so the total of 3.5 is decided for good. The winner is still
    // open and its market is only suspended.
    expect([during.market('1')?.state, during.market('18#total=3.5')?.state]).toEqual([
      'SUSPENDED',
      'RESULTED',
    ]);

    await operator.control.clock({ advance: 10 });
    const after = await liveFootball();
    // The total of 4.5 is undecided with four goals. It stays suspended because the test set it
    // so, not because of the goal.
    expect([after.market('1')?.state, after.market('18#total=4.5')?.state]).toEqual([
      'OPEN',
      'SUSPENDED',
    ]);
    // A lead of two goals makes the first selection a clear favourite, while the second keeps the
    // price set by hand.
    expect(after.market('1')?.selections[0]?.price).toBeLessThan(1.3);
    expect(after.market('1')?.selections[1]?.price).toBe(7.77);
  });

  test('left alone it ends with the announced result', async () => {
    // Read before time moves. The announced score is played out on a copy of the match and of its
    // random numbers, so asking for it does not alter the course of the match.
    const { resultToCome } = await liveFootball();
    // The match starts the test in its 30th minute, which leaves 60 to play. Five more are added,
    // and at 6 seconds each that makes 390 seconds.
    await operator.control.clock({ advance: (60 + 5) * 6 });
    expect(await liveFootball()).toMatchObject({ status: 'ENDED', score: resultToCome });
  });

  test('hours later the offer is as full, with prices in range and the right margins', async () => {
    // After two and a half hours the showcase has kicked off, but the second leg, planned 3 hours
    // ahead, has not. That is why its first id can still be used below.
    await operator.control.clock({ advance: 2.5 * 3600 });
    const offer = await operator.control.offer();
    const markets = offer.flatMap((event) => event.markets);
    const prices = markets.flatMap(({ selections }) => selections.map(({ price }) => price));
    // Sums the inverse prices of a market. The second leg's opening prices of 1.9, 3.5 and 4 give
    // 0.526 + 0.286 + 0.25, about 1.06, which is a margin of six percent. Market 901 has none and
    // comes to 1.
    const bookOf = (id: string) =>
      markets
        .find((market) => market.id === id)
        ?.selections.reduce((sum, { price }) => sum + 1 / price, 0);

    expect(offer.filter((event) => event.isPopular)).toHaveLength(12);
    expect(offer.filter((event) => event.status === 'LIVE').length).toBeGreaterThan(4);
    // The condition is negated as a whole so that a price that is not a number is caught too.
    expect(prices.filter((price) => !(price >= 1.01 && price <= 100))).toEqual([]);
    expect(bookOf('of#op:match:1002#1')).toBeCloseTo(1.06, 2);
    expect(bookOf('of#op:match:1002#901')).toBeCloseTo(1, 2);
  });

  test('a feed that is down locks the odds everywhere', async () => {
    const heard = await watchEverywhere();
    await operator.control.feed({ isOk: false });
    // The notifications list holds a single live football match, hence one pair of updates. The
    // popular offer sends one update for each of its twelve events.
    expect(await heard()).toEqual([
      ['bettable'],
      ['R_EVENT_UPDATE', 'R_MARKETS_UPDATE'],
      Array(12).fill('R_MARKETS_UPDATE'),
    ]);
  });
});

test('tips follow the prices and go with the kick-off', async () => {
  const socket = await operator.connect(NOTIFICATIONS_PATH);
  const featured = await operator.connect(FEATURED_PATH);
  const entries = await featured.ask({ subscription: 'FEATURED_MENU_OFFER' });
  expect(entries.slice(0, 2)).toMatchObject([{ id: 'f1' }, { id: 'f2' }]);
  // The first combo multiplies the opening prices of the two showcase matches: 2.1 × 1.9 = 3.99.
  // With the first price at 3 it becomes 3 × 1.9 = 5.7.
  expect(await socket.ask({ type: 'Q_COMBO_OF_THE_DAY', subscriptionId: 'U3' })).toMatchObject([
    { items: [{ totalOdds: 3.99 }, { id: '2' }, { id: '3' }] },
  ]);

  await operator.control.market({ id: `${SHOWCASE}#1`, selectionId: '1', price: 3 });
  await operator.control.event({ id: SHOWCASE, status: 'LIVE' });
  // The new price is reported before the kick-off takes the combos away. The third is not
  // mentioned and so stays.
  expect(await socket.take()).toMatchObject([
    { type: 'R_UPDATE_COMBO_OF_THE_DAY', item: { totalOdds: 5.7 } },
    { type: 'R_DEACTIVATE_COMBO_OF_THE_DAY', itemId: '1' },
    { type: 'R_DEACTIVATE_COMBO_OF_THE_DAY', itemId: '2' },
  ]);
  // The exact comparison also shows that the change of price sent nothing to the featured menu.
  expect(await featured.take()).toEqual([{ type: 'FEATURED_MENU_DEACTIVATE', id: 'f1' }]);
  await socket.ask({ type: 'Q_UNSUBSCRIBE', unsubFrom: 'Q_COMBO_OF_THE_DAY' });
  expect(await operator.control.subscriptions({ path: NOTIFICATIONS_PATH })).toEqual([]);
});

test('a combo is withdrawn while one of its legs is suspended', async () => {
  const socket = await operator.connect(NOTIFICATIONS_PATH);
  await socket.ask({ type: 'Q_COMBO_OF_THE_DAY', subscriptionId: 'U3' });

  // Both changes are made before the replies are read, so their order counts: the combo goes, then
  // comes back as a whole item.
  await operator.control.market({ id: `${SHOWCASE}#1`, state: 'SUSPENDED' });
  await operator.control.market({ id: `${SHOWCASE}#1`, state: 'OPEN' });
  expect(await socket.take()).toMatchObject([
    { type: 'R_DEACTIVATE_COMBO_OF_THE_DAY', itemId: '1' },
    { type: 'R_ACTIVATE_COMBO_OF_THE_DAY', item: { id: '1', active: true } },
  ]);
});

test('a virtual season has ten rounds of four matches, and is followed by the next', async () => {
  const path = 'virtual-football/liga/vflm';
  const socket = await operator.connect(NOTIFICATIONS_PATH);
  const [{ item }] = await socket.ask({ type: 'Q_ACTIVE_SEASON', path, subscriptionId: 'U6' });
  // The id of the second round is passed as the virtual group. With four matches a round, numbered
  // from 6001, that round holds 6005 to 6008.
  const [, round] = await (
    await operator.connect(LEGACY_PATH)
  ).ask(askList('U1', path, undefined, item.rounds[1].roundId));
  expect(item.rounds).toHaveLength(10);
  expect(idsOf(round.items)).toEqual(
    [6005, 6006, 6007, 6008].map((number) => `vf#op:match:${number}`),
  );

  // Half an hour takes the clock past the season's end. Only the last reply is checked, since
  // others can come before it, and the new season must start exactly when the old one ends.
  await operator.control.clock({ advance: 30 * 60 });
  expect((await socket.take()).at(-1)).toMatchObject({
    type: 'R_ACTIVE_SEASON_ACTIVATE',
    item: { id: 'vs2', startTime: item.endTime },
  });
});

test('the dictionary knows every market type on offer, and the search finds by name', async () => {
  const { body: types } = await operator.call('/online-api/v1/market-types/presentations');
  const used = (await operator.control.offer()).flatMap((event) =>
    event.markets.map((market) => market.marketType),
  );
  // Comparing the sets for equality fails both for a type on offer that the dictionary lacks and
  // for one it lists without use.
  expect(new Set(types.map((type: { _id: string }) => type._id))).toEqual(new Set(used));

  const search = { offset: 0, size: 5000, language: 'pl', searchText: 'iskra dol' };
  expect((await operator.call('/online-api/v1/sportevents/search', search)).body.items).toEqual([
    { id: SHOWCASE },
  ]);
});

test('with mixed forms live matches come, look and go in every allowed way, each always in its own', async () => {
  await operator.control.reset({ forms: 'mixed' });
  const paths = ['pilka_nozna', 'tenis', 'koszykowka', 'siatkowka', 'hokej', 'darts'];
  const socket = await operator.connect(NOTIFICATIONS_PATH);
  const [{ items }] = await socket.ask({ ...askLive, paths });
  // Asking twice must give equal items, since an event's forms belong to the event and are not
  // drawn anew for each reply.
  const [{ items: again }] = await socket.ask({ ...askLive, paths });
  expect(again).toEqual(items);

  // Collected before anything is started, because the same ids are needed again below to end the
  // matches.
  const coming = (await operator.control.offer()).filter(
    ({ kind, status }) => kind === 'match' && status === 'NOTSTARTED',
  );
  for (const { id } of coming) await operator.control.event({ id });
  const started = await socket.take();
  const joined = started.filter(({ type }) => ['R_EVENTS', 'R_EVENT_DETAILS'].includes(type));
  // A list reply carries many items and a single one just its own. A match can appear repeatedly
  // here, which does no harm because only distinct values are counted.
  const listed = joined.flatMap((reply) => reply.items ?? [reply.item]);
  const formsOf = (read: (item: (typeof listed)[0]) => unknown) => new Set(listed.map(read));
  // Two types mean that some matches joined with the whole list and others alone. The three checks
  // below ask in the same way for two variants of side order, score and status.
  expect(new Set(typesOf(joined)).size).toBe(2);
  expect(formsOf(({ fixture }) => fixture.competitors[0].homeAway).size).toBe(2);
  expect(formsOf(({ matchInfo }) => 'matchScore' in matchInfo).size).toBe(2);
  expect(formsOf(({ matchInfo }) => matchInfo.eventStatus).size).toBe(2);

  for (const { id } of coming) await operator.control.event({ id, status: 'ENDED' });
  const ended = await socket.take();
  await operator.control.clock({ advance: 31 });
  const hidden = (replies: typeof ended) =>
    replies.filter(({ type }) => type === 'R_EVENT_HIDE').map(({ eventId }) => eventId);
  // Matches that end by removal alone are hidden at once. The others keep showing their final
  // score and go when the 30 seconds have passed, for which the clock was moved by 31.
  const [atOnce, later] = [hidden(ended), hidden(await socket.take())];
  expect(atOnce.length).toBeGreaterThan(0);
  expect(later.length).toBeGreaterThan(0);
});
