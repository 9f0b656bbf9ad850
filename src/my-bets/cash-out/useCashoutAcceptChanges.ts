import { useState } from 'react';
import { appStorage } from '@/app/storage';

const STORAGE_KEY = 'cashout-accept-changes';

/** Whether the operator may pay an offer that has changed on the way. One choice for all bets. */
export function useCashoutAcceptChanges() {
  const [acceptChanges, setAcceptChanges] = useState(() => appStorage.peek(STORAGE_KEY) === 'true');

  function choose(next: boolean) {
    setAcceptChanges(next);
    void appStorage.setData(STORAGE_KEY, String(next));
  }

  return [acceptChanges, choose] as const;
}

/** The choice is the customer's, not the phone's. */
export const forgetCashoutAcceptChanges = () => appStorage.setData(STORAGE_KEY, 'false');
