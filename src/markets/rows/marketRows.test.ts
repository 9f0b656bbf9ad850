/*
 * Runs `marketRows` on small lists of lines and compares the rows that come back: their type ids,
 * order, strategy, open and pinned flags. Cases override the defaults of `rowsOf`, and `idsOf`
 * joins the resulting ids into one string, so order is checked along with presence. The later
 * tests hand in their own types, because groups, player blocks and scorers follow from a type's
 * properties rather than from its lines.
 */
import type { MarketType } from '@/offer/market-types';
import { name } from '@/offer/testing/records';
import { line, marketType } from '../testing/lines';
import { marketRows, type RowsInput } from './marketRows';

const FEED = { providerId: 'p', subProviderId: 's' };

/** Every type is in the dictionary, as a plain one unless `types` says otherwise. */
function rowsOf(input: Partial<RowsInput>, types: MarketType[] = []) {
  // The overrides are spread last, so a case that brings its own `getMarketTypeById` also bypasses
  // `types`.
  return marketRows({
    lines: ['1', '2', '3', '4'].map((type) => line(type)),
    getMarketTypeById: (id) => types.find(({ _id }) => _id === id) ?? marketType(id),
    downSources: [],
    searchText: '',
    language: 'pl',
    pinnedMarketTypes: [],
    players: [{ id: '1' }],
    ...input,
  });
}

const idsOf = (...args: Parameters<typeof rowsOf>) =>
  rowsOf(...args)
    .map((row) => row.marketType._id)
    .join(' ');

/**
 * The id is a number here, while the lines carry their type as a string. Null specifiers name no
 * line.
 */
const offered = (id: number, specifiers: string | null = null, outcomes = ['1']) => ({
  id,
  specifiers,
  outcomes,
});

describe('which types are listed', () => {
  // Types 2, 3 and 4 drop out by state or for want of selections. Type 6 has two lines but may
  // appear once.
  const MIXED = [
    line('1', {}, { state: 'SUSPENDED' }),
    line('2', {}, { state: 'CLOSED' }),
    line('3', {}, { state: 'RESULTED' }),
    line('4', {}, { selections: [] }),
    line('5', {}, { oddsSource: FEED }),
    line('6', { total: '1.5' }, { name: name('Total', { pl: 'Suma goli' }) }),
    line('6', { total: '2.5' }),
    line('7', {}, { name: null }),
  ];

  // Pins 7, 2, 5 give 7 5 first, since 2 is closed and a pin does not bring it back; 1 and 6
  // follow in line order.
  test.each<[string, Partial<RowsInput>, string]>([
    ['what is open or suspended, each type once', {}, '1 5 6 7'],
    ['among outrights nothing suspended', { isOutrightList: true }, '5 6 7'],
    ['nothing from a feed that is down', { downSources: [FEED] }, '1 6 7'],
    ["only the tab's types", { filterMarketTypes: ['7', '2', '1'] }, '1 7'],
    ['by a search in any case, in the language', { searchText: ' SUMA ' }, '6'],
    ['not by the name in another language', { searchText: 'suma', language: 'en' }, ''],
    ['everything for a search of blanks', { searchText: '  ' }, '1 5 6 7'],
    ['pins first, in their own order', { pinnedMarketTypes: ['7', '2', '5'] }, '7 5 1 6'],
    ['nothing without the dictionary', { getMarketTypeById: () => undefined }, ''],
  ])('%s', (_, input, expected) => {
    expect(idsOf({ lines: MIXED, ...input })).toBe(expected);
  });

  // One entry must match both the line and the outcome. In the last case total 1.5 exists but
  // outcome 9 does not fit, and no line has total 9, so the two entries do not add up to a match.
  test.each([
    ['a suspended market stays', [offered(1)], '1'],
    ['a closed one does not', [offered(2)], ''],
    ["the order is the list's", [offered(7), offered(6, 'total=2.5'), offered(1)], '1 6 7'],
    ['a line that the event lacks', [offered(6, 'total=2')], ''],
    ['no line named, where the markets have one', [offered(6)], ''],
    [
      'line and outcome from different entries',
      [offered(6, 'total=1.5', ['9']), offered(6, 'total=9')],
      '',
    ],
  ])('in bet-builder mode: %s', (_, betBuilderOffer, expected) => {
    expect(idsOf({ lines: MIXED, betBuilderOffer })).toBe(expected);
  });
});

// With pins 4, 3 and 99 the count is 1 + 2 = 3, as 99 is not listed. In bet-builder mode pins add
// nothing, so it stays 1.
test.each<[Partial<RowsInput>, number]>([
  [{}, 4],
  [{ initOpenMarketsNumber: 1 }, 1],
  [{ initOpenMarketsNumber: 1, pinnedMarketTypes: ['4', '3', '99'] }, 3],
  [
    {
      initOpenMarketsNumber: 1,
      pinnedMarketTypes: ['4'],
      betBuilderOffer: [offered(1), offered(4)],
    },
    1,
  ],
])('with %j the first %i rows start open', (input, count) => {
  const open = rowsOf(input).map(({ isOpen }) => isOpen);
  expect(open).toEqual(open.map((_, position) => position < count));
});

// The third value is given only where bet-builder mode changes the strategy. A filled
// `groupedMarkets` is looked at before `advancedPlayerTab`, hence 'grouped' for a type with both.
test.each<[Partial<MarketType['properties']>, string, string?]>([
  [{}, 'default'],
  [{ renderingStrategy: 'head2Head' }, 'default'],
  [{ renderingStrategy: 'topPlayer' }, 'default'],
  [{ renderingStrategy: 'totals', groupedMarkets: '' }, 'totals'],
  [{ renderingStrategy: 'totals', groupedMarkets: '1' }, 'grouped'],
  [{ renderingStrategy: 'threeWayGrouped', groupedMarkets: '1' }, 'threeWayGrouped'],
  [{ renderingStrategy: 'groupBySelectionsGrouped' }, 'groupBySelectionsGrouped'],
  [{ advancedPlayerTab: 'shots', groupedMarkets: '1' }, 'grouped'],
  [{ advancedPlayerTab: 'shots', renderingStrategy: 'totals' }, 'topPlayer', 'totals'],
])('a type with %j is rendered as %s', (properties, strategy, inBetBuilder = strategy) => {
  const types = [marketType('1', properties)];
  // The line must name a player, or the 'topPlayer' case would have no row to read.
  const lines = [line('1', { player: 'nowak' })];
  const betBuilderOffer = [offered(1, 'player=nowak')];
  expect(rowsOf({ lines }, types)[0]?.strategy).toBe(strategy);
  expect(rowsOf({ lines, betBuilderOffer }, types)[0]?.strategy).toBe(inBetBuilder);
});

test('a group is rendered once, by its first member that is listed', () => {
  const types = ['2', '4'].map((id) => marketType(id, { groupedMarkets: ' 9, 4,, 2 ' }));
  // Type 9 has no line, so 4 is the first listed member and keeps the row, while 2 loses its own.
  expect(idsOf({}, types)).toBe('1 3 4');
  expect(rowsOf({}, types)[2]?.members).toEqual(['9', '4', '2']);
  // With 4 filtered out, the row passes to 2.
  expect(idsOf({ filterMarketTypes: ['1', '2'] }, types)).toBe('1 2');
});

test.each(['2', '9'])('a group moves up when its member %s is pinned, and is pinned', (pin) => {
  const types = ['2', '3'].map((id) => marketType(id, { groupedMarkets: '9, 3, 2' }));
  // Either pin gives 2 and 3 the same place, 0, ahead of 4 at place 1. Of the two, 3 comes first
  // in the group's list and keeps the row.
  const rows = rowsOf({ pinnedMarketTypes: [pin, '4'] }, types);
  expect(rows.map((row) => [row.marketType._id, row.isPinned])).toEqual([
    ['3', true],
    ['4', true],
    ['1', false],
  ]);
});

test('there is no block of players without a squad or a market about one, and no scorers whom it lacks', () => {
  const types = [
    marketType('2', { advancedPlayerTab: 'goals' }),
    marketType('3', { renderingStrategy: 'goalScorer' }),
  ];
  const about = (specifiers: Record<string, string>) => [line('1'), line('2', specifiers)];
  const withScorers = [...about({ player: 'nowak' }), line('3')];
  expect(idsOf({ lines: withScorers }, types)).toBe('1 2 3');
  // The scorers' row needs a player from the squad. The block asks only for some squad and a line
  // that names a player, so it stays.
  expect(idsOf({ lines: withScorers, players: [{ id: 'stranger' }] }, types)).toBe('1 2');
  expect(idsOf({ lines: withScorers, players: [] }, types)).toBe('1');
  expect(idsOf({ lines: about({}) }, types)).toBe('1');
});

test('the top-player block stands at the first player type that is listed', () => {
  const types = ['2', '4'].map((id) => marketType(id, { advancedPlayerTab: 'goals' }));
  const lines = ['1', '2', '3', '4'].map((type) => line(type, { player: 'nowak' }));
  expect(idsOf({ lines }, types)).toBe('1 2 3');
  expect(idsOf({ lines, filterMarketTypes: ['3', '4'] }, types)).toBe('3 4');
  // Player types share no block in bet-builder mode, so 2 and 4 each keep a row.
  const betBuilderOffer = ['2', '4'].map((id) => offered(Number(id), 'player=nowak'));
  expect(idsOf({ lines, betBuilderOffer }, types)).toBe('2 4');
});
