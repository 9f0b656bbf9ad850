import { useMemo } from 'react';
import { usePaymentProviders } from '@/account';
import { listDepositChoices } from './depositProviders';

export function useDepositChoices() {
  const { data, isPending, refetch } = usePaymentProviders();
  const choices = useMemo(() => listDepositChoices(data ?? []), [data]);
  return { choices, isPending, refetch };
}
