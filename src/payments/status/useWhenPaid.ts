import { useEffect, useEffectEvent } from 'react';
import { useMoneyRequest } from '@/app/money';
import type { PaymentView } from './paymentView';

/** For a form whose payment has gone through: it must not invite to pay the same again. */
export function useWhenPaid({ key }: PaymentView, emptyForm: () => void) {
  const isPaid = useMoneyRequest(key).status === 'done';
  const empty = useEffectEvent(emptyForm);
  useEffect(() => {
    if (isPaid) empty();
  }, [isPaid]);
}
