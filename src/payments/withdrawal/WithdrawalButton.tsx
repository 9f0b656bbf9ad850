/*
 * Renders the button that submits the withdrawal form, and keeps that form usable around it. The
 * payout provider is put into the form as soon as it is loaded, the button is enabled once form,
 * provider, customer and bank account are all ready, and a press hands the validated values to
 * `startWithdrawal`. After a payment has gone through the amount is emptied.
 */
import { useEffect } from 'react';
import { useWatch } from 'react-hook-form';
import { buildSelectedProvider, useKycData } from '@/account';
import { useRazoruzuTranslation } from '@/app/i18n';
import { useMoneyRequest } from '@/app/money';
import { paymentTestProps } from '@/app/testIds';
import { useOneAtATime } from '@/kit/hooks';
import { Button } from '@/ui/button';
import { useWhenPaid } from '../status/useWhenPaid';
import { startWithdrawal } from './startWithdrawal';
import { useBankAccount } from './useBankAccount';
import { usePayout } from './usePayout';
import { useWithdrawalForm } from './withdrawalForm';
import { WITHDRAWAL } from './withdrawalView';

export function WithdrawalButton() {
  const { t } = useRazoruzuTranslation();
  const { accountStatus: isActive } = useKycData();
  const account = useBankAccount();
  // The customer must see where the money goes.
  const bank = account.state === 'ready' ? account.bank : undefined;
  const { control, handleSubmit, formState, getValues, reset } = useWithdrawalForm();
  const provider = useWatch({ control, name: 'selectedProvider' });
  const isRunning = useMoneyRequest(WITHDRAWAL.key).status === 'running';
  usePayoutInForm();
  // The other current values are passed back in, because a provider lost here would not be filled
  // in again for the same payout. `keepDefaultValues` stops the emptied amount from becoming the
  // form's new default.
  useWhenPaid(WITHDRAWAL, () => reset({ ...getValues(), amount: '' }, { keepDefaultValues: true }));

  // The bank account is no form field, so it is added here; without one nothing is sent.
  const submit = handleSubmit((values) => bank && startWithdrawal({ ...values, bank }));
  const withdraw = useOneAtATime(() => submit());

  return (
    <Button
      size="big"
      title={t('vm_common:account.balance.withdraw.title')}
      disabled={!formState.isValid || !provider || !isActive || !bank || isRunning}
      loading={isRunning}
      onPress={() => withdraw()}
      testID={paymentTestProps.withdrawButton}
    />
  );
}

function usePayoutInForm() {
  const { getValues, setValue, trigger } = useWithdrawalForm();
  const { payout } = usePayout();

  useEffect(() => {
    // A provider already in the form stays, even when the payout is loaded anew.
    if (!payout || getValues('selectedProvider')) return;
    setValue('selectedProvider', buildSelectedProvider(payout));
    // The smallest amount is the provider's.
    void trigger(['selectedProvider', 'amount']);
  }, [payout, getValues, setValue, trigger]);
}
