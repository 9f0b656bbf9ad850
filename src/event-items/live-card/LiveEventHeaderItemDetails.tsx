/*
 * Sets the names and the score side by side at the bottom of the height that the card has left,
 * and gives the score the card's full width to reckon with.
 */
import { StyleSheet, View } from 'react-native';
import { EventItemNameOrCompetitors } from '../competitors/EventItemNameOrCompetitors';
import { LiveEventScore } from '../score/LiveEventScore';
import { CARD_WIDTH } from './LiveEventHeaderItemAction';

/** Names and score. */
export function LiveEventHeaderItemDetails() {
  return (
    <View style={styles.line}>
      <EventItemNameOrCompetitors />
      <LiveEventScore lineWidth={CARD_WIDTH} />
    </View>
  );
}

const styles = StyleSheet.create({
  line: { flex: 1, flexDirection: 'row', alignItems: 'flex-end', gap: 8 },
});
