/*
 * Runs the selectors on rows made by the real `setEventData`, so the choice of market and
 * selections is tested along with them. `popularRow` and `classicRow` build the two forms of row,
 * and `rowWith` varies the market of a classic one. Where both forms should behave alike, a test
 * puts them through the same selector and compares the results with the same expectation.
 */
import type { PopularEvent } from '@/offer/popular';
import type { Fixture, MarketRecord } from '@/offer/records';
import { eventId, item, market, marketType, name } from '@/offer/testing/records';
import { prepareRefIdFromIds } from '@/vocabulary';
import { clock, NODES, popular } from '../../testing/events';
import { type RowInputs, setEventData } from '../rowData';
import {
  eventDataAdvancedPlayerPropsSelector,
  eventDataExtraInfoHomeSelector,
  eventDataHideEventDetailsSelector,
} from './classic';
import { unifiedEventDataIsDisabledSelector } from './event';
import { unifiedEventDataLiveBadgeTextSelector, unifiedEventDataLiveDataSelector } from './live';
import {
  unifiedEventDataIsBetNowSelector,
  unifiedEventDataOddsButtonStateSelector as buttonState,
  unifiedEventDataSortedSelectionsIdsSelector,
} from './odds';
import {
  unifiedEventDataEventItemRoutingSelector,
  unifiedEventDataLeagueRouteConfigSelector,
} from './routes';

/**
 * Has no classic `event`, so an answer has to come from the popular one.
 */
const popularRow = (popularEvent: PopularEvent) => setEventData({ language: 'pl', popularEvent });

/**
 * `props` is spread last: an `event` given there replaces the whole item, and `fixture` then has
 * no effect. The market type is named because no `baseMarkets` are passed, and without either the
 * row would have no market.
 */
const classicRow = (fixture: Fixture = {}, props: Partial<RowInputs> = {}) =>
  setEventData({
    language: 'pl',
    event: item(1, { fixture: { ...NODES, ...fixture } }),
    marketType: '1',
    ...props,
  });

/**
 * The fields are laid over a market with the prices 1 and 3, and may replace its selections, as
 * the sorting cases do.
 */
const rowWith = (fields: Partial<MarketRecord>, props: Partial<RowInputs> = {}) =>
  classicRow({}, { event: item(1, { markets: [market('1', [1, 3], fields)] }), ...props });

// By number 10, 9, 1 becomes 1, 9, 10, where sorting as text would put 10 before 9. A `total`
// reverses the direction, so 13 stands before 12. "X" has no leading number, and a single such id
// leaves the whole list in the order it came.
test.each([
  [['10', '9', '1'], undefined, ['1', '9', '10']],
  [['12', '13'], { total: '2.5' }, ['13', '12']],
  [['2', 'X', '1'], undefined, ['2', 'X', '1']],
])('the buttons %j with the line %j', (ids, specifierValues, expected) => {
  const row = rowWith({ selections: ids.map((id) => ({ id })), specifierValues });
  expect(unifiedEventDataSortedSelectionsIdsSelector(row)).toEqual(expected);
});

test('a price of 1.00 and a selection that is gone lock the button of either form', () => {
  // Selection 1 has the price 1, selection 2 the price 3, and no market has a selection 9. The two
  // forms reach their answer through different code, so both are checked.
  const rows = [rowWith({}), popularRow(popular(1, { prices: [1, 3] }))];
  const locks = rows.map((row) => ['1', '2', '9'].map((id) => buttonState(id)(row).isLocked));
  expect(locks).toEqual([
    [true, false, true],
    [true, false, true],
  ]);
});

test('a popular match that is over keeps its padlocks without markets', () => {
  // `markets` comes after the spread to remove those of the built event. The ids then fall back to
  // 1, 2 and 3, and none of them finds a selection, so each is locked.
  const over = { ...popular(1, { matchInfo: { eventStatus: 'ENDED' } }), markets: [] };
  const row = popularRow(over);
  const ids = unifiedEventDataSortedSelectionsIdsSelector(row);
  expect(ids.map((id) => buttonState(id)(row).isLocked)).toEqual([true, true, true]);
});

test("a button without a name of its own is named by the dictionary's template", () => {
  const selections = [{ id: '1', name: name('Own') }, { id: '2' }];
  const entry = { name: '{competitor1} ({hcp})', lc: {}, alternativeNames: {} };
  const type = marketType({ selections: { 1: entry, 2: entry } }, 'handicap');
  const row = rowWith(
    { selections, specifierValues: { hcp: '-1' } },
    { getMarketTypeById: () => type },
  );

  // Both selections have a template, but the first has its own name, which wins. For the second,
  // `{competitor1}` becomes "Iskra" and `{hcp}` becomes "-1".
  expect(['1', '2'].map((id) => buttonState(id)(row).name)).toEqual(['Own', 'Iskra (-1)']);
});

test('only a row of the list without margin links its selections', () => {
  const marginZeroMarket = `${eventId(1)}#901`;
  const linkOf = (...row: Parameters<typeof rowWith>) =>
    buttonState('2')(rowWith(...row)).linkedRefId;

  // The link keeps the event and the selection and swaps in the id of the other market.
  expect(linkOf({ marginZeroMarket }, { isMarginZero: true })).toBe(
    prepareRefIdFromIds(eventId(1), marginZeroMarket, '2'),
  );
  // Here the market has a link but the row is not in that list; the next line tests the reverse.
  // Both conditions are needed.
  expect(linkOf({ marginZeroMarket })).toBeUndefined();
  expect(linkOf({}, { isMarginZero: true })).toBeUndefined();
});

// No market has a total of 9, so that row has no market and invites. A suspended selection is not
// a closed one, so the row keeps its odds. With no markets, `every` runs on an empty list and is
// true. For the match that is over, `isOver` outweighs the closed selections.
test.each([
  ['a match', classicRow(), false],
  ['an outright', classicRow({ isOutright: true }), true],
  ['a line that is not offered', classicRow({}, { marketSpecifierValues: { total: '9' } }), true],
  ['a suspended popular market', popularRow(popular(1, { status: 'SUSPENDED' })), false],
  ['a closed popular market', popularRow(popular(1, { status: 'CLOSED' })), true],
  [
    'a popular match that is over',
    popularRow(popular(1, { status: 'CLOSED', matchInfo: { eventStatus: 'ENDED' } })),
    false,
  ],
  ['a popular event without markets', popularRow({ ...popular(1), markets: [] }), true],
])('"bet now" for %s', (_, row, expected) => {
  expect(unifiedEventDataIsBetNowSelector(row)).toBe(expected);
});

// Several cases meet two conditions at once to pin down their order: classic live goes before
// fantasy, virtual before live, and popular fantasy before live. The category is given once in
// capitals and once in small letters.
test.each([
  ['a match', classicRow(), /^dashboard\/sports\//],
  [
    'a live fantasy match-up',
    classicRow({ isLive: true }, { category: 'DERBY' }),
    /^dashboard\/live\//,
  ],
  ['a fantasy match-up', classicRow({}, { category: 'derby' }), /^\/fantasy\/derby\/.+1$/],
  [
    'a virtual match, also in play',
    classicRow({ isVirtual: true, isLive: true }),
    /^\/virtual-sports\/soccer\/top\/.+1$/,
  ],
  ['a popular match', popularRow(popular(1)), /popular\/popularPrematchEvent$/],
  ['a live popular match', popularRow(popular(1, { matchInfo: {} })), /popular\/popularLiveEvent$/],
  [
    'a popular match-up',
    popularRow(popular(1, { fixture: { isFantasy: true, isLive: true } })),
    /^\/fantasy$/,
  ],
])('where a press on %s leads', (_, row, expected) => {
  // A path is either one string or an object by platform; in that case the mobile path is
  // compared.
  const { path } = unifiedEventDataEventItemRoutingSelector(row);
  expect(typeof path === 'string' ? path : path?.mobile).toMatch(expected);
});

test('a competition has a list unless it is virtual or only partly known', () => {
  const routeOf = (fixture?: Fixture) =>
    unifiedEventDataLeagueRouteConfigSelector(classicRow(fixture));
  expect(routeOf()?.params).toMatchObject(NODES);
  expect(routeOf({ isVirtual: true })).toBeUndefined();
  // Only two of the three levels are known here, so no target can be built.
  expect(routeOf({ path: { competitionPath: 'soccer/poland' } })).toBeUndefined();
});

// Seconds are dropped, so 67:05 reads as 67'. The German stage is left out of a Polish badge. With
// a status but no description the status gives the text, and with neither clock nor status a
// general "live" text remains.
test.each([
  [{ ...clock('67:05'), matchStatusDescription: { pl: '2. połowa' } }, "67' - 2. połowa"],
  [{ ...clock('67:05'), matchStatusDescription: { de: '2. Halbzeit' } }, "67'"],
  [{ ...clock('0:00'), eventStatus: 'NOTSTARTED' as const }, "0' - Nierozpoczęty"],
  [{}, 'Na żywo'],
])('the live badge of %j', (matchInfo, expected) => {
  expect(unifiedEventDataLiveBadgeTextSelector(popularRow(popular(1, { matchInfo })))).toBe(
    expected,
  );
});

test('a second yellow card counts as a red one', () => {
  // The two counts are separate, so the home side has 2 + 1 = 3.
  const matchInfoDetails = { redCards: { home: 2, away: 0 }, yellowRedCards: { home: 1, away: 0 } };
  const row = popularRow(popular(1, { matchInfo: { matchInfoDetails } }));
  expect(unifiedEventDataLiveDataSelector(row)).toMatchObject({
    homeRedCardsCount: 3,
    awayRedCardsCount: 0,
  });
});

test("a player is found by another provider's id, and a match-up knows its real events", () => {
  // The id asked for below is "sr:7", found in the player's `mappings`; the player's own id is
  // "p7".
  const row = classicRow({
    players: [{ id: 'p7', name: name('Nowak'), competitorId: 'c2', mappings: { BRUF: 'sr:7' } }],
    extraInfo: { sourceHomeEventId: eventId(5), sourceHomeEvent: { eventName: name('A - B') } },
  });
  expect(eventDataAdvancedPlayerPropsSelector('sr:7')(row)).toMatchObject({
    playerDisplayName: 'Nowak',
    playerCompetitorId: 'c2',
    homeTeamName: 'Iskra',
  });
  expect(eventDataExtraInfoHomeSelector(row)).toMatchObject({
    eventId: eventId(5),
    eventName: 'A - B',
  });
});

test('a row shows nothing without its event', () => {
  // `isMarginZero` is passed, yet the state holds false, since `setEventData` keeps the flag only
  // together with an event.
  const empty = setEventData({ language: 'pl', isMarginZero: true });
  expect(unifiedEventDataIsDisabledSelector(empty)).toBe(true);
  expect(eventDataHideEventDetailsSelector(empty)).toBe(true);
  // The counterpart: an event whose fixture lists competitors does show its details.
  expect(eventDataHideEventDetailsSelector(classicRow())).toBe(false);
});
