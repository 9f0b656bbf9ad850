/*
 * Lists the legs of the current bet, plain ones above builders, in the order `getCardLegs` gives
 * them.
 */
import { StyleSheet, View } from 'react-native';
import { useLanguage } from '@/app/i18n';
import { useBet, useMyBetItemProps } from '../../model/MyBetItemProps';
import { MyBetBaseSelectionItem } from './MyBetBaseSelectionItem';
import { MyBetBuilderSelectionItem } from './MyBetBuilderSelectionItem';
import { getCardLegs } from './rules';

export function MyBetSelectionItemsList() {
  const language = useLanguage();
  const { myBetId } = useMyBetItemProps();
  // Needs the events besides the slip, because the order follows their start times, and the
  // language for the names. Depending on the bet's form, either list may be empty.
  const { plain, builders } = useBet((slip, events) => getCardLegs(slip, events, language));

  return (
    <View style={styles.list} testID={`myBetSelectionItemsList-${myBetId}`}>
      {plain.map((leg) => (
        <MyBetBaseSelectionItem key={leg.selectionRefId} {...leg} />
      ))}
      {builders.map((builder) => (
        <MyBetBuilderSelectionItem key={builder.eventId} {...builder} />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({ list: { gap: 4 } });
