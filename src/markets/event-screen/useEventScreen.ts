import { useSetBetSlipParams } from '@/betslip/model';
import { useEventsDetails } from '@/offer/legacy-socket';
import { useRefreshControl } from '@/ui/scroll';
import { decodeEventId, useBackNavigation, useIsScreenModal } from './navigation';
import { useEventStatus } from './useEventStatus';

/**
 * The frame of an event's screen: it keeps the event live, and gives the way back and the pull.
 * Put `uniqueKey` on the content only: the event leaves the store with the last screen that asks.
 */
export function useEventScreen(eventIdParameter: string | undefined) {
  const eventId = decodeEventId(eventIdParameter);
  const goBack = useBackNavigation();
  const isModal = useIsScreenModal();
  const { uniqueKey, RefreshControl } = useRefreshControl();

  useEventsDetails(eventId);
  useSetBetSlipParams(eventId);
  return { eventId, ...useEventStatus(eventId), goBack, isModal, uniqueKey, RefreshControl };
}
