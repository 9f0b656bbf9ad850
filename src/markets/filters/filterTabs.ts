import { type MarketFilterTab, TabType } from '@/offer/configuration';
import type { MarketTypeID } from '@/vocabulary';

/** Narrows nothing. Its title is a text of our own. */
export const ALL_MARKETS_TAB: MarketFilterTab = { id: 'all-data', type: TabType.Sport, name: '' };

/** "All", then the sport's tabs that have something to show. */
export function filterTabsOf(
  sportTabs: readonly MarketFilterTab[],
  presentTypeIds: readonly MarketTypeID[],
): MarketFilterTab[] {
  const hasMarkets = (tab: MarketFilterTab) =>
    tab.marketTypes?.some((id) => presentTypeIds.includes(id));
  return [ALL_MARKETS_TAB, ...sportTabs.filter(hasMarkets)];
}
