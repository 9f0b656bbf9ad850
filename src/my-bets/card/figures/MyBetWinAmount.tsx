import { Text, View } from 'react-native';
import { useRazoruzuTranslation } from '@/app/i18n';
import { createThemedStyles } from '@/ui/theme';
import { getWinAmount } from '../../model/figures';
import { useBet, useMyBetItemProps } from '../../model/MyBetItemProps';
import { isSystemBet } from '../../model/status';
import { useCardText } from '../useCardText';
import { MyBetAmount } from './MyBetAmount';
import { MyBetItemBadges } from './MyBetItemBadges';
import { getBonusBreakdown, getMinWinAmount, getWinLabel, hasBonus } from './rules';

/** One block, or for a system the minimum and then the maximum. `isCentered` is for the first. */
export function MyBetWinAmount({ isCentered = false }: { isCentered?: boolean }) {
  const label = useBet(getWinLabel);
  const isSystem = useBet(isSystemBet);
  const minAmount = useBet(getMinWinAmount);
  const amount = useBet(getWinAmount);
  if (!label) return null;

  return (
    <>
      {isSystem && (
        <WinBlock
          name="myBetMinWinAmount"
          label="sb_myBets:minPotReturn"
          amount={minAmount}
          isCentered={isCentered}
        />
      )}
      <WinBlock
        name="myBetWinAmount"
        label={label}
        amount={amount}
        isCentered={isCentered && !isSystem}
      />
    </>
  );
}

interface WinBlockProps {
  name: string;
  label: string;
  amount: number | null;
  isCentered: boolean;
}

function WinBlock({ name, label, amount, isCentered }: WinBlockProps) {
  const { t } = useRazoruzuTranslation();
  const styles = useStyles();
  const text = useCardText();
  const { myBetId, variant } = useMyBetItemProps();
  const showsBonus = useBet(hasBonus) && variant === 'details';

  return (
    <View style={isCentered ? styles.centered : styles.atEnd} testID={`${name}-${myBetId}`}>
      <Text style={text.muted}>{t(label)}</Text>
      {showsBonus && <MyBetBonus />}
      <MyBetAmount
        value={amount}
        look={showsBonus ? 'large' : 'strong'}
        testID={`${name}-Amount`}
      />
    </View>
  );
}

/** Reads like a sum: the win without the bonus, the bonus, a line. The total follows under it. */
function MyBetBonus() {
  const styles = useStyles();
  const text = useCardText();
  const { withoutBonus, bonus } = useBet(getBonusBreakdown);

  return (
    <View style={[styles.atEnd, styles.sum]}>
      <MyBetAmount value={withoutBonus} look="plain" />
      <View style={styles.bonus}>
        <MyBetItemBadges />
        {bonus !== null && <Text style={text.plain}>{' +'}</Text>}
        <MyBetAmount value={bonus} look="plain" />
      </View>
    </View>
  );
}

const useStyles = createThemedStyles(({ colors, spacing }) => ({
  // Blocks of one line share its free room by their margins, which also keep a block at the end
  // where large text leaves it a line of its own.
  centered: { alignItems: 'center', marginLeft: 'auto', gap: spacing.xxs },
  atEnd: { alignItems: 'flex-end', marginLeft: 'auto', gap: spacing.xxs },
  sum: { paddingBottom: spacing.xxs, borderBottomWidth: 1, borderBottomColor: colors.dark200 },
  bonus: { flexDirection: 'row', alignItems: 'center' },
}));
