import { useState } from 'react';
import { isBetBuilderActiveSelector, useBetBuilderStore } from '@/betslip/model';
import { EVENT_DETAILS_TAB_TYPE as TAB, type EventID } from '@/vocabulary';

/** The bet-builder tab is the event's bet-builder mode, which a card may have switched on before. */
export function useEventDetailsTab(eventId: EventID) {
  const isBetBuilder = useBetBuilderStore(isBetBuilderActiveSelector(eventId));
  const [otherTab, setOtherTab] = useState<string>(TAB.OFFER);
  // When the mode ends from outside, the markets are shown.
  if (isBetBuilder && otherTab !== TAB.OFFER) setOtherTab(TAB.OFFER);

  function handleTabChange(tabId: string) {
    useBetBuilderStore.getState().setIsActive(eventId, tabId === TAB.BETBUILDER);
    if (tabId !== TAB.BETBUILDER) setOtherTab(tabId);
  }

  return { activeTab: isBetBuilder ? TAB.BETBUILDER : otherTab, handleTabChange };
}
