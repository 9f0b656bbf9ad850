/*
 * Arranges the figures of a bet in two layouts: one to stand above the legs, one to stand in for
 * them. The parts receive no slip; they read it from the item's context, so both layouts must be
 * rendered inside its provider. Odds and played systems appear in both, since each decides for
 * itself whether to show: in the list a system bet shows its systems and any other bet its odds,
 * while in the details a system bet shows both.
 */
import { View } from 'react-native';
import { Chevron } from '@/ui/chevron';
import { createThemedStyles } from '@/ui/theme';
import { useMyBetItemProps } from '../../model/MyBetItemProps';
import { useMyBetsProps } from '../../model/MyBetsProps';
import { MyBetItemStatusAndStake } from '../figures/MyBetStatus';
import { MyBetWinAmount } from '../figures/MyBetWinAmount';
import { MyBetItemSummaryBadges } from './MyBetItemSummaryBadges';
import { MyBetPlayedSystems } from './MyBetPlayedSystems';
import { MyBetTotalOdds } from './MyBetTotalOdds';

/** The whole bet, above its legs. */
export function MyBetItemSummary() {
  const styles = useStyles();
  return (
    <View style={styles.summary} testID="myBetItem-summary">
      <View style={styles.stakeColumn}>
        <MyBetItemStatusAndStake />
        <MyBetTotalOdds />
        <MyBetPlayedSystems />
      </View>
      <View style={styles.winColumn}>
        <MyBetItemSummaryBadges />
        <View style={styles.row}>
          <View style={styles.wins}>
            <MyBetWinAmount />
          </View>
          <MyBetItemShowDetails />
        </View>
      </View>
    </View>
  );
}

/** The whole bet, for a card that leaves its legs to the details. */
export function MyBetItemSummaryBox() {
  const styles = useStyles();
  const { themeColors } = useMyBetItemProps();
  // Status and badges stay outside the tinted box; the figures inside it wrap when they do not fit
  // in one row.
  return (
    <View style={styles.column} testID="myBetItem-summaryBox">
      <View style={styles.spread}>
        <MyBetItemStatusAndStake />
        <MyBetItemSummaryBadges />
      </View>
      <View style={[styles.row, styles.box, { backgroundColor: themeColors.dark400 }]}>
        <View style={[styles.spread, styles.figures]}>
          <MyBetPlayedSystems />
          <MyBetTotalOdds />
          <MyBetWinAmount isCentered />
        </View>
        <MyBetItemShowDetails />
      </View>
    </View>
  );
}

/** Only a hint: the whole card takes the press. */
function MyBetItemShowDetails() {
  // Both conditions are needed: the list must offer the details, and the card must not already be
  // inside them.
  const { variant } = useMyBetItemProps();
  const { showDetailsModal } = useMyBetsProps();
  return (
    showDetailsModal &&
    variant === 'list' && <Chevron direction="right" testID="chevronRightIcon" />
  );
}

/**
 * `stakeColumn` takes the width that `winColumn` leaves over. In the box, `figures` has `flex: 1`
 * and wraps within its own width, so the chevron keeps its place at the right however many figures
 * there are.
 */
const useStyles = createThemedStyles(({ radius, spacing }) => ({
  summary: { flexDirection: 'row', gap: spacing.xs },
  stakeColumn: { flex: 1, justifyContent: 'space-between', gap: spacing.xs },
  winColumn: { alignItems: 'flex-end', justifyContent: 'space-between', gap: spacing.xs },
  wins: { gap: spacing.xs },
  column: { gap: spacing.sm },
  row: { flexDirection: 'row', alignItems: 'center', gap: spacing.xs },
  spread: {
    flexDirection: 'row',
    alignItems: 'flex-start',
    justifyContent: 'space-between',
    gap: spacing.xs,
  },
  box: { padding: spacing.xs, paddingLeft: spacing.sm, borderRadius: radius.sm },
  figures: { flex: 1, flexWrap: 'wrap' },
}));
