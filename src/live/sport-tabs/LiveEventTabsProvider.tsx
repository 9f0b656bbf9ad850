/*
 * Creates one tabs store for its subtree and feeds it from the live sports and the favourites
 * flag. Components below read it through the two exported hooks.
 */
import { type ReactNode, useState } from 'react';
import { FEATURES, isFeatureActiveSelector, useFeaturesStore } from '@/app/flags';
import {
  SPORT_HIERARCHY_SOURCE,
  sportHierarchyTabsSelector,
  useSportHierarchyStoreWithEq,
} from '@/hierarchy';
import { useFocusEffect } from '@/kit/focus';
import { createStoreContext } from '@/kit/state';
import { NODE_ID } from '@/vocabulary';
import {
  buildTabs,
  createTabsStore,
  type LiveEventTabsState,
  type TabsAddressLink,
} from './tabsStore';

const {
  Context: LiveEventTabsContext,
  useStoreHook: useLiveEventTabsStore,
  useStoreWithEqHook: useLiveEventTabsStoreWithEq,
} = createStoreContext<LiveEventTabsState>('LiveEventTabsProvider');

export { useLiveEventTabsStore, useLiveEventTabsStoreWithEq };

/**
 * Built once, outside the component, so that every render reads with the same selector.
 */
const liveSportsSelector = sportHierarchyTabsSelector(
  NODE_ID.ALL_SPORTS,
  SPORT_HIERARCHY_SOURCE.LIVE,
);

/** The tabs follow the live tree only while their screen is in front. */
export function LiveEventTabsProvider({
  children,
  ...link
}: TabsAddressLink & { children: ReactNode }) {
  const sports = useSportHierarchyStoreWithEq(liveSportsSelector);
  const hasFavourites = useFeaturesStore(
    isFeatureActiveSelector(FEATURES.FAVOURITE_LIVE_LIST_ENABLED),
  );
  // The initializer runs once, so a link that changes later has no effect: the first address and
  // the first onTabChange stay in use.
  const [store] = useState(() => createTabsStore(buildTabs(sports, hasFavourites), link));

  // The store is updated and not replaced, so the active tab survives as long as the new tabs
  // contain it.
  useFocusEffect(() => {
    store.getState().updateTabs(buildTabs(sports, hasFavourites));
  }, [store, sports, hasFavourites]);

  return <LiveEventTabsContext value={store}>{children}</LiveEventTabsContext>;
}
