import { appStorage } from '@/app/storage';
import { useReadableState } from '@/kit/hooks';

const STORAGE_KEY = 'cashout-accept-changes';

/** Whether the operator may pay an offer that has changed on the way. One choice for all bets. */
export function useCashoutAcceptChanges() {
  const [acceptChanges, setAcceptChanges, readAcceptChanges] = useReadableState(
    () => appStorage.peek(STORAGE_KEY) === 'true',
  );

  function choose(next: boolean) {
    setAcceptChanges(next);
    void appStorage.setData(STORAGE_KEY, String(next));
  }

  return [acceptChanges, choose, readAcceptChanges] as const;
}

/** The choice is the customer's, not the phone's. */
export const forgetCashoutAcceptChanges = () => appStorage.setData(STORAGE_KEY, 'false');
