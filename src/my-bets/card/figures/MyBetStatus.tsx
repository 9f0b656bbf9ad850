/*
 * Draws the left part of a summary: a line that says what kind of bet it is, and the stake below
 * it. Each value comes from the bet in context through a selector of its own, so the pieces take
 * no props. The status shows only in the colours of the chip; it is not written out here.
 */
import { Text, View } from 'react-native';
import { useRazoruzuTranslation } from '@/app/i18n';
import { BET_TYPES } from '@/betslip/model';
import { createThemedStyles } from '@/ui/theme';
import { getTotalStake } from '../../model/figures';
import { useBet, useMyBetItemProps } from '../../model/MyBetItemProps';
import { useCardText } from '../useCardText';
import { MyBetAmount } from './MyBetAmount';
import { getStatusColors, getWalletLabel } from './rules';

/**
 * An unknown stake is null and renders nothing, which leaves the status line alone.
 */
export function MyBetItemStatusAndStake() {
  const styles = useStyles();
  const stake = useBet(getTotalStake);
  return (
    <View style={styles.statusAndStake}>
      <MyBetStatus />
      <MyBetAmount value={stake} testID="myBetItem-price" />
    </View>
  );
}

/** "Bet", its type in the colours of its status, and the wallet unless it is real money. */
export function MyBetStatus() {
  const { t } = useRazoruzuTranslation();
  const styles = useStyles();
  const text = useCardText();
  const { isFantasy } = useMyBetItemProps();
  // A translation key or nothing, so it still has to go through t().
  const wallet = useBet(getWalletLabel);

  return (
    <View style={styles.line} testID="my-bet-type">
      <Text style={text.muted}>{t(isFantasy ? 'sb_myBets:betFantasy' : 'sb_myBets:bet')}</Text>
      <MyBetChip />
      {wallet && <Text style={[text.strong, styles.wallet]}>{t(wallet)}</Text>}
    </View>
  );
}

function MyBetChip() {
  const { t } = useRazoruzuTranslation();
  const styles = useStyles();
  // The first colour is for border and text, the second for the background.
  const { main, second } = useBet(getStatusColors);
  const betType = useBet(({ bet }) => bet.betType);
  const count = useBet(({ selections }) => selections.length);
  // A slip may lack its type. The check keeps the lookup in BET_TYPES from failing, and the name
  // is then left out.
  const name = betType && t(BET_TYPES[betType].name);

  // Three legs of an accumulator give "AKO (3)". A single leg makes the second part false, and
  // filter drops it, so no stray space or "(1)" remains. Without a type only the count is left.
  return (
    <View style={[styles.chip, { borderColor: main, backgroundColor: second }]}>
      <Text style={[styles.chipText, { color: main }]}>
        {[name, count > 1 && `(${count})`].filter(Boolean).join(' ')}
      </Text>
    </View>
  );
}

/**
 * The line may wrap, so a long wallet label moves below instead of being squeezed. The chip's line
 * height grows with letterScale to leave room for larger letters.
 */
const useStyles = createThemedStyles(({ colors, fonts, radius, spacing, letterScale }) => ({
  statusAndStake: { flexShrink: 1, gap: spacing.xxs },
  line: {
    flexShrink: 1,
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    columnGap: spacing.xs,
  },
  wallet: { color: colors.brandYellow },
  chip: { paddingHorizontal: spacing.xs, borderWidth: 1, borderRadius: radius.sm },
  chipText: { ...fonts.bodySmall, lineHeight: 16 * letterScale, fontWeight: '600' },
}));
