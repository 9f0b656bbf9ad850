import { translate } from '@/app/i18n';
import { betSlipIsEmptySelector, useBetSlipStore } from '@/betslip/model';
import { useOneAtATime } from '@/kit/hooks';
import { openModalAsync, resolveModal } from '@/kit/modals';
import { showToast } from '@/kit/toasts';
import { MY_BET_MODAL_KEYS } from '../model/betModals';
import { useMyBetItemProps } from '../model/MyBetItemProps';
import { useMyBetsStore } from '../model/store';
import { getBetToRestore } from './rules';

/** Copies the open legs of the card's bet into the slip; asks first if that replaces something. */
export function useRepeatMyBet() {
  const { read } = useMyBetItemProps();

  return useOneAtATime(async () => {
    const mayReplace = betSlipIsEmptySelector(useBetSlipStore.getState()) || (await askToReplace());
    // Read only now: a leg may have settled while the question was open.
    const bet = mayReplace && read(useMyBetsStore.getState(), getBetToRestore);
    if (!bet) return;
    useBetSlipStore.getState().restoreBetToBetSlip(bet);
    showToast.success(translate('sb_myBets:restoreCopy.restoreCopySuccessMessage'));
  });
}

/** The bet's details, if open, stay underneath and show again afterwards. */
function askToReplace() {
  return openModalAsync(MY_BET_MODAL_KEYS.REBETTING, {
    header: translate('sb_myBets:restoreCopy.modal.title'),
    content: translate('sb_myBets:restoreCopy.modal.description'),
    isClosable: false,
    onBackKey: () => resolveModal(false),
    actionsClassName: 'flex-row gap-2',
    actionButtons: [
      {
        children: translate('sb_myBets:restoreCopy.modal.cancelButton'),
        variant: 'outline',
        className: 'flex-1',
        onPress: () => resolveModal(false),
      },
      {
        children: translate('sb_myBets:restoreCopy.modal.acceptButton'),
        className: 'flex-1',
        onPress: () => resolveModal(true),
      },
    ],
  });
}
