import { openModal } from '@/kit/modals';
import { CashoutSuccessModal } from './CashoutSuccessModal';

let count = 0;

/** Each in a sheet of its own: two can be found out together. They outlast the list of bets. */
export function showPaid(paid: number) {
  count += 1;
  openModal(`cashout-success ${count}`, <CashoutSuccessModal paidCashoutAmount={paid} />);
}
