/*
 * Lays out the slip: header, tabs, list, and below them the footer with the stake, the totals and
 * the button that places the bet. An empty slip keeps the first three and loses the footer. While
 * the keyboard leaves little room, the parts inside UnlessCramped give way, and the stake input,
 * totals, predefined stakes and place button stay.
 */
import { betSlipIsEmptySelector, useBetSlipStore } from '@/betslip/model';
import { Box } from '@/kit/ui';
import { BetSlipBoosterFooter } from '../bonuses/BetSlipBoosterFooter';
import { BetSlipFooterPlaceBet } from '../placing/BetSlipFooterPlaceBet';
import { BetSlipList } from '../selections/BetSlipList';
import { BetSlipFooterSettings } from '../settings/BetSlipFooterSettings';
import { BetSlipFooterPredefinedStakes } from '../stake/BetSlipFooterPredefinedStakes';
import { BetSlipFooterStakeInput } from '../stake/BetSlipFooterStakeInput';
import { BetSlipFooterTotals } from '../stake/BetSlipFooterTotals';
import { useTypedFields } from '../stake/useTypedFields';
import { BetSlipSystem } from '../systems/BetSlipSystem';
import { BetSlipFooterToggles } from '../wallets/BetSlipFooterToggles';
import { BetSlipHeader } from './BetSlipHeader';
import { BetSlipTabs } from './BetSlipTabs';
import { UnlessCramped } from './keyboard';

/** The slip from top to bottom. Only the list scrolls. */
export function BetSlipBody() {
  // When this turns true, BetSlipFooter is unmounted, and the hook that holds its typed fields
  // goes with it.
  const isEmpty = useBetSlipStore(betSlipIsEmptySelector);
  return (
    <>
      <BetSlipHeader />
      <UnlessCramped>
        <BetSlipTabs />
      </UnlessCramped>
      <BetSlipList />
      {!isEmpty && (
        <Box className="gap-2 border-t border-border bg-card px-3 py-3">
          <UnlessCramped>
            <BetSlipSystem />
          </UnlessCramped>
          <BetSlipFooter />
        </Box>
      )}
    </>
  );
}

function BetSlipFooter() {
  // Called once here and handed down, so that the stake input, totals, booster, predefined stakes
  // and place button all work from the same fields.
  const fields = useTypedFields();
  return (
    <Box className="gap-2" testID="betslipFooterContainer">
      <Box className="flex-row gap-2">
        <BetSlipFooterToggles />
        <BetSlipFooterStakeInput fields={fields} />
      </Box>
      <BetSlipFooterTotals fields={fields} />
      <UnlessCramped>
        <BetSlipFooterSettings />
        <BetSlipBoosterFooter fields={fields} />
      </UnlessCramped>
      <BetSlipFooterPredefinedStakes fields={fields} />
      <BetSlipFooterPlaceBet fields={fields} />
    </Box>
  );
}
