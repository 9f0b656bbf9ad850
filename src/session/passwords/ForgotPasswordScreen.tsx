/*
 * Lets a visitor ask for a password reset by e-mail address. One mutation drives the whole screen:
 * useAuthForm receives it together with the schema, its pending state goes to the button, and its
 * success replaces the form with a message to look in the mailbox. The keyboard's send key and the
 * button share the same submit.
 */
import { z } from 'zod';
import { UserApiClient, useUserMutation } from '@/app/account';
import { forgotPasswordTestProps } from '@/app/testIds';
import { FormTextField } from '@/ui/form';
import { MailSend } from '@/ui/icons';
import { AuthHeader } from '../frame/AuthHeader';
import { AuthScreen } from '../frame/AuthScreen';
import { AuthSubmit } from '../frame/AuthSubmit';
import { AuthSuccess } from '../frame/AuthSuccess';
import { useAuthForm } from '../frame/useAuthForm';
import { ZodBaseEmail } from '../validation';

/**
 * A strict object refuses unknown keys. The form is posted as it is, so a field added here also
 * becomes part of the request body.
 */
const ForgotPasswordSchema = z.strictObject({ email: ZodBaseEmail });

export function ForgotPasswordScreen() {
  // Created here and not inside the form hook, because the screen itself needs isSuccess to choose
  // between form and message.
  const request = useForgotPassword();
  const { control, submit } = useAuthForm({
    schema: ForgotPasswordSchema,
    defaultValues: { email: '' },
    request,
  });

  return (
    <AuthScreen>
      {request.isSuccess ? (
        <AuthSuccess
          Icon={MailSend}
          titleKey="vm_common:forgotPasswordForm.success.title"
          subtitleKey="vm_common:forgotPasswordForm.success.subtitle"
        />
      ) : (
        <>
          <AuthHeader
            titleKey="vm_common:forgotPasswordForm.tabs.forgotPassword.sections.forgotPassword.title"
            subtitleKey="vm_common:forgotPasswordForm.tabs.forgotPassword.sections.forgotPassword.subtitle"
          />
          <FormTextField
            control={control}
            name="email"
            label="vm_common:forgotPasswordForm.email.placeholder"
            autoComplete="email"
            keyboardType="email-address"
            returnKeyType="send"
            onSubmitEditing={submit}
            testID={forgotPasswordTestProps.email}
          />
          <AuthSubmit
            titleKey="vm_common:forgotPasswordForm.continueBtn.last"
            isPending={request.isPending}
            onPress={submit}
          />
        </>
      )}
    </AuthScreen>
  );
}

function useForgotPassword() {
  return useUserMutation({
    mutationKey: ['forgotPassword'],
    // The text belongs to this request alone: status 423 is shown here as an account that was not
    // found, while useNewPassword shows the same status as an expired link.
    errorCodes: () => ({ 423: 'vm_common:forgotPasswordForm.error.notFound' }),
    mutationFn: (form: z.infer<typeof ForgotPasswordSchema>) =>
      UserApiClient.post('/customer/account/reset-password', form),
  });
}
