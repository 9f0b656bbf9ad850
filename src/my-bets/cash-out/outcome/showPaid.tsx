import { openModal } from '@/kit/modals';
import { CashoutSuccessModal } from './CashoutSuccessModal';
import { nextPaidKey } from './paidSheets';

/** It outlasts the list of bets. */
export function showPaid(paid: number) {
  openModal(nextPaidKey(), <CashoutSuccessModal paidCashoutAmount={paid} />);
}
