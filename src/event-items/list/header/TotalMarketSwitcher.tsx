import { Text, View } from 'react-native';
import { useLanguage } from '@/app/i18n';
import { Minus, Plus } from '@/kit/icons';
import { TouchableView } from '@/kit/ui';
import {
  currentActiveMarketTotalSelector,
  totalMarketsSelector,
  useActiveMarketStore,
  useActiveMarketStoreWithEq,
} from '@/offer/active-market';
import type { MarketType } from '@/offer/market-types';
import { createThemedStyles, useTheme } from '@/ui/theme';
import { ODDS_WIDTH } from '../../odds/EventItemBetNowOrSelections';
import { ONE_LINE, rowText } from '../../rowText';
import { getTotalLabels } from './marketNames';

const STEPS = {
  down: { Icon: Minus, testID: 'base-market-total-decrease' },
  up: { Icon: Plus, testID: 'base-market-total-increase' },
};

/** Steps through the lines of a total. Its two labels are the titles of the rows' two buttons. */
export function TotalMarketSwitcher({ sportId, type }: { sportId: string; type: MarketType }) {
  const styles = useStyles();
  const language = useLanguage();
  const markets = useActiveMarketStoreWithEq(totalMarketsSelector(sportId));
  const total = useActiveMarketStore(currentActiveMarketTotalSelector(sportId));

  const totals = markets.map(({ specifierValues }) => specifierValues?.total);
  const index = totals.indexOf(total);
  const market = markets[index];
  const [under, over] = market ? getTotalLabels(market, type, language) : [];

  return (
    <View style={styles.switcher}>
      <StepButton sportId={sportId} step="down" label={under} total={totals[index - 1]} />
      <StepButton sportId={sportId} step="up" label={over} total={totals[index + 1]} />
    </View>
  );
}

interface StepProps {
  sportId: string;
  step: keyof typeof STEPS;
  label?: string;
  /** The line that a press leads to; none at the end of the list. */
  total?: string;
}

function StepButton({ sportId, step, label, total }: StepProps) {
  const styles = useStyles();
  const { colors } = useTheme().theme;
  const { Icon, testID } = STEPS[step];

  return (
    <TouchableView
      testID={testID}
      animateOpacity={false}
      disabled={!total}
      hitSlop={{ top: 6, bottom: 6 }}
      onPress={() => total && useActiveMarketStore.getState().setActiveMarketTotal(sportId, total)}
      style={[styles.button, step === 'up' && styles.iconLast]}
    >
      <Icon width={16} height={16} stroke={total ? colors.brandYellow : colors.gray2} />
      <Text {...ONE_LINE} style={[styles.label, !total && styles.labelAtEnd]}>
        {label}
      </Text>
    </TouchableView>
  );
}

const useStyles = createThemedStyles((theme) => ({
  switcher: {
    flexDirection: 'row',
    gap: 1,
    width: ODDS_WIDTH,
    overflow: 'hidden',
    borderRadius: theme.radius.sm - 2,
    backgroundColor: theme.colors.divider1,
  },
  button: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    height: 28,
    paddingHorizontal: 3,
    backgroundColor: theme.colors.dark400,
  },
  iconLast: { flexDirection: 'row-reverse' },
  label: { ...rowText(theme, 'sm', '500'), flex: 1, textAlign: 'center' },
  // It still says what the odds below are for, so it stays readable.
  labelAtEnd: { color: theme.colors.dark100 },
}));
