/*
 * Asks for a bank account number in a form of one field, checks it against the schema and posts it
 * to the platform. Only a number that passes reaches the mutation. Success shows a toast and
 * closes the modal, a failure leaves it open, and the KYC data is refreshed after either.
 */
import { zodResolver } from '@hookform/resolvers/zod';
import { useForm } from 'react-hook-form';
import { UserApiClient, useUserMutation } from '@/app/account';
import { useRazoruzuTranslation } from '@/app/i18n';
import { AccountVerificationTestProps } from '@/app/testIds';
import { useOneAtATime } from '@/kit/hooks';
import { useCloseModal } from '@/kit/modals';
import { showToast } from '@/kit/toasts';
import { Box, Text } from '@/kit/ui';
import { INPUT_MASKS } from '@/session/validation';
import { Button } from '@/ui/button';
import { FormTextField } from '@/ui/form';
import { Modal } from '@/ui/modal';
import { refreshKycData } from '../record/useKycData';
import { COUNTRY_CODE, KycBankAccountSchema } from './bankAccountForm';
import { BulletRow } from './BulletRow';

/** Takes the number of the account to which withdrawals are paid. */
export function KycBankAccountModal() {
  const { t } = useRazoruzuTranslation();
  const close = useCloseModal();
  // Closing is handed in as the callback for success, so after a failed save the typed number is
  // still there to be sent again.
  const save = useSaveBankAccount(close);
  // The field starts as an empty string, not as undefined: the schema then answers an empty form
  // with its own "required" message instead of an error about the type.
  const { control, handleSubmit } = useForm({
    resolver: zodResolver(KycBankAccountSchema),
    defaultValues: { value: '' },
  });
  // The promise of `mutateAsync` is returned through `handleSubmit`, so one run lasts until the
  // platform has answered. With `mutate` it would end as soon as the request had started.
  const submit = useOneAtATime(() => handleSubmit((form) => save.mutateAsync(form))());

  return (
    <Modal
      header={t('vm_common:account.accountStatus.list.bankAccount.modalV2.title')}
      content={
        <Box className="gap-4" testID="kyc-bank-account-modal">
          <KycBankAccountDescription />
          <FormTextField
            control={control}
            name="value"
            aria-label={t('vm_common:account.accountStatus.list.bankAccount.title')}
            placeholder="XX XXXX XXXX XXXX XXXX XXXX XXXX"
            keyboardType="number-pad"
            mask={INPUT_MASKS.BANK_ACCOUNT_NUMBER}
            withMaskedValue
            addonBefore={<CountryCode />}
            isBottomSheet
            testID={AccountVerificationTestProps.bankNumber}
          />
        </Box>
      }
      actionButtons={
        <Box className="gap-2">
          <Button
            size="big"
            title={t('vm_common:account.accountStatus.list.bankAccount.modalV2.save')}
            loading={save.isPending}
            onPress={submit}
            testID={AccountVerificationTestProps.bankNumberModalConfirmButton}
          />
          <Button
            size="big"
            variant="outlineWhite"
            title={t('vm_common:account.accountStatus.list.bankAccount.modalV2.close')}
            onPress={close}
            testID={AccountVerificationTestProps.bankNumberModalCloseButton}
          />
        </Box>
      }
    />
  );
}

function useSaveBankAccount(onSaved: () => void) {
  return useUserMutation({
    mutationKey: ['kycBankAccount'],
    // No code is told apart here: whatever the platform refuses, the customer reads the same
    // message.
    errorCodes: () => ({ default: 'vm_common:account.accountStatus.list.bankAccount.saveFailed' }),
    // The form's values are the body, so renaming the field would change the request. The schema
    // checks but does not transform: it puts the country code before the number only for its own
    // check, and a number typed without the code is passed on without it.
    mutationFn: (form: { value: string }) => UserApiClient.post('/payment/user/bank/details', form),
    onSuccess() {
      showToast.success('vm_common:account.accountStatus.list.bankAccount.saveSuccessful');
      onSaved();
    },
    // Also after a failure: the platform may have taken the number, and only its answer is lost.
    onSettled: () => void refreshKycData(),
  });
}

function KycBankAccountDescription() {
  const { t } = useRazoruzuTranslation();
  return (
    <Box className="gap-2">
      <Text className="leading-5.5 text-card-foreground">
        {t('vm_common:account.accountStatus.list.bankAccount.modalV2.text1')}
      </Text>
      <Text className="leading-5.5 font-bold text-card-foreground">
        {t('vm_common:account.accountStatus.list.bankAccount.modalV2.text2')}
      </Text>
      <BulletRow>{t('vm_common:account.accountStatus.list.bankAccount.modalV2.helper1')}</BulletRow>
      <BulletRow>{t('vm_common:account.accountStatus.list.bankAccount.modalV2.helper2')}</BulletRow>
    </Box>
  );
}

/** Narrow, so that the whole number has room beside it, also in large text. */
function CountryCode() {
  // Shows the same constant that the schema puts before the number, so the code on the screen and
  // the one in the check cannot differ.
  return (
    <Box className="h-full justify-center border-r border-border px-2">
      <Text className="text-md font-bold">{COUNTRY_CODE}</Text>
    </Box>
  );
}
