/*
 * Sends the deposit form and shows that a deposit is running. A press goes through the form's
 * validation to startDeposit, which gets callbacks to reach this screen again: whether it has
 * focus, how to open the provider's page, and where to show a wrong code. The status of the money
 * request under DEPOSIT.key comes back to disable the button.
 */
import { useNavigation } from '@react-navigation/core';
import { useWatch } from 'react-hook-form';
import { useRazoruzuTranslation } from '@/app/i18n';
import { tellMoneyTrouble, useMoneyRequest } from '@/app/money';
import { useUnifiedRouter } from '@/app/router';
import { paymentTestProps } from '@/app/testIds';
import { useOneAtATime } from '@/kit/hooks';
import { Button } from '@/ui/button';
import { useWhenPaid } from '../status/useWhenPaid';
import { startTerms, useDepositForm } from './form/depositForm';
import { DEPOSIT } from './process/depositView';
import { startDeposit } from './process/startDeposit';
import { PROVIDER_PAGE } from './provider-page/providerAddresses';

const WRONG_CODE = 'vm_common:blik.wrongCode';

export function DepositButton() {
  const { t } = useRazoruzuTranslation();
  const navigation = useNavigation();
  const router = useUnifiedRouter();
  const { control, handleSubmit, setError, formState, getValues, reset } = useDepositForm();
  const provider = useWatch({ control, name: 'selectedProvider' });
  const isRunning = useMoneyRequest(DEPOSIT.key).status === 'running';

  useWhenPaid(DEPOSIT, () => {
    // Read when the payment is confirmed, not when the button rendered, so the provider chosen
    // last is the one that stays.
    const { selectedProvider } = getValues();
    const additionalData = startTerms(selectedProvider?.paymentProvider);
    // Without `keepDefaultValues` these values would become the form's new defaults.
    reset(
      { amount: '', selectedProvider, additionalData, voucherCode: '' },
      { keepDefaultValues: true },
    );
  });

  const submit = handleSubmit((values) =>
    startDeposit(values, {
      isFocused: navigation.isFocused,
      openProviderPage: () => router({ path: PROVIDER_PAGE }),
      showWrongBlikCode() {
        // The answer may come after the customer has left the form, where an error on the field
        // would go unseen.
        if (navigation.isFocused()) setError('voucherCode', { message: WRONG_CODE });
        else tellMoneyTrouble(DEPOSIT.key, 'error', t(WRONG_CODE), { title: t(DEPOSIT.title) });
      },
    }),
  );
  // Validation is asynchronous, so `isRunning` does not yet hold back a second press right after
  // the first.
  const deposit = useOneAtATime(() => submit());

  return (
    <Button
      size="big"
      title={t('vm_common:account.balance.deposit.title')}
      disabled={!formState.isValid || !provider || isRunning}
      loading={isRunning}
      onPress={() => deposit()}
      testID={paymentTestProps.depositButton}
    />
  );
}
