import type { ReactNode } from 'react';
import { SPORT_HIERARCHY_SOURCE, SportHierarchySubscriptionProvider } from '@/hierarchy';
import { useFocusEffect } from '@/kit/focus';
import { useEventResultsStore } from '@/offer/results';

/** Around the screens of the live tab: its focus is the tab's, whichever of them is in front. */
export function LiveLayout({ children }: { children: ReactNode }) {
  useFocusEffect(() => useEventResultsStore.getState().clearEventResults, []);
  return (
    <>
      <SportHierarchySubscriptionProvider source={SPORT_HIERARCHY_SOURCE.LIVE} />
      {children}
    </>
  );
}
