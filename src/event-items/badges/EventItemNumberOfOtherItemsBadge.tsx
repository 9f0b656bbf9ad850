/*
 * Feeds `EventBaseMarketsNumber` from two stores: the number comes from the row's data, the
 * highlight from the bet slip. Virtual races keep the number but never get the highlight. Whether
 * there is a number to show is left to the child.
 */
import { betSlipIsEventActiveSelector, useBetSlipStore } from '@/betslip/model';
import { useEvent } from '@/offer/event';
import { isRacingVirtualSport } from '@/vocabulary';
import {
  unifiedEventDataNumberOfOtherMarketsSelector,
  unifiedEventDataSportNodeIdSelector,
  useEventDataStore,
} from '../row-data';
import { EventBaseMarketsNumber } from './EventBaseMarketsNumber';

export function EventItemNumberOfOtherItemsBadge() {
  const { eventId } = useEvent();
  const badge = useEventDataStore(unifiedEventDataNumberOfOtherMarketsSelector);
  const isOnSlip = useBetSlipStore(betSlipIsEventActiveSelector(eventId));
  // One runner on the slip would light up the rows of all the others.
  const isRace = isRacingVirtualSport(useEventDataStore(unifiedEventDataSportNodeIdSelector));

  return <EventBaseMarketsNumber badge={badge} eventId={eventId} isActive={isOnSlip && !isRace} />;
}
