/*
 * Draws one plain leg: market and selection inside the shared event frame, with its own odds and
 * status in the column at the right end. The leg arrives fully described from `getCardLegs`, so
 * nothing is looked up here but the bet's id for the test id.
 */
import { StyleSheet, Text, View } from 'react-native';
import { formatOdds } from '@/app/format';
import { useMyBetItemProps } from '../../model/MyBetItemProps';
import { MyBetStatusIcon } from '../summary/MyBetStatusIcon';
import { useCardText } from '../useCardText';
import { MyBetSelectionItemCardFrame } from './MyBetSelectionItemCardFrame';
import type { PlainLeg } from './rules';

export function MyBetBaseSelectionItem(leg: PlainLeg) {
  const text = useCardText();
  const { myBetId } = useMyBetItemProps();
  // Built from the event alone, so legs on one event share these inner test ids; the frame's test
  // id adds the bet and the selection.
  const id = `myBetItem-${leg.eventId}`;

  // Odds of null or 0 drop the whole right column, the status icon included.
  return (
    <MyBetSelectionItemCardFrame
      eventId={leg.eventId}
      eventName={leg.eventName}
      isBanker={leg.isBanker}
      testID={`myBetBaseSelectionItem-${myBetId}-${leg.selectionRefId}`}
      footerContent={
        leg.odds ? (
          <View style={styles.odds}>
            <Text style={text.strong}>{formatOdds(leg.odds)}</Text>
            <MyBetStatusIcon status={leg.status} />
          </View>
        ) : null
      }
    >
      <View style={styles.pick} testID={`${id}-mainContainer`}>
        <Text style={[text.muted, styles.name]} testID={`${id}-marketName`}>
          {`${leg.marketName}:`}
        </Text>
        <Text style={[text.strong, styles.name]} testID={`${id}-selectionName`}>
          {leg.selectionName}
        </Text>
      </View>
    </MyBetSelectionItemCardFrame>
  );
}

/**
 * Market and selection sit side by side and wrap; `flexShrink` lets a long name break inside the
 * card instead of running out of it.
 */
const styles = StyleSheet.create({
  odds: { alignItems: 'flex-end', justifyContent: 'space-between' },
  pick: { flexDirection: 'row', flexWrap: 'wrap', columnGap: 4 },
  name: { flexShrink: 1 },
});
