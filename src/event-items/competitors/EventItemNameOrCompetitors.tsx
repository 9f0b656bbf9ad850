/*
 * Decides what a row is titled with and hands it to one of two views: a string goes to
 * `EventBaseName`, a list of competitors to `EventBaseCompetitors` with the red card counts. The
 * ids come from the event context and the rest from the row's store.
 */
import { useEvent } from '@/offer/event';
import { type SelectionID, isRacingVirtualSport } from '@/vocabulary';
import {
  type EventDataState,
  unifiedEventDataLiveDataSelector,
  unifiedEventDataNameSelector,
  unifiedEventDataOddsButtonStateSelector,
  unifiedEventDataSportNodeIdSelector,
  useEventDataStore,
  useEventDataStoreWithEq,
} from '../row-data';
import { EventBaseCompetitors } from './EventBaseCompetitors';
import { EventBaseName } from './EventBaseName';

/** Who the row is about: the competitors, an outright's name, a race or one of its runners. */
export function EventItemNameOrCompetitors() {
  const { eventId, isPopular, racingSelectionId } = useEvent();
  const racingName = useEventDataStore((row) => racingNameOf(row, racingSelectionId));
  const { nameOrCompetitors, homeRedCardsCount, awayRedCardsCount } = useEventDataStoreWithEq(
    unifiedEventDataLiveDataSelector,
  );
  // A race's name wins over the event's own data. With neither, the empty list renders no lines.
  const shown = racingName ?? nameOrCompetitors ?? [];

  if (typeof shown === 'string') return <EventBaseName name={shown} isPopular={isPopular} />;
  return (
    <EventBaseCompetitors
      competitors={shown}
      homeRedCardsCount={homeRedCardsCount}
      awayRedCardsCount={awayRedCardsCount}
      isPopular={isPopular}
      testIDFactory={(_, index) => `competitor.${eventId}.${index}`}
    />
  );
}

function racingNameOf(row: EventDataState, runnerId: SelectionID | undefined) {
  if (!isRacingVirtualSport(unifiedEventDataSportNodeIdSelector(row))) return undefined;
  if (!runnerId) return unifiedEventDataNameSelector(row);
  // The fallback keeps the result a string. Undefined would mean "not a race" to the caller, which
  // would then show the event's own name or competitors on a runner's row.
  return unifiedEventDataOddsButtonStateSelector(runnerId)(row).name ?? '';
}
