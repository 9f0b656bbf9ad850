import { usePaymentProviders } from '@/account';

/** How the money travels. There is no choice: the first way to pay out that is open is taken. */
export function usePayout() {
  const { data: providers = [], isPending, refetch } = usePaymentProviders();
  const payout = providers.find(({ active, isDeposit }) => active && !isDeposit);
  return { payout, isMissing: !payout && !isPending, refetch };
}
