import { useEffect, useEffectEvent } from 'react';
import { usePaymentForm } from '@/account';
import { isNews, watchMoneyRequest } from '@/app/money';
import type { PaymentView } from './paymentView';

/** For a form whose payment has gone through: it must not invite to pay the same again. */
export function useWhenPaid({ key }: PaymentView, emptyForm: () => void) {
  const { setValue } = usePaymentForm();
  const empty = useEffectEvent(() => {
    emptyForm();
    // Else the quick amounts propose one anew as soon as the phone is folded.
    setValue('amount', '', { shouldTouch: true });
  });
  useEffect(
    () =>
      watchMoneyRequest(key, (request) => {
        if (request.status === 'done' && isNews(request)) empty();
      }),
    [key],
  );
}
