/*
 * Tests the tabs store without rendering: how sports become tabs, which tab is active after each
 * update, and what the address link does.
 */
import { liveEventTabsSubscribedPathsSelector } from './selectors';
import { buildTabs, createTabsStore } from './tabsStore';

/**
 * Splitting an empty string gives one empty path, which is dropped here, so '' stands for no
 * sports.
 */
const tabsOf = (paths: string, hasFavourites = true) =>
  buildTabs(
    paths.split(' ').flatMap((path) => (path ? { path, name: path } : [])),
    hasFavourites,
  );

// In the first row ebasketball_2 has no tab of its own but is asked for with ebasketball, the main
// one first. In the second its main sport is absent, so esoccer_2 keeps a tab and is asked for
// alone.
test.each([
  ['ebasketball_2 ebasketball tenis', 'fav,ebasketball,tenis', ['ebasketball', 'ebasketball_2']],
  ['esoccer_2', 'fav,esoccer_2', ['esoccer_2']],
  ['', '', []],
])(
  'the sports "%s" give the tabs "%s", and the first sport is asked for',
  (sports, tabs, asked) => {
    const state = createTabsStore(tabsOf(sports)).getState();
    expect(state.tabs.map(({ path }) => path).join()).toBe(tabs);
    expect([...(liveEventTabsSubscribedPathsSelector(state) ?? [])]).toEqual(asked);
  },
);

test('the active tab stays while it exists; else the first sport takes over', () => {
  const { getState } = createTabsStore(tabsOf('soccer tenis'));
  const activeAfter = (paths: string, hasFavourites?: boolean) => {
    getState().updateTabs(tabsOf(paths, hasFavourites));
    return getState().activeTab?.path;
  };

  expect(activeAfter('darts soccer')).toBe('soccer');
  // With soccer gone the first sport takes over, and the favourites tab in front of it is passed
  // over.
  expect(activeAfter('darts tenis')).toBe('darts');
  getState().changeTab('fav');
  expect(activeAfter('tenis')).toBe('fav');
  expect(activeAfter('tenis', false)).toBe('tenis');
  expect(activeAfter('')).toBeUndefined();
});

test('a sport that ends while the indicator slides to it leaves the list on the old tab', () => {
  const { getState } = createTabsStore(tabsOf('soccer tenis'));
  // The calls follow the strip's order: press, update during the slide, arrival. Although
  // changeTab no longer finds the tab, it must still end the change.
  getState().prepareForNewTab('tenis');
  getState().updateTabs(tabsOf('soccer'));
  getState().changeTab('tenis');
  expect(getState()).toMatchObject({ activeTab: { path: 'soccer' }, isChangingTab: false });
});

test('an address that names a partner opens its main tab, and hears of each change', () => {
  const onTabChange = jest.fn();
  const link = { initialActiveTabNodeId: 'esoccer_2', onTabChange };
  const { getState } = createTabsStore(tabsOf('tenis esoccer esoccer_2'), link);
  expect(getState().activeTab?.path).toBe('esoccer');
  getState().changeTab('tenis');
  // A single call is expected: opening the linked tab is not reported, only the change after it.
  expect(onTabChange.mock.calls).toEqual([[{ path: 'tenis', name: 'tenis' }]]);
});
