import { useEvent } from '@/offer/event';
import { useAppSelector } from '@/offer/store';
import { marketsByMarketGroupSelector } from '../lines/selectors';
import type { GroupedMarketTab } from './groupTabs';

/** The tabs whose type has a visible market, whether or not the bet builder offers it. */
export function useAvailableTabs(tabs: readonly GroupedMarketTab[]) {
  const { eventId } = useEvent();
  return useAppSelector((state) =>
    tabs.filter((tab) => marketsByMarketGroupSelector(state, eventId, tab.marketTypeId).length > 0),
  );
}
