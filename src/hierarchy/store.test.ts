/*
 * Drives the real store through its actions and reads it back through the selectors. The tests
 * cover the order and filtering of children, the stars, the grouping of prematch e-sports and the
 * merged live tabs. The store is shared by the whole file and reset before each test. The helpers
 * `list`, `shown` and `star` work on the prematch tree unless told otherwise.
 */
import { useFeaturesStore } from '@/app/flags';
import { storage } from '@/platform/storage';
import { registerParentPath } from '@/vocabulary';
import { sportHierarchyDefaultPathSelector } from './selectors';
import { OWN_NODE, type SportHierarchyNode } from './tree/node';
import {
  filterMergedPaths,
  sportHierarchyHasStarsSelector,
  sportHierarchyIsPathsEmptySelector as isPathsEmptySelector,
  sportHierarchyNodeSelector,
  sportHierarchyPathsSelector,
  sportHierarchyServerPath,
  type SportHierarchySource,
  sportHierarchySumOfTheCountersSelector,
  sportHierarchyToggledPathsSelector,
  STATIC_SPORT_HIERARCHY_PREMATCH_ITEMS,
  useSportHierarchyStore,
} from '.';

const TOP = 'all-sports';
const state = useSportHierarchyStore.getState;
/**
 * Taken once for the file: the reset puts back the initial state, which holds these same
 * functions.
 */
const { addItems, addItem, removeItem, changeFilters, addFavourites, removeFavourites } = state();

const inHours = (hours: number) => new Date(Date.now() + hours * 3_600_000).toISOString();

/**
 * Builds a node from its path alone. The type follows the depth: `s` is a sport, `s/c` a category
 * and `s/c/x` a competition. The given fields come last, so a test can override even the parent.
 */
function node(path: string, fields?: Partial<SportHierarchyNode>): SportHierarchyNode {
  const parentPath = registerParentPath(path) || TOP;
  const type = (['SPORT', 'CATEGORY'] as const)[path.split('/').length - 1] ?? 'COMPETITION';
  return { ...OWN_NODE, id: path, name: path, icon: '', path, parentPath, type, ...fields };
}

const list = (paths: string[], source: SportHierarchySource = 'prematch') =>
  addItems(
    paths.map((path) => node(path)),
    source,
  );
const shown = (parent: string, source: SportHierarchySource = 'prematch') =>
  sportHierarchyPathsSelector(parent, source)(state());
const star = (...paths: string[]) => paths.forEach((path) => addFavourites(path, 'prematch'));
const stars = () => Object.fromEntries(state().prematch.favourites);

beforeEach(() => {
  // Clears the trees with their stars and filters, which would otherwise leak into the next test.
  useSportHierarchyStore.setState(useSportHierarchyStore.getInitialState());
  useFeaturesStore.setState({ features: {} });
});

describe('the shown children', () => {
  test('stand in the order of the operator, then of arrival; a node that returns keeps its place', () => {
    addItems([node('c', { order: 2 }), node('b'), node('a')], 'prematch');
    addItem(node('d'), 'prematch');
    const before = shown(TOP);
    addItem(node('b', { prematchCounter: 3, outrightCounter: 2 }), 'prematch');

    // `b`, `a` and `d` have no order of their own and come before `c` with its 2, in the order
    // they arrived.
    expect(before).toEqual(['b', 'a', 'd', 'c']);
    // The very same array, not just an equal one: new counters do not replace a list whose order
    // is unchanged.
    expect(shown(TOP)).toBe(before);
    expect(sportHierarchySumOfTheCountersSelector(TOP, 'prematch', 'b')(state())).toBe(5);
  });

  test('are replaced by a set, but not by an empty one, and go one by one', () => {
    list(['a', 'b', 'a/x']);
    // Replaces only the children of the top, the parent its nodes name. `a` goes, yet the list
    // under `a` stays.
    list(['b', 'c']);
    list([]);
    removeItem('b', 'prematch');
    removeItem('unknown', 'prematch');
    expect([shown(TOP), shown('a')]).toEqual([['c'], ['a/x']]);
  });

  test('are narrowed by the filter of their own source, all but the top odds', () => {
    // Starts in two hours, in five, and unknown. Three hours let through the first alone, and one
    // hour none.
    const starts = [inHours(2), inHours(5), null];
    const sports = starts.map((nextEventStartTime, i) => node(`s${i}`, { nextEventStartTime }));
    addItems([...sports, ...STATIC_SPORT_HIERARCHY_PREMATCH_ITEMS], 'prematch');
    addItems(sports, 'live');

    changeFilters('3h', 'prematch');
    expect([shown(TOP), shown('static')]).toEqual([['s0'], ['TOP_ODDS']]);
    expect(shown(TOP, 'live')).toHaveLength(3);

    changeFilters('1h', 'prematch');
    const status = isPathsEmptySelector(TOP, 'prematch')(state());
    // Empty but not loading: the answer has come, and only the filter hides its nodes.
    expect(status).toEqual({ isLoading: false, isEmpty: true });
    changeFilters('allTime', 'prematch');
    expect(shown(TOP)).toHaveLength(3);
  });

  test('outlast their next start: more may follow before the server says when', () => {
    const groupedEsports = { id: 'group', name: 'E-sport', icon: 'pad', paths: ['e'] };
    useFeaturesStore.setState({ features: { groupedEsports } });
    addItems([node('e', { nextEventStartTime: inHours(-1) }), node('s')], 'prematch');
    const underFilters = (['6h', 'today', 'tomorrow'] as const).map((filter) => {
      changeFilters(filter, 'prematch');
      return shown(TOP);
    });
    // `e` started an hour ago and still passes the filters that include the present, so its group
    // is shown. `s` has no start and passes none of the three.
    expect(underFilters).toEqual([['esport'], ['esport'], []]);
  });

  test('of a virtual sport are its competitions, whatever their path says', () => {
    // The path suggests a category between, but the parent is set to the sport itself.
    const league = node('v/liga/vflm', { parentPath: 'v' });
    addItems([node('u'), node('v'), league], 'virtual');
    expect(shown('v', 'virtual')).toEqual(['v/liga/vflm']);
    const leadsTo = ['v', 'gone'].map((path) =>
      sportHierarchyDefaultPathSelector(TOP, 'virtual', path)(state()),
    );
    // The address for `v` leaves out the category of its first competition. `gone` is not shown,
    // so the first sport is taken, and `u` has no children to lead further.
    expect(leadsTo).toEqual(['v/vflm', 'u']);

    removeItem('v/liga/vflm', 'virtual');
    expect(shown('v', 'virtual')).toEqual([]);
  });
});

describe('stars', () => {
  test('mark the way from the top in the shown order, and the way goes with its last star', () => {
    list(['s', 's/c', 's/c/y', 's/c/x']);
    // The repeated star adds nothing, and `y` ends up before `x` because the list shows it first.
    star('s/c/x', 's/c/y', 's/c/x');
    expect(stars()).toEqual({ [TOP]: ['s'], s: ['s/c'], 's/c': ['s/c/y', 's/c/x'] });

    // A category is not a star itself but part of the way to one, so this removes nothing.
    removeFavourites('s/c', 'prematch');
    removeFavourites('s/c/y', 'prematch');
    expect(stars()).toEqual({ [TOP]: ['s'], s: ['s/c'], 's/c': ['s/c/x'] });
    removeFavourites('s/c/x', 'prematch');
    expect(stars()).toEqual({});
  });

  test('stay when another is added while the filter hides them or their list was never loaded', () => {
    addItems(
      [node('s/c/late'), node('s/c/soon', { nextEventStartTime: inHours(0.5) })],
      'prematch',
    );
    star('t/d/z', 's/c/late');
    changeFilters('1h', 'prematch');
    star('s/c/soon');
    // At the top the order is that of starring, as no list of sports has come. Under `s/c` the
    // shown star goes first, and the hidden one is kept behind it.
    expect(stars()).toMatchObject({ [TOP]: ['t', 's'], 's/c': ['s/c/soon', 's/c/late'] });
  });

  // Each row gives a way for a node to leave and the level where its star must vanish.
  test.each([
    ['a set without the competition', () => list(['s/c/other']), 's/c'],
    ['a set without the category', () => list(['s/other']), 's'],
    ['a set without the sport', () => list(['s2']), TOP],
    ['the removal of the competition', () => removeItem('s/c/x', 'prematch'), 's/c'],
    ['the removal of the sport', () => removeItem('s', 'prematch'), TOP],
  ])('are hidden after %s, and return with their node', (_, leave, level) => {
    const isSeen = () =>
      sportHierarchyToggledPathsSelector(level, 'prematch', true)(state()).length > 0;
    list(['s', 's/c', 's/c/x']);
    star('s/c/x');
    const all = stars();
    leave();
    // The saved stars are untouched: the selector hides them on reading, which is why they return
    // with the node.
    expect([isSeen(), stars()]).toEqual([false, all]);
    list(['s', 's/c', 's/c/x']);
    expect(isSeen()).toBe(true);
  });

  test('of competitions that have gone for good lead nowhere, while those that rest do', () => {
    const names = new Map([['s/c/resting', { name: 'Resting', icon: '' }]]);
    const listed = (level: string) =>
      sportHierarchyToggledPathsSelector(level, 'prematch', true, names)(state());
    const hasStars = () => sportHierarchyHasStarsSelector(TOP, 'prematch', names)(state());
    list(['s', 's/c', 's/d', 's/d/new']);
    star('s/c/gone');
    // `s/c/gone` is neither in the tree nor among the names, so the category and the sport above
    // it lead nowhere either.
    expect([listed(TOP), listed('s'), hasStars()]).toEqual([[], [], false]);
    star('s/d/new', 's/c/resting');
    // `s/d/new` counts because the tree has it, though the names do not; `s/c/resting` counts
    // because of its name alone.
    expect([listed(TOP), listed('s'), hasStars()]).toEqual([['s'], ['s/c', 's/d'], true]);
  });

  test('are all that is saved, and the feed does not write them again', () => {
    star('s/c/x');
    expect(JSON.parse(storage.getItem('tx_sport-hierarchy')!)).toEqual({
      version: 1,
      state: { prematchFavourites: stars(), liveFavourites: {}, virtualFavourites: {} },
    });

    // With the entry deleted, any write by the feed would bring it back and be noticed.
    storage.removeItem('tx_sport-hierarchy');
    list(['s', 't', 's/c', 's/c/x']);
    removeItem('t', 'prematch');
    expect(storage.getItem('tx_sport-hierarchy')).toBeFalsy();
  });
});

test('prematch e-sports stand under one node; live ones stay as they come', () => {
  const groupedEsports = { id: 'group', name: 'E-sport', icon: 'pad', paths: ['e', 'f'] };
  useFeaturesStore.setState({ features: { groupedEsports } });
  const soon = inHours(1);
  const sports = [
    node('e', { order: 2, nextEventStartTime: inHours(3) }),
    node('f', { order: 4, nextEventStartTime: soon }),
    node('s', { order: 3 }),
  ];
  addItems(sports, 'prematch');
  addItems(sports, 'live');
  // Sent in the server's form: `e/e/x` is kept in the tree as `esport/e/x`. The removal below uses
  // the server's form too.
  list(['e/e/x', 'e/e/y']);
  addItem(node('e/e/z'), 'prematch');
  removeItem('e/e/x', 'prematch');

  // The group stands before `s` with its 3, although `f` has 4. Live keeps the plain order 2, 3,
  // 4.
  expect([shown(TOP), shown('esport'), shown('esport/e'), shown(TOP, 'live')]).toEqual([
    ['esport', 's'],
    ['esport/e', 'esport/f'],
    ['esport/e/y', 'esport/e/z'],
    ['e', 's', 'f'],
  ]);
  expect(sportHierarchyNodeSelector(TOP, 'prematch', 'esport')(state())).toMatchObject({
    name: 'E-sport',
    nextEventStartTime: soon,
  });
  expect(['esport', 'esport/e', 'esport/e/y', 's/c'].map(sportHierarchyServerPath)).toEqual([
    '',
    'e/e',
    'e/e/y',
    's/c',
  ]);
});

describe('a merged live tab', () => {
  const BOTH = ['esoccer', 'esoccer_2'];

  // Each row says what happens between the two removals, and which tabs are left after the second.
  test.each([
    ['goes with its partner', () => {}, []],
    ['stays once it is activated again', () => addItem(node('esoccer'), 'live'), ['esoccer']],
    ['stays once a set lists it again', () => list(BOTH, 'live'), ['esoccer']],
    ['is not kept by the prematch tree', () => addItem(node('esoccer'), 'prematch'), []],
  ])('that has lost its own events %s', (_, meanwhile, left) => {
    list(BOTH, 'live');
    removeItem('esoccer', 'live');
    // The tab outlives its own removal while its partner is there.
    expect(shown(TOP, 'live')).toEqual(BOTH);
    meanwhile();
    removeItem('esoccer_2', 'live');
    expect(shown(TOP, 'live')).toEqual(left);
  });

  test('hides its partner', () => {
    const tabs = [...BOTH, 'ebasketball_2'].map((path) => ({ path }));
    // `ebasketball_2` stays, since the tab that would stand for it is not in the list.
    expect(filterMergedPaths(tabs)).toEqual([{ path: 'esoccer' }, { path: 'ebasketball_2' }]);
  });
});
