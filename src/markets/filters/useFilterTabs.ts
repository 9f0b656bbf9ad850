import { useMarketFilters } from '@/offer/configuration';
import { useStateOverKickOff } from '../list/kickOffMemory';
import { useRenderedTypeIds } from '../rows/useMarketRows';
import { ALL_MARKETS_TAB, filterTabsOf } from './filterTabs';

/** The filter tabs of the nearest `EventProvider`'s event, and the chosen one. */
export function useFilterTabs(sportId: string) {
  const [chosenId, chooseTab] = useStateOverKickOff('tab', ALL_MARKETS_TAB.id);
  const typeIds = useRenderedTypeIds();
  const tabs = filterTabsOf(useMarketFilters().getSportById(sportId), typeIds);
  const chosen = tabs.find(({ id }) => id === chosenId);
  // Shows all markets for good once the chosen tab has lost its own: if they come back, the list
  // must not change under a finger. While there are no markets at all, as after a lost connection,
  // the choice is kept.
  if (!chosen && typeIds.length > 0) chooseTab(ALL_MARKETS_TAB.id);
  return { tabs, activeTab: chosen ?? ALL_MARKETS_TAB, chooseTab };
}
