import { filterMergedPaths } from '@/hierarchy';
import { createStore } from '@/kit/state';
import { LIVE_TABS_MERGED_PATH_TO_KEY } from '@/vocabulary';

export interface LiveTab {
  /** A sport's name, or a translation key. */
  name: string;
  /** The sport's path in the live tree, and the tab's id. */
  path: string;
  /** The favourites have none. */
  sportId?: string | null;
  icon?: string | { active: string; inactive: string };
}

export interface LiveEventTabsState {
  tabs: LiveTab[];
  activeTab: LiveTab | undefined;
  /** From the press on another tab until the strip's indicator has arrived there. */
  isChangingTab: boolean;
  prepareForNewTab: (path: string) => void;
  changeTab: (path: string) => void;
  updateTabs: (tabs: LiveTab[]) => void;
}

/** For a screen whose address names the tab. */
export interface TabsAddressLink {
  initialActiveTabNodeId?: string;
  onTabChange?: (tab: LiveTab) => void;
}

export const liveFavTab: LiveTab = {
  name: 'sb_live:favourites',
  path: 'fav',
  icon: { active: 'FavouriteListActive', inactive: 'FavouriteList' },
};

/** A tab for each live sport, behind that of the favourites. None while nothing is live. */
export function buildTabs(sports: readonly LiveTab[], hasFavourites: boolean): LiveTab[] {
  const sportTabs = filterMergedPaths(sports);
  return hasFavourites && sportTabs.length > 0 ? [liveFavTab, ...sportTabs] : sportTabs;
}

export function createTabsStore(firstTabs: LiveTab[], link: TabsAddressLink = {}) {
  const { initialActiveTabNodeId: linked, onTabChange } = link;

  function defaultAmong(tabs: LiveTab[]) {
    const main = linked && LIVE_TABS_MERGED_PATH_TO_KEY.get(linked);
    return tabAt(tabs, main) ?? tabAt(tabs, linked) ?? tabs.find((tab) => tab !== liveFavTab);
  }

  return createStore<LiveEventTabsState>((set, get) => ({
    tabs: firstTabs,
    activeTab: defaultAmong(firstTabs.filter((tab) => tab !== liveFavTab)),
    isChangingTab: false,

    // The strip also calls this for the tab that is active already, when it is pressed again or was
    // chosen by this store.
    prepareForNewTab: (path) => set({ isChangingTab: path !== get().activeTab?.path }),

    changeTab(path) {
      const { tabs, activeTab } = get();
      const tab = tabAt(tabs, path);
      // A sport can lose its last match while the indicator slides to it.
      set({ activeTab: tab ?? activeTab, isChangingTab: false });
      if (tab) onTabChange?.(tab);
    },

    updateTabs(tabs) {
      const { activeTab } = get();
      set({ tabs, activeTab: tabAt(tabs, activeTab?.path) ? activeTab : defaultAmong(tabs) });
    },
  }));
}

const tabAt = (tabs: LiveTab[], path: string | undefined) => tabs.find((tab) => tab.path === path);
