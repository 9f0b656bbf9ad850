/*
 * Checks the pure functions that order, group and name the lines of market tables, without
 * rendering anything. Lines and market types come from the shared builders, and most results are
 * joined into short strings so that a whole order can be compared at once. The cases cover common
 * names, handicaps, totals, and the tabs and titles of grouped markets.
 */
import { name } from '@/offer/testing/records';
import {
  buildCompetitorTabs,
  buildSelectionTabs,
  cleanedName,
  memberTitle,
  nameUnderTab,
  orderUnderOverSelectionIds,
} from '../grouped/groupTabs';
import { getCommonName, type Line } from '../lines/line';
import { line, marketType } from '../testing/lines';
import {
  columnHeading,
  parseMarketSpecifierValues,
  sortMarketsByHcp,
} from './handicap/handicapTable';
import { groupMarkets, totalsOf } from './totals/totalsTable';

/**
 * Joins one specifier's values in the order of the lines. A line without that specifier adds an
 * empty piece.
 */
const valuesOf = (lines: Line[], name: string) =>
  lines.map(({ specifierValues }) => specifierValues?.[name]).join(' ');

// A lone line keeps its whole name, number included. Names with no shared beginning fall back to
// the first one, and no lines at all give an empty name.
test.each([
  [['Total goals 0.5', 'Total goals 1.5'], 'Total goals'],
  [['Total goals 0.5'], 'Total goals 0.5'],
  [['0.5', '1.5'], '0.5'],
  [[], ''],
])('a table of %j is called "%s"', (names, expected) => {
  const lines = names.map((text) => line('18', {}, { name: name(text) }));
  expect(getCommonName(lines, 'en')).toBe(expected);
});

describe('handicaps', () => {
  // Negative numbers sort by value, and pairs by the first count and then the second. "0:1" and
  // "0" have equal first counts but only one has a second, so the difference is NaN, counts as 0,
  // and the given order stays.
  test.each([
    ['1.5 -1.5 0 -0.5', '-1.5 -0.5 0 1.5'],
    ['1:0 0:2 0:1', '0:1 0:2 1:0'],
    ['0:1 0', '0:1 0'],
  ])('%s stand as %s', (given, expected) => {
    const lines = given.split(' ').map((hcp) => line('16', { hcp }));
    expect(valuesOf(sortMarketsByHcp(lines), 'hcp')).toBe(expected);
  });

  // Zero takes the sign used for handicaps that are not negative, hence "+0" and "-0". The third
  // id read below, "1711", belongs to neither side and must return the handicap untouched.
  test.each([
    ['-0.5', '-0.5', '+0.5'],
    ['2', '+2', '-2'],
    ['0', '+0', '-0'],
    ['0:1', '0:1', '0:1'],
  ])('%s reads %s for the first side and %s for the second', (hcp, first, second) => {
    const read = (id: string) => parseMarketSpecifierValues(id, { hcp })?.hcp;
    expect(['1714', '1715', '1711'].map(read)).toEqual([first, second, hcp]);
  });

  test('a column is headed by its competitor, whatever texts the dictionary lacks', () => {
    // Template 2 checks that a handicap written as an expression is removed too, and template 3
    // that an unknown placeholder becomes nothing.
    const type = marketType(
      '16',
      {},
      { 1: '{competitor1} ({hcp})', 2: '{competitor2} ({(0-hcp)})', 3: 'X{y}' },
    );
    // "$&" has a special meaning in a replacement string. It survives here only because the
    // competitor's name is inserted through a function.
    const teams = { competitor1: 'A$&', competitor2: 'B' };
    // An empty translation must count as a missing one, so the heading falls back to the entry's
    // `name`. Id "4" has no entry and yields an empty heading, while "1715" is absent too but has
    // a built-in template.
    type.selections['1']!.lc.pl = '';
    const headings = ['1', '2', '3', '4', '1715'].map((id) => columnHeading(type, id, teams, 'pl'));
    expect(headings).toEqual(['A$&', 'B', 'X', '', 'B']);
  });
});

describe('totals', () => {
  // Deliberately unsorted. The 4.5 line has three selections, so `totalsOf` drops it and period
  // "1" appears in no group.
  const lines = totalsOf([
    line('68', { total: '10.5', period: '2' }),
    line('68', { total: '2.5', period: '10' }),
    line('68', { total: '1.5', period: 'ot' }),
    line('68', { total: '3.5', period: '2' }),
    line('68', { total: '0.5' }),
    line('68', { total: '4.5', period: '1' }, { names: ['Over', 'Under', 'Exactly'] }),
  ]);
  const groupsBy = (specifier?: string) =>
    groupMarkets(lines, specifier).map((group) => valuesOf(group, 'total'));

  test('rise as numbers, and need exactly two selections', () => {
    expect(groupsBy()).toEqual(['0.5 1.5 2.5 3.5 10.5']);
  });

  // The keys "2" and "10" sort as numbers, so 2 comes first. The line without a period and the one
  // with "ot" share the last rank and keep their order by total, 0.5 before 1.5.
  test('are grouped by whole numbers first, then as the others come', () => {
    expect(groupsBy('period')).toEqual(['3.5 10.5', '2.5', '0.5', '1.5']);
  });
});

describe('grouped markets', () => {
  const teams = ['A', 'B'].map((name) => ({ id: `c${name}`, name, homeAway: '' }));

  // The third member has no competitor to pair with and gets no tab.
  test('members are paired with competitors by position', () => {
    expect(buildCompetitorTabs(['12', '34', '56'], teams)).toEqual([
      { id: 'cA', marketTypeId: '12', title: 'A' },
      { id: 'cB', marketTypeId: '34', title: 'B' },
    ]);
  });

  // "Not {competitor1}" mentions a competitor but does not begin with it, so it goes to the draw.
  // Nothing is left for A, which therefore has no tab.
  test('selections go to the competitor with whom their template begins, the rest to the draw', () => {
    const type = marketType(
      '66',
      {},
      { 1: '{competitor2} by 1', 2: 'Not {competitor1}', 3: '{competitor2} by 2' },
    );
    expect(buildSelectionTabs(type, teams, 'Draw')).toMatchObject([
      { title: 'Draw', allowedSelectionIds: ['2'] },
      { title: 'B', allowedSelectionIds: ['1', '3'] },
    ]);
  });

  test('without a text in the language a group has the own name of its type', () => {
    const type = { ...marketType('60'), n: '{competitor1} - goals' };
    expect([cleanedName(type, 'pl'), cleanedName(type, 'en')]).toEqual(['Typ 60', 'Goals']);
  });

  // Words shared at the start or the end are written once, with the differing parts split by
  // slashes. Otherwise the full titles are joined with "lub", even when one title is the beginning
  // of another.
  test.each([
    [['Handicap 0:1', 'Handicap 1:0'], 'Handicap 0:1 / 1:0'],
    [['1. połowa - gole', '2. połowa - gole', '3. połowa - gole'], '1. / 2. / 3. połowa - gole'],
    [['Wynik', 'Gole'], 'Wynik lub Gole'],
    [['Gole A', 'Gole A i B'], 'Gole A lub Gole A i B'],
    [['Gole A dziś', 'Gole B jutro'], 'Gole A dziś lub Gole B jutro'],
    [['Handicap 0:1'], 'Handicap 0:1'],
  ])('members %j are titled "%s"', (titles, expected) => {
    const tabs = titles.map((title, index) => ({ id: `${index}`, marketTypeId: '62', title }));
    expect(memberTitle(tabs, 'pl')).toBe(expected);
  });

  // A dash with spaces around it is a separator and goes, while the minus of "-1.5" is part of the
  // value and stays. The name is also left whole when nothing would follow the competitor, or when
  // it only begins a longer word, as in "Iskrami".
  test.each([
    ['Iskra o 1', 'o 1'],
    ['Iskra - powyżej 1.5', 'powyżej 1.5'],
    ['Iskra -1.5', '-1.5'],
    ['Iskra', 'Iskra'],
    ['Iskra ', 'Iskra '],
    ['Iskrami', 'Iskrami'],
    ['Grom o 1', 'Grom o 1'],
  ])('under the tab of Iskra, "%s" is "%s"', (name, expected) => {
    expect(nameUnderTab(name, 'Iskra')).toBe(expected);
  });

  // Only the plain pair is swapped. Three selections, a pair without an under, and a name holding
  // both words keep their order. The Polish text in capitals checks that neither language nor case
  // matters.
  test.each([
    ['1 2', '2 1'],
    ['1 2 3', '1 2 3'],
    ['1 3', '1 3'],
    ['4 3', '4 3'],
  ])('under stands before over: %s becomes %s', (given, expected) => {
    const type = marketType('64', {}, { 1: 'Over', 2: 'PONIŻEJ', 3: 'Exactly', 4: 'Over/under' });
    expect(orderUnderOverSelectionIds(type, given.split(' ')).join(' ')).toBe(expected);
  });
});
