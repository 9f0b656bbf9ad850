import { useEvent } from '@/offer/event';
import { isRacingVirtualSport } from '@/vocabulary';
import {
  unifiedEventDataSortedSelectionsIdsSelector,
  unifiedEventDataSportNodeIdSelector,
  useEventDataStoreWithEq,
} from '../row-data';
import { EventItemOddsButton } from './EventItemOddsButton';

/** A button for each selection of the row's market; in a race, for the row's runner alone. */
export function EventItemSelections() {
  const { racingSelectionId } = useEvent();
  const ids = useEventDataStoreWithEq((row) => {
    const isRace = isRacingVirtualSport(unifiedEventDataSportNodeIdSelector(row));
    if (!isRace) return unifiedEventDataSortedSelectionsIdsSelector(row);
    return racingSelectionId ? [racingSelectionId] : [];
  });

  return ids.map((id) => <EventItemOddsButton key={id} selectionId={id} />);
}
