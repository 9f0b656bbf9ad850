/*
 * Asks for the old and the new password, sends both to the server and then shows a success view in
 * place of the form. Input is checked against PasswordChangeSchema at each change, and the request
 * goes out only if the whole form passes. The mutation's state drives the rest: while it is
 * pending the modal can't be closed and the button is disabled, and its success swaps the content.
 */
import { zodResolver } from '@hookform/resolvers/zod';
import { useForm } from 'react-hook-form';
import { HttpError, UserApiClient, useUserMutation } from '@/app/account';
import { useRazoruzuTranslation } from '@/app/i18n';
import { passwordChangeTestProps } from '@/app/testIds';
import { useOneAtATime } from '@/kit/hooks';
import { Box, Text } from '@/kit/ui';
import { FormPasswordField } from '@/ui/form';
import { Modal } from '@/ui/modal';
import { StatusView } from '@/ui/status';
import {
  passwordChangeReactiveErrors,
  PasswordChangeSchema,
  type PasswordChangeValues,
} from './passwordRules';

/**
 * Compared strictly with the error's code, so it must stay a string.
 */
const WRONG_OLD_PASSWORD = '465';

export function PasswordChangeModal() {
  const { t } = useRazoruzuTranslation();
  const { control, handleSubmit, setError } = useForm<PasswordChangeValues>({
    mode: 'onChange',
    defaultValues: { newValue: '', oldValue: '' },
    resolver: zodResolver(PasswordChangeSchema),
  });
  const { mutateAsync, isPending, isSuccess } = useUserMutation({
    mutationKey: ['changePassword'],
    // The form values are the request body as they stand, so renaming a field of the schema would
    // change what the server gets.
    mutationFn: (values: PasswordChangeValues) =>
      UserApiClient.post('/customer/account/change-password', values),
    // The schema can't find this fault, so it is put on the field by hand, with a translation key
    // as message like the schema's own. Other errors leave the fields unmarked.
    onError(error) {
      if (error instanceof HttpError && error.code === WRONG_OLD_PASSWORD)
        setError('oldValue', { message: 'vm_common:newPasswordForm.oldPassword.invalid' });
    },
  });
  // The button and the keyboard's submit key share this one guard. `mutateAsync` returns a promise
  // that handleSubmit waits for, so the guarded call lasts until the server has answered; with
  // `mutate` it would end at once. If the input is invalid, nothing is sent.
  const submit = useOneAtATime(() => handleSubmit((values) => mutateAsync(values))());
  const header = t('vm_common:newPasswordForm.tabs.changePassword.sections.changePassword.title');

  if (isSuccess)
    return (
      <Modal
        header={header}
        content={
          <StatusView
            type="success"
            title={t('vm_common:newPasswordForm.submitted.title')}
            testID={passwordChangeTestProps.successButton}
          />
        }
      />
    );

  return (
    <Modal
      header={header}
      // Closed now, it would leave the customer guessing which password counts.
      isClosable={!isPending}
      content={
        <Box className="gap-2">
          <Text className="pb-2 leading-5 text-card-foreground">
            {t('vm_common:newPasswordForm.tabs.changePassword.sections.changePassword.subtitle')}
          </Text>
          <FormPasswordField
            isBottomSheet
            control={control}
            name="oldValue"
            label="vm_common:newPasswordForm.oldPassword.placeholder"
            autoComplete="current-password"
            testID={passwordChangeTestProps.oldPassword}
          />
          <FormPasswordField
            isBottomSheet
            withReactive
            control={control}
            name="newValue"
            label="vm_common:newPasswordForm.password.placeholder"
            autoComplete="new-password"
            onSubmitEditing={submit}
            reactiveErrors={passwordChangeReactiveErrors}
            reactiveCompareTo="oldValue"
            testID={passwordChangeTestProps.newPassword}
          />
        </Box>
      }
      actionButtons={[
        {
          size: 'big',
          children: t('vm_common:newPasswordForm.continueBtn.last'),
          disabled: isPending,
          loading: isPending,
          disableClosing: true,
          onPress: submit,
          testID: passwordChangeTestProps.submitButton,
        },
      ]}
    />
  );
}
