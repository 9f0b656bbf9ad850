import { useEffect, useState } from 'react';
import {
  betSlipErrorsSelector,
  betSlipIsOutdatedSelector,
  betSlipMessagesSelector,
  ErrorsCode,
  useBetSlipLowBalance,
  useBetSlipPlace,
  useBetSlipStore,
  useBetSlipStoreWithEq,
} from '@/betslip/model';
import { useLocalMessages } from './BetSlipMessagesProvider';

/** Longer than a reply takes on a poor line. */
const PATIENCE_MS = 2000;

/** The messages of all sources, in the order in which they are shown. */
export function useShownMessages() {
  const further = [
    ...useLocalMessages(),
    ...useBetSlipStore(betSlipErrorsSelector),
    ...useBetSlipPlace().errors,
    ...when(useBetSlipLowBalance(), ErrorsCode.LOW_DEPOSIT),
    ...when(useIsWaitingLong(), ErrorsCode.WAITING_FOR_ODDS),
  ];
  return useBetSlipStoreWithEq(betSlipMessagesSelector(further));
}

const when = (holds: boolean, errorCode: string) => (holds ? [{ errorCode }] : []);

/** The button is locked until the server has priced the slip. If that takes long, say why. */
function useIsWaitingLong() {
  const isWaiting = useBetSlipStore(betSlipIsOutdatedSelector);
  const [isLong, setIsLong] = useState(false);

  useEffect(() => {
    if (!isWaiting) return undefined;
    const timer = setTimeout(() => setIsLong(true), PATIENCE_MS);
    return () => {
      clearTimeout(timer);
      setIsLong(false);
    };
  }, [isWaiting]);
  return isLong;
}
