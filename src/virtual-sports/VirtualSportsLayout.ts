import type { ReactNode } from 'react';
import { useFocusEffect } from '@/kit/focus';
import { useEventResultsStore } from '@/offer/results';

/** Around the tab's screens: live results are dropped whenever the tab is left. */
export function VirtualSportsLayout({ children }: { children: ReactNode }) {
  useFocusEffect(() => useEventResultsStore.getState().clearEventResults, []);
  return children;
}
