import { Text, View } from 'react-native';
import { TouchableView } from '@/kit/ui';
import { Chevron } from '@/ui/chevron';
import { SkeletonLoader } from '@/ui/skeleton';
import { createThemedStyles } from '@/ui/theme';
import { ODDS_WIDTH } from '../../odds/EventItemBetNowOrSelections';
import { rowText } from '../../rowText';
import { TotalMarketSwitcher, type TotalSteps } from './TotalMarketSwitcher';

interface Props {
  /** Without it the bar is empty. */
  marketName?: string;
  /** In the order of the rows' buttons. */
  selectionNames?: readonly string[];
  /** For a market with lines, whose two names then step through them. */
  totals?: TotalSteps;
  /** That of the rows' buttons together, so that each name stands over its own. */
  oddsWidth?: number;
  /** Without it there is nothing to pick, and the bar takes no press. */
  onOpenPicker?: () => void;
  /** Otherwise only the market's name opens the picker. */
  isWholeBarPressable?: boolean;
}

/** The bar above a list: the market that its rows show, and the titles of their buttons. */
export function EventBaseMarketsBar({
  marketName,
  selectionNames = [],
  totals,
  oddsWidth = ODDS_WIDTH,
  onOpenPicker,
  isWholeBarPressable,
}: Props) {
  const styles = useStyles();
  const labels = !totals && (
    <View testID="base-market-selection-names" style={[styles.labels, { width: oddsWidth }]}>
      {selectionNames.map((name, index) => (
        <Text key={index} numberOfLines={1} style={styles.label}>
          {name}
        </Text>
      ))}
    </View>
  );
  const Body = onOpenPicker ? TouchableView : View;

  // The steps stand beside the picker and not in it, so a press on a disabled one opens nothing.
  return (
    <View testID="active-market-header" style={[styles.bar, totals && styles.barWithTotals]}>
      {!!marketName && (
        <>
          <Body
            {...(onOpenPicker && { animateOpacity: false, onPress: onOpenPicker })}
            style={[styles.body, isWholeBarPressable ? styles.wholeBar : styles.titleOnly]}
          >
            <Text numberOfLines={1} style={styles.title}>
              {marketName}
            </Text>
            {onOpenPicker && <Chevron direction="down" size={12} />}
            {isWholeBarPressable && labels}
          </Body>
          {!isWholeBarPressable && labels}
          {totals && (
            <TotalMarketSwitcher {...totals} selectionNames={selectionNames} width={oddsWidth} />
          )}
        </>
      )}
    </View>
  );
}

export function EventBaseMarketsBarSkeleton({ hasTotals }: { hasTotals?: boolean }) {
  const styles = useStyles();
  return (
    <View style={[styles.bar, hasTotals && styles.barWithTotals]}>
      <SkeletonLoader height={15} minWidth={100} />
      <SkeletonLoader height={15} minWidth={ODDS_WIDTH} />
    </View>
  );
}

const useStyles = createThemedStyles((theme) => ({
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: theme.spacing.sm,
    height: 32 * theme.boxScale,
    paddingHorizontal: theme.spacing.sm,
    borderBottomWidth: 1,
    borderColor: theme.colors.divider1,
    backgroundColor: theme.colors.dark600,
  },
  barWithTotals: { height: 36 * theme.boxScale },
  wholeBar: { flexGrow: 1 },
  titleOnly: { maxWidth: '40%' },
  body: { flexShrink: 1, flexDirection: 'row', alignItems: 'center', alignSelf: 'stretch' },
  title: { ...rowText(theme, 'md', '500'), flexShrink: 1 },
  labels: { flexDirection: 'row', gap: 6, marginLeft: 'auto' },
  label: { ...rowText(theme, 'md'), flex: 1, textAlign: 'center', color: theme.colors.dark100 },
}));
