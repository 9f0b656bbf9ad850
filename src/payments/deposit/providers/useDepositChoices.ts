import { useMemo } from 'react';
import { usePaymentProviders } from '../../exchange/usePaymentProviders';
import { listDepositChoices } from './depositProviders';

export function useDepositChoices() {
  const { data } = usePaymentProviders();
  return useMemo(() => listDepositChoices(data ?? []), [data]);
}
