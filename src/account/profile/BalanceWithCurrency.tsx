/*
 * Writes one balance from the store as an amount in PLN, with a skeleton in its place while the
 * balances load.
 */
import { CURRENCY, getCurrencyFormat } from '@/app/format';
import { cn } from '@/kit/styles';
import { FittingText } from '@/kit/ui';
import {
  balanceSelector,
  type BalanceType,
  isBalancesLoadingSelector,
  useBalanceStore,
} from '@/session/balance';
import { Skeleton, SkeletonWrapper } from '@/ui/skeleton';

interface BalanceWithCurrencyProps {
  balanceType: BalanceType;
  className?: string;
  /**
   * Added after the default h-5 w-20, so that a caller with larger text can keep the layout from
   * jumping when the amount arrives.
   */
  skeletonClassName?: string;
  testID: string;
}

/** Written the Polish way in both languages. Nothing while it is unknown: "0,00" would be a shock. */
export function BalanceWithCurrency({
  balanceType,
  className,
  skeletonClassName,
  testID,
}: BalanceWithCurrencyProps) {
  const amount = useBalanceStore(balanceSelector(balanceType));
  // This flag takes no balance type, so balances of different types wait together.
  const isLoading = useBalanceStore(isBalancesLoadingSelector);

  return (
    <SkeletonWrapper
      isLoading={isLoading}
      layoutSkeleton={<Skeleton className={cn('h-5 w-20', skeletonClassName)} />}
    >
      <FittingText className={cn('text-xl leading-5 font-semibold', className)} testID={testID}>
        {`${getCurrencyFormat(amount)} ${CURRENCY.PLN}`}
      </FittingText>
    </SkeletonWrapper>
  );
}
