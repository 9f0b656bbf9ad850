import { useEffect } from 'react';
import { useWatch } from 'react-hook-form';
import { useKycData } from '@/account';
import { useRazoruzuTranslation } from '@/app/i18n';
import { paymentTestProps } from '@/app/testIds';
import { Button } from '@/ui/button';
import { buildSelectedProvider } from '../exchange/schemas';
import { useStartAmount } from '../exchange/startAmount';
import { usePaymentProviders } from '../exchange/usePaymentProviders';
import { startWithdrawal } from './startWithdrawal';
import { useBankAccount } from './useBankAccount';
import { useWithdrawalForm } from './withdrawalForm';
import { useWithdrawalStore } from './withdrawalStore';

export function WithdrawalButton() {
  const { t } = useRazoruzuTranslation();
  const { accountStatus: isActive } = useKycData();
  const { bank } = useBankAccount();
  const { control, handleSubmit, formState } = useWithdrawalForm();
  const provider = useWatch({ control, name: 'selectedProvider' });
  const isRunning = useWithdrawalStore((withdrawal) => withdrawal.isRunning);
  useFirstPayout();
  useStartAmount();

  const withdraw = handleSubmit((values) => startWithdrawal({ ...values, bank }));

  return (
    <Button
      size="big"
      title={t('vm_common:account.balance.withdraw.title')}
      disabled={!formState.isValid || !provider || !isActive || isRunning}
      loading={isRunning}
      onPress={() => void withdraw()}
      testID={paymentTestProps.withdrawButton}
    />
  );
}

/** There is no choice: the first way to pay out that is open is taken. */
function useFirstPayout() {
  const { getValues, setValue, trigger } = useWithdrawalForm();
  const { data: providers = [] } = usePaymentProviders();
  const payout = providers.find(({ active, isDeposit }) => active && !isDeposit);

  useEffect(() => {
    if (!payout || getValues('selectedProvider')) return;
    setValue('selectedProvider', buildSelectedProvider(payout));
    // The smallest amount is the provider's.
    void trigger(['selectedProvider', 'amount']);
  }, [payout, getValues, setValue, trigger]);
}
