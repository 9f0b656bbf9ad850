import type { ReactNode } from 'react';
import { useRazoruzuTranslation } from '@/app/i18n';
import {
  betSlipFooterTotalOddsSelector,
  betSlipFooterTotalStakeSelector,
  betSlipIsMultiwinTabSelectedSelector,
  betSlipIsSystemSelector,
  betSlipIsTotalOddsEnabledSelector,
  betSlipMultiwinTotalSelector,
  useBetSlipStore,
} from '@/betslip/model';
import { cn } from '@/kit/styles';
import { Box, Text } from '@/kit/ui';
import { Amount, FormattedOdds } from '@/ui/amount';

/** The line under the stake: the total odds, or what the bet costs where that is not the stake. */
export function BetSlipFooterTotals() {
  const isSystem = useBetSlipStore(betSlipIsSystemSelector);
  const isMultiwin = useBetSlipStore(betSlipIsMultiwinTabSelectedSelector);
  const hasTotalOdds = useBetSlipStore(betSlipIsTotalOddsEnabledSelector);

  if (isSystem) return <BetSlipFooterTotalStake />;
  if (!isMultiwin) return hasTotalOdds && <BetSlipFooterTotalOdds layout="line" />;
  return (
    <Box className="flex-row justify-between gap-2">
      <BetSlipFooterTotalOdds layout="left" />
      <BetSlipFooterMultiwinTotalStake />
    </Box>
  );
}

function BetSlipFooterTotalOdds({ layout }: { layout: Layout }) {
  const odds = useBetSlipStore(betSlipFooterTotalOddsSelector);
  return (
    <Total label="sb_betSlip:totalOdds" layout={layout} testID="totalOddsValue">
      {odds > 0 && <FormattedOdds value={odds} />}
    </Total>
  );
}

function BetSlipFooterTotalStake() {
  const stake = useBetSlipStore(betSlipFooterTotalStakeSelector);
  return (
    <Total label="sb_betSlip:totalStake" layout="line" testID="totalStakeValue">
      {stake > 0 && <Amount value={stake} />}
    </Total>
  );
}

function BetSlipFooterMultiwinTotalStake() {
  const total = useBetSlipStore(betSlipMultiwinTotalSelector);
  if (!total) return null;
  return (
    <Total label="sb_betSlip:totalStake" layout="right" testID="totalStakeValue">
      <Amount value={total.totalStake} />
    </Total>
  );
}

const LAYOUTS = {
  line: 'flex-row items-center justify-between gap-2',
  left: 'items-start',
  right: 'items-end',
};
type Layout = keyof typeof LAYOUTS;

interface TotalProps {
  label: string;
  layout: Layout;
  testID: string;
  /** False shows a dash. */
  children: ReactNode;
}

function Total({ label, layout, testID, children }: TotalProps) {
  const { t } = useRazoruzuTranslation();
  return (
    <Box className={LAYOUTS[layout]}>
      <Text className="text-md text-muted-foreground">{t(label)}</Text>
      <Text
        className={cn('leading-5 font-bold', !children && 'text-muted-foreground')}
        testID={testID}
      >
        {children || '-'}
      </Text>
    </Box>
  );
}
