import { z } from 'zod';
import { UserApiClient, useUserMutation } from '@/app/account';
import { useRazoruzuTranslation } from '@/app/i18n';
import { forgotPasswordTestProps } from '@/app/testIds';
import { FormTextField } from '@/ui/form';
import { MailSend } from '@/ui/icons';
import { NoResultsView } from '@/ui/status';
import { AuthHeader } from '../frame/AuthHeader';
import { AuthScreen } from '../frame/AuthScreen';
import { AuthSubmit } from '../frame/AuthSubmit';
import { AuthSuccessContainer } from '../frame/AuthSuccessContainer';
import { useAuthForm } from '../frame/useAuthForm';
import { ZodBaseEmail } from '../validation';

const ForgotPasswordSchema = z.strictObject({ email: ZodBaseEmail });

export function ForgotPasswordScreen() {
  const request = useForgotPassword();
  const { control, submit } = useAuthForm({
    schema: ForgotPasswordSchema,
    defaultValues: { email: '' },
    request,
  });

  return (
    <AuthScreen>
      {request.isSuccess ? (
        <ForgotPasswordSuccess />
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
    errorCodes: () => ({ 423: 'vm_common:forgotPasswordForm.error.notFound' }),
    mutationFn: (form: z.infer<typeof ForgotPasswordSchema>) =>
      UserApiClient.post('/customer/account/reset-password', form),
  });
}

function ForgotPasswordSuccess() {
  const { t } = useRazoruzuTranslation();
  return (
    <AuthSuccessContainer>
      <NoResultsView
        icon={<MailSend width={90} height={90} />}
        title={t('vm_common:forgotPasswordForm.success.title')}
        description={t('vm_common:forgotPasswordForm.success.subtitle')}
      />
    </AuthSuccessContainer>
  );
}
