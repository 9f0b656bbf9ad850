import { translate } from '@/app/i18n';
import { getMoneyRequest } from '@/app/money';
import { useModalsStore } from '@/kit/modals';
import { DEPOSIT } from '../deposit/process/depositView';
import { WITHDRAWAL } from '../withdrawal/withdrawalView';

/** What each open sheet says: that of a payment how it stands now, any other its key. */
export const openSheets = () =>
  useModalsStore.getState().modals.map(({ key }) => {
    const view = [DEPOSIT, WITHDRAWAL].find(({ modalKey }) => modalKey === key);
    const look = view?.getLook(getMoneyRequest(view.key));
    return look ? translate(look.title) : key;
  });
