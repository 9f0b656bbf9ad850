/*
 * Submits the deposit form on a press. The button needs a valid form and a chosen provider, and is
 * held back while the deposit store reports a running deposit. The result of startDeposit comes
 * back as an error on the code field if the code was wrong.
 */
import { useNavigation } from '@react-navigation/core';
import { useWatch } from 'react-hook-form';
import { useRazoruzuTranslation } from '@/app/i18n';
import { useUnifiedRouter } from '@/app/router';
import { paymentTestProps } from '@/app/testIds';
import { Button } from '@/ui/button';
import { useStartAmount } from '../../exchange/startAmount';
import { isDepositRunningSelector, useDepositStore } from '../process/depositStore';
import { startDeposit } from '../process/startDeposit';
import { PROVIDER_PAGE } from '../provider-page/providerAddresses';
import { useDepositForm } from './depositForm';

export function DepositButton() {
  const { t } = useRazoruzuTranslation();
  const navigation = useNavigation();
  const router = useUnifiedRouter();
  const { control, handleSubmit, setError, formState } = useDepositForm();
  // Watched, not read once, so that choosing a provider renders the button again.
  const provider = useWatch({ control, name: 'selectedProvider' });
  const isRunning = useDepositStore(isDepositRunningSelector);
  useStartAmount();

  // The callback runs only with values that passed validation, and the submission lasts until
  // startDeposit settles.
  const deposit = handleSubmit(async (values) => {
    const isCodeRight = await startDeposit(values, () => {
      // Nothing is paid yet, and whoever has left the form meanwhile has thought better of it.
      if (navigation.isFocused()) router({ path: PROVIDER_PAGE });
    });
    // The message is a translation key, not the text itself.
    if (!isCodeRight) setError('voucherCode', { message: 'vm_common:blik.wrongCode' });
  });

  return (
    <Button
      size="big"
      title={t('vm_common:account.balance.deposit.title')}
      disabled={!formState.isValid || !provider || isRunning}
      loading={isRunning}
      onPress={() => void deposit()}
      testID={paymentTestProps.depositButton}
    />
  );
}
