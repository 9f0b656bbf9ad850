import { useLanguage } from '@/app/i18n';
import { useSetBetSlipParams } from '@/betslip/model';
import { useEventsDetails } from '@/offer/legacy-socket';
import { useAppSelector } from '@/offer/store';
import { useRefreshControl } from '@/ui/scroll';
import { getEventMarketsMainInformationSelector } from '../lines/eventSelectors';
import { decodeEventId, useBackNavigation, useIsScreenModal } from './navigation';

/**
 * The frame of an event's screen: it keeps the event live, and gives the way back and the pull.
 * Put `uniqueKey` on the content only: the event leaves the store with the last screen that asks.
 */
export function useEventScreen(eventIdParameter: string | undefined) {
  const eventId = decodeEventId(eventIdParameter);
  const language = useLanguage();
  const goBack = useBackNavigation();
  const isModal = useIsScreenModal();
  const { uniqueKey, RefreshControl } = useRefreshControl();

  useEventsDetails(eventId);
  useSetBetSlipParams(eventId);
  const main = useAppSelector((state) =>
    getEventMarketsMainInformationSelector(state, eventId, language),
  );

  return { eventId, main, goBack, isModal, uniqueKey, RefreshControl };
}
