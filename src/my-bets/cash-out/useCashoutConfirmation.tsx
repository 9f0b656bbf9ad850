import { type ModalButton, openModal } from '@/kit/modals';
import { MY_BET_MODAL_KEYS } from '../model/betModals';
import { useBet, useMyBetItemProps } from '../model/MyBetItemProps';
import { cashOut } from './cashOut';
import { CashoutSuccessModal } from './CashoutSuccessModal';
import { getCashoutBody } from './rules';
import { useIsRequestRunning } from './runningRequests';

/** The button that takes the money, but for its label. */
export function useCashoutConfirmation(acceptChanges: boolean): ModalButton {
  const { myBetId } = useMyBetItemProps();
  const hasOffer = useBet((slip) => getCashoutBody(slip, acceptChanges) !== undefined);

  return {
    variant: 'success',
    disabled: !hasOffer,
    loading: useIsRequestRunning('cashout', myBetId),
    disableClosing: true,
    onPress: () => void cashOut(myBetId, acceptChanges, showSuccess),
  };
}

function showSuccess(paid: number) {
  openModal(MY_BET_MODAL_KEYS.CASHOUT_SUCCESS, <CashoutSuccessModal paidCashoutAmount={paid} />);
}
