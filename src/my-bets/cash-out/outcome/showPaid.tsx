import { isSignedInSelector, useAuthStore } from '@/app/auth';
import { CURRENCY, getCurrencyFormat } from '@/app/format';
import { translate } from '@/app/i18n';
import { openModal } from '@/kit/modals';
import { showToast } from '@/kit/toasts';
import { MY_BET_MODAL_KEYS } from '../../model/betModals';
import { CashoutSuccessModal } from './CashoutSuccessModal';

/** Somebody who has been signed out meanwhile has no list to go back to. */
export function showPaid(paid: number) {
  if (isSignedInSelector(useAuthStore.getState())) {
    openModal(MY_BET_MODAL_KEYS.CASHOUT_SUCCESS, <CashoutSuccessModal paidCashoutAmount={paid} />);
    return;
  }
  const amount = { cashoutAmount: getCurrencyFormat(paid), currency: CURRENCY.PLN };
  showToast.success(translate('sb_myBets:cashoutPaid', amount));
}
