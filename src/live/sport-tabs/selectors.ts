import { SPORT_HIERARCHY_SOURCE, sportHierarchyIsPathsEmptySelector } from '@/hierarchy';
import { NODE_ID, resolveMergedSportIds } from '@/vocabulary';
import { liveFavTab, type LiveEventTabsState as State } from './tabsStore';

const SPORT_ICONS = { active: 'graphical/sport', inactive: 'system/sport' };

/** Of the live tree, from which the tabs are made. */
export const liveSportsStatusSelector = sportHierarchyIsPathsEmptySelector(
  NODE_ID.ALL_SPORTS,
  SPORT_HIERARCHY_SOURCE.LIVE,
);

export const liveEventTabsActivePathSelector = (state: State) => state.activeTab?.path;

/** @public */
export const liveEventTabsActiveSportIdSelector = (state: State) => state.activeTab?.sportId;

export const liveEventTabsIsFavouriteSelector = (state: State) => state.activeTab === liveFavTab;

export const liveEventTabsIsChangingSelector = (state: State) => state.isChangingTab;

// These build their result: read them with `useLiveEventTabsStoreWithEq`.

export const liveEventTabsSelector = (state: State) =>
  state.tabs.map(({ path, name }) => ({ id: path, title: name }));

export const liveEventIconsSelector = (state: State) =>
  Object.fromEntries(
    state.tabs.map((tab) => [
      tab.path,
      { path: tab.icon ?? 'all-sports', dir: tab === liveFavTab ? 'system/app' : SPORT_ICONS },
    ]),
  );

/** The active sport, followed by the one that shares its tab. */
export const liveEventTabsSubscribedPathsSelector = ({ activeTab }: State) =>
  activeTab && new Set(resolveMergedSportIds(activeTab.path));
