/*
 * Shows the bank account and the account notice, or one failure message in place of both if the
 * bank account could not be loaded or there is no payout to send it with.
 */
import { useKycRefresh } from '@/account';
import { useRazoruzuTranslation } from '@/app/i18n';
import { LoadingFailed } from '@/ui/status';
import { AccountStatusInfo } from './AccountStatusInfo';
import { useBankAccount } from './useBankAccount';
import { usePayout } from './usePayout';
import { WithdrawalBankAccount } from './WithdrawalBankAccount';

/** Where the money goes. Without that, or a way to send it, there is no withdrawal. */
export function WithdrawalDetails() {
  const { t } = useRazoruzuTranslation();
  const account = useBankAccount();
  const payout = usePayout();
  useKycRefresh(account.state === 'ready');

  // Asks again only for what is lacking: with a ready account and a missing payout, just the
  // payout is fetched.
  function retry() {
    if (account.state === 'failed') void account.refetch();
    if (payout.isMissing) void payout.refetch();
  }

  if (account.state === 'failed' || payout.isMissing)
    return (
      <LoadingFailed
        title={t('vm_common:account.balance.withdraw.loadingFailed')}
        onRetry={retry}
        className="py-4"
      />
    );
  return (
    <>
      <WithdrawalBankAccount />
      <AccountStatusInfo />
    </>
  );
}
