/*
 * Shows the tax-free and booster badges of the bet in context, with a plus between them when it
 * has both. One selector answers both questions.
 */
import { StyleSheet, Text, View } from 'react-native';
import { TaxFree, VedIdazeriZova } from '@/ui/icons';
import { useBet } from '../../model/MyBetItemProps';
import { useCardText } from '../useCardText';
import { getBoosters } from './rules';

export function MyBetItemBadges() {
  const text = useCardText();
  const { isTaxFree, isBoosted } = useBet(getBoosters);
  // Without a badge there is no row at all, so the parent gets no empty box to lay out.
  if (!isTaxFree && !isBoosted) return null;

  return (
    <View style={styles.row}>
      {isTaxFree && <TaxFree width={34} height={21} testID="my-bet-item-tax-free-badge" />}
      {isTaxFree && isBoosted && <Text style={text.strong}>+</Text>}
      {isBoosted && <VedIdazeriZova width={65} height={21} testID="my-bet-item-booster-badge" />}
    </View>
  );
}

/**
 * Needs nothing from the theme, so a plain style sheet will do.
 */
const styles = StyleSheet.create({ row: { flexDirection: 'row', alignItems: 'center', gap: 2 } });
