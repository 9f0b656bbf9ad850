/*
 * Shows the total odds of the bet under their caption. In the list a system bet leaves them out;
 * its details include them.
 */
import { StyleSheet, Text, View } from 'react-native';
import { formatOdds } from '@/app/format';
import { useRazoruzuTranslation } from '@/app/i18n';
import { getTotalOdds } from '../../model/figures';
import { useBet, useMyBetItemProps } from '../../model/MyBetItemProps';
import { isSystemBet } from '../../model/status';
import { useCardText } from '../useCardText';

export function MyBetTotalOdds() {
  const { t } = useRazoruzuTranslation();
  const text = useCardText();
  const { myBetId, variant } = useMyBetItemProps();
  const isSystem = useBet(isSystemBet);
  const odds = useBet(getTotalOdds);
  // Comes after the hooks, which React needs to run in the same order on each render.
  if (isSystem && variant === 'list') return null;

  // Odds of null leave the caption standing without a figure; 0 would still be printed.
  return (
    <View style={styles.column} testID={`myBetTotalOdds-${myBetId}`}>
      <Text style={text.muted}>{t('sb_myBets:odds')}</Text>
      {odds !== null && <Text style={text.strong}>{formatOdds(odds)}</Text>}
    </View>
  );
}

const styles = StyleSheet.create({ column: { gap: 2 } });
