/*
 * Draws the cash-out part of a bet: the button for cashing out now and, where a target is possible
 * and the feature is on, a button and a card for the automatic one. Both exported components
 * render the same section and differ only in whether the card stands below the row or inside its
 * left column. The bet comes from the surrounding context, the state of a running cash-out from
 * its money request.
 */
import { FEATURES, isFeatureActiveSelector, useFeaturesStore } from '@/app/flags';
import { useRazoruzuTranslation } from '@/app/i18n';
import { useMoneyRequest } from '@/app/money';
import { openModal } from '@/kit/modals';
import { BreakpointsQuery, useResponsiveView } from '@/kit/responsive';
import { BasePressable, Box, Button } from '@/kit/ui';
import { MY_BET_MODAL_KEYS } from '../model/betModals';
import { useBet, useMyBetItemProps } from '../model/MyBetItemProps';
import { AutoCashoutCard } from './automatic/AutoCashoutCard';
import { AutoCashoutModalsStepper } from './automatic/AutoCashoutModalsStepper';
import { CashoutButton } from './CashoutButton';
import { cashoutRequestOf } from './requestKeys';
import { hasCashoutSection, isTargetConfigured, mayHaveTarget } from './rules';

export function CashoutSection() {
  return <Section isStacked={useResponsiveView(BreakpointsQuery.upToSm)} />;
}

export function DetailsCashoutSection() {
  return <Section isStacked />;
}

function Section({ isStacked }: { isStacked: boolean }) {
  const { t } = useRazoruzuTranslation();
  const { myBetId } = useMyBetItemProps();
  const isShown = useBet(hasCashoutSection);
  const isConfigured = useBet(isTargetConfigured);
  const isEnabled = useFeaturesStore(isFeatureActiveSelector(FEATURES.AUTO_CASHOUT_ENABLED));
  // The question about a late cash-out can be left. A target makes no sense until its outcome is known.
  const isCashingOut = useMoneyRequest(cashoutRequestOf(myBetId)).status === 'running';
  // The hook stands before `&&`, so it runs on each render whatever the flag says.
  const hasAutomatic = useBet(mayHaveTarget) && isEnabled;
  // No hook may be added below this return, or their number would change when the section appears.
  if (!isShown) return null;

  // Shared by the button and the card, so both lead to the same first step.
  const openTarget = () =>
    openModal(MY_BET_MODAL_KEYS.AUTO_CASHOUT, <AutoCashoutModalsStepper myBetId={myBetId} />);
  // During a cash-out the card goes on stating the target but loses its press handler, in step
  // with the disabled button.
  const targetCard = hasAutomatic && (
    <AutoCashoutCard onPress={isCashingOut ? undefined : openTarget} />
  );

  return (
    // A disabled button takes no press, which would else reach the card and open its details.
    <BasePressable className="gap-2" accessible={false} tabIndex={-1}>
      <Box className="flex-row items-start gap-2">
        {hasAutomatic && (
          <Box className="flex-1 gap-2">
            <Button
              variant="outlineSuccess"
              disabled={isCashingOut}
              testID="auto-cashout-button"
              onPress={openTarget}
            >
              {isConfigured
                ? t('sb_myBets:autoCashout.changeAutoCashoutButton')
                : t('sb_myBets:autoCashout.setAutoCashoutButton')}
            </Button>
            {!isStacked && targetCard}
          </Box>
        )}
        <CashoutButton />
      </Box>
      {isStacked && targetCard}
    </BasePressable>
  );
}
