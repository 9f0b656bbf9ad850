/*
 * Chooses which totals the footer shows for the current kind of bet. A system gets its total
 * stake, Multiwin gets the odds and the stake side by side, and other bets get the odds if the
 * slip has them enabled. Each total reads its own number from the store, and Total gives them a
 * common look.
 */
import type { ReactNode } from 'react';
import { useRazoruzuTranslation } from '@/app/i18n';
import {
  betSlipFooterTotalOddsSelector,
  betSlipFooterTotalStakeSelector,
  betSlipIsMultiwinTabSelectedSelector,
  betSlipIsSystemSelector,
  betSlipIsTotalOddsEnabledSelector,
  useBetSlipStore,
} from '@/betslip/model';
import { cn } from '@/kit/styles';
import { Box, Text } from '@/kit/ui';
import { Amount, FormattedOdds } from '@/ui/amount';
import { type TypedFields, useTyped } from './useTypedFields';

/** The line under the stake: the total odds, or what the bet costs where that is not the stake. */
export function BetSlipFooterTotals({ fields }: { fields: TypedFields }) {
  const isSystem = useBetSlipStore(betSlipIsSystemSelector);
  const isMultiwin = useBetSlipStore(betSlipIsMultiwinTabSelectedSelector);
  const hasTotalOdds = useBetSlipStore(betSlipIsTotalOddsEnabledSelector);

  if (isSystem) return <BetSlipFooterTotalStake fields={fields} layout="line" />;
  // With total odds disabled the whole line is gone. The dash is for a line that is shown but has
  // no number yet.
  if (!isMultiwin) return hasTotalOdds && <BetSlipFooterTotalOdds layout="line" />;
  return (
    <Box className="flex-row justify-between gap-2">
      <BetSlipFooterTotalOdds layout="left" />
      <BetSlipFooterTotalStake fields={fields} layout="right" />
    </Box>
  );
}

function BetSlipFooterTotalOdds({ layout }: { layout: Layout }) {
  // Odds of 0 pass false to Total as its child, and so come out as the dash.
  const odds = useBetSlipStore(betSlipFooterTotalOddsSelector);
  return (
    <Total label="sb_betSlip:totalOdds" layout={layout} testID="totalOddsValue">
      {odds > 0 && <FormattedOdds value={odds} />}
    </Total>
  );
}

function BetSlipFooterTotalStake({ fields, layout }: { fields: TypedFields; layout: Layout }) {
  // useTyped renders this again on each keystroke, and the selector is built anew around the typed
  // text. The total can thus follow the typing before the pause is over and the slip has the new
  // stake.
  const stake = useBetSlipStore(betSlipFooterTotalStakeSelector(useTyped(fields)));
  return (
    <Total label="sb_betSlip:totalStake" layout={layout} testID="totalStakeValue">
      {stake > 0 && <Amount value={stake} />}
    </Total>
  );
}

/**
 * The keys are also the Layout type, so a new layout needs only an entry here. "line" puts label
 * and value in one row, while the other two stack them against one side.
 */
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
