import { StyleSheet, View } from 'react-native';
import type { EventID, SelectionID } from '@/vocabulary';
import { EventItemListItem } from './EventItemListItem';

interface Props {
  eventIds?: readonly EventID[];
  /** In place of events: a row for each runner of a race. */
  racingItems?: readonly { eventId: EventID; selectionId: SelectionID }[];
  competitionLink?: boolean;
}

/** A short list whose rows all render. A long one puts `EventItemListItem` in a virtual list. */
export function EventItemList({ eventIds = [], racingItems, competitionLink }: Props) {
  const rows = racingItems ?? eventIds.map((eventId) => ({ eventId, selectionId: undefined }));
  return (
    <View style={styles.list}>
      {rows.map(({ eventId, selectionId }) => (
        <EventItemListItem
          key={selectionId ? `${eventId}.${selectionId}` : eventId}
          eventId={eventId}
          racingSelectionId={selectionId}
          competitionLink={competitionLink}
        />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({ list: { gap: 4, paddingTop: 4 } });
