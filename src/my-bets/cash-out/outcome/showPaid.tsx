import { openModal } from '@/kit/modals';
import { MY_BET_MODAL_KEYS } from '../../model/betModals';
import { CashoutSuccessModal } from './CashoutSuccessModal';

export function showPaid(paid: number) {
  openModal(MY_BET_MODAL_KEYS.CASHOUT_SUCCESS, <CashoutSuccessModal paidCashoutAmount={paid} />);
}
