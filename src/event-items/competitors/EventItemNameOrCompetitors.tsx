import { Text, View } from 'react-native';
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
import { ONE_LINE } from '../rowText';
import { EventBaseCompetitors } from './EventBaseCompetitors';
import { useNameStyles } from './useNameStyles';

/** Who the row is about: the competitors, an outright's name, a race or one of its runners. */
export function EventItemNameOrCompetitors() {
  const { eventId, isPopular, racingSelectionId } = useEvent();
  const styles = useNameStyles();
  const racingName = useEventDataStore((row) => racingNameOf(row, racingSelectionId));
  const { nameOrCompetitors, homeRedCardsCount, awayRedCardsCount } = useEventDataStoreWithEq(
    unifiedEventDataLiveDataSelector,
  );
  const shown = racingName ?? nameOrCompetitors ?? [];

  if (typeof shown === 'string') {
    return (
      <View style={styles.names}>
        <Text {...ONE_LINE} numberOfLines={2} style={isPopular ? styles.popularName : styles.name}>
          {shown}
        </Text>
      </View>
    );
  }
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
  return unifiedEventDataOddsButtonStateSelector(runnerId)(row).name ?? '';
}
