/*
 * Builds the modal for the automatic cash-out out of several steps. The order of the wrappers
 * matters: the scope supplies the bet, the form provider reads its target from there, and the
 * steps read both.
 */
import { Stepper } from '@/kit/steps';
import { OpenBetModalScope } from '../OpenBetModalScope';
import { AutoCashoutFormProvider } from './AutoCashoutFormProvider';
import { AutoCashoutModal } from './AutoCashoutModal';
import { AUTO_CASHOUT_MODAL_STEP_KEYS as KEYS } from './stepKeys';
import {
  AutoCashoutExitModal,
  CashoutNowModal,
  ChangeAutoCashoutModal,
  HowAutoCashoutWorkModal,
} from './steps';

/**
 * The elements are created once for all bets, so they can take no props that depend on one.
 */
const STEPS = {
  [KEYS.AUTO_CASHOUT]: <AutoCashoutModal />,
  [KEYS.HOW_AUTO_CASHOUT_WORK]: <HowAutoCashoutWorkModal />,
  [KEYS.CASHOUT_NOW]: <CashoutNowModal />,
  [KEYS.CHANGE_AUTO_CASHOUT]: <ChangeAutoCashoutModal />,
  [KEYS.AUTO_CASHOUT_EXIT]: <AutoCashoutExitModal />,
};

export function AutoCashoutModalsStepper({ myBetId }: { myBetId: string }) {
  return (
    <OpenBetModalScope myBetId={myBetId}>
      <AutoCashoutFormProvider>
        <Stepper steps={STEPS} />
      </AutoCashoutFormProvider>
    </OpenBetModalScope>
  );
}
