/*
 * Shows which systems were played, with the bankers set apart in a yellow mark. The numbers come
 * ready from `getPlayedSystems`, which has already taken the bankers out of them.
 */
import { Text, View } from 'react-native';
import { useRazoruzuTranslation } from '@/app/i18n';
import { createThemedStyles } from '@/ui/theme';
import { useBet } from '../../model/MyBetItemProps';
import { useCardText } from '../useCardText';
import { getPlayedSystems } from './rules';

/** "2/3 of 4 + 1B". Nothing for a bet that is no system. */
export function MyBetPlayedSystems() {
  const { t } = useRazoruzuTranslation();
  const styles = useStyles();
  const text = useCardText();
  const systems = useBet(getPlayedSystems);
  if (!systems) return null;

  // With one banker, the types "3/5" and "4/5" give sizes "2/3", a count of 4 and 1 banker.
  // `count` is undefined if no type has the form "3/5", and then only the bankers are shown.
  const { sizes, count, bankers } = systems;
  // The keys are the placeholders of the translation and have to match it.
  const values = { combinedSystemTypeFirstParts: sizes, systemTypeSecondPart: count };
  return (
    <View style={styles.column} testID="myBetPlayedSystems">
      <Text style={text.muted}>{t('sb_myBets:systemsPlayed')}</Text>
      <View style={styles.row}>
        {count !== undefined && (
          <Text style={[text.strong, styles.value]}>
            {t('sb_myBets:systemsFrom', values) + (bankers > 0 ? ' + ' : '')}
          </Text>
        )}
        {bankers > 0 && (
          <View style={styles.bankers}>
            <Text style={text.onYellow}>{`${bankers}${t('sb_betSlip:banker')}`}</Text>
          </View>
        )}
      </View>
    </View>
  );
}

const useStyles = createThemedStyles(({ colors, spacing }) => ({
  column: { flexShrink: 1, gap: spacing.xxs },
  row: { flexDirection: 'row', alignItems: 'center' },
  value: { flexShrink: 1 },
  bankers: { paddingHorizontal: 3, borderRadius: 2, backgroundColor: colors.brandYellow },
}));
