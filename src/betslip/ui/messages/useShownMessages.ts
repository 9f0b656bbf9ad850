import {
  type BetSlipError,
  betSlipErrorsSelector,
  betSlipIsOutdatedSelector,
  betSlipMessagesSelector,
  ErrorsCode,
  useAwaitedFunds,
  useBetSlipLowBalance,
  useBetSlipPlace,
  useBetSlipStore,
  useBetSlipStoreWithEq,
  useWorthOfSmallFreebet,
} from '@/betslip/model';
import { useHasLasted } from '@/kit/hooks';
import { useLocalMessages } from './BetSlipMessagesProvider';

/** Longer than a reply takes on a poor line. */
const PATIENCE_MS = 2000;

/** The messages of all sources, in the order in which they are shown. */
export function useShownMessages() {
  // The place button is locked until the new odds have come. If that takes long, a message says
  // why.
  const isWaitingForOdds = useBetSlipStore(betSlipIsOutdatedSelector);
  const awaited = useAwaitedFunds();
  const isLow = useBetSlipLowBalance();
  const worth = useWorthOfSmallFreebet();
  const further = [
    ...useLocalMessages(),
    ...useBetSlipStore(betSlipErrorsSelector),
    ...useBetSlipPlace().errors,
    ...when(isLow && worth === null, ErrorsCode.LOW_DEPOSIT),
    ...when(worth !== null, ErrorsCode.FREEBET_TOO_SMALL, { worth: worth ?? 0 }),
    ...when(useHasLasted(isWaitingForOdds, PATIENCE_MS), ErrorsCode.WAITING_FOR_ODDS),
    ...when(useHasLasted(awaited === 'balance', PATIENCE_MS), ErrorsCode.WAITING_FOR_BALANCE),
    ...when(useHasLasted(awaited === 'freebet', PATIENCE_MS), ErrorsCode.WAITING_FOR_FREEBET),
  ];
  return useBetSlipStoreWithEq(betSlipMessagesSelector(further));
}

function when(holds: boolean, errorCode: string, errorData?: BetSlipError['errorData']) {
  return holds ? [{ errorCode, errorData }] : [];
}
