/*
 * Chooses which badges and status icon accompany the summary, depending on where the card is
 * drawn.
 */
import { StyleSheet, View } from 'react-native';
import { useBet, useMyBetItemProps } from '../../model/MyBetItemProps';
import { getEffectiveStatus } from '../../model/status';
import { MyBetItemBadges } from '../figures/MyBetItemBadges';
import { hasBonus } from '../figures/rules';
import { MyBetStatusIcon } from './MyBetStatusIcon';

/** In the details a bonus brings its badges along into the breakdown of the win. */
export function MyBetItemSummaryBadges() {
  const isInList = useMyBetItemProps().variant === 'list';
  const withBonus = useBet(hasBonus);
  const status = useBet(getEffectiveStatus);

  // The list shows badges and icon. The details show no icon, and show badges only for a bet
  // without a bonus, so with one this row is empty.
  return (
    <View style={styles.row}>
      {(isInList || !withBonus) && <MyBetItemBadges />}
      {isInList && <MyBetStatusIcon status={status} />}
    </View>
  );
}

const styles = StyleSheet.create({ row: { flexDirection: 'row', alignItems: 'center', gap: 4 } });
