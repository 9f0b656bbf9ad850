import { StyleSheet, View } from 'react-native';
import { EventItemNameOrCompetitors } from '../competitors/EventItemNameOrCompetitors';
import { eventDataHideDetailsSelector, useEventDataStore } from '../row-data';
import { LiveEventScore } from '../score/LiveEventScore';

/** Names and score; nothing for a sport that has no score, such as golf. */
export function LiveEventHeaderItemDetails() {
  const isHidden = useEventDataStore(eventDataHideDetailsSelector);
  if (isHidden) return null;
  return (
    <View style={styles.line}>
      <EventItemNameOrCompetitors />
      <LiveEventScore />
    </View>
  );
}

const styles = StyleSheet.create({
  line: { flex: 1, flexDirection: 'row', alignItems: 'flex-end', gap: 8 },
});
