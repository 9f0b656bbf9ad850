/*
 * Asks for the new password once the link has been parsed, and after success shows a way to the
 * login screen. The link goes into the mutation and not into the form, so the customer types the
 * password only and useNewPassword joins the two when it posts.
 */
import { useRazoruzuTranslation } from '@/app/i18n';
import { useUnifiedRouter } from '@/app/router';
import { AUTH_ROUTES } from '@/app/routes';
import { newPasswordTestProps } from '@/app/testIds';
import { Button } from '@/ui/button';
import { FormPasswordField } from '@/ui/form';
import { Success } from '@/ui/icons';
import { AuthHeader } from '../frame/AuthHeader';
import { AuthSubmit } from '../frame/AuthSubmit';
import { AuthSuccess } from '../frame/AuthSuccess';
import { useAuthForm } from '../frame/useAuthForm';
import { passwordReactiveErrors } from '../validation';
import { NewPasswordSchema, useNewPassword, type NewPasswordParams } from './useNewPassword';

/**
 * NewPasswordScreen keys this component by the verification code, so a second link mounts it anew.
 * Without that key, the success or the typed password of the first link would stay on screen.
 */
export function NewPasswordForm({ link }: { link: NewPasswordParams }) {
  const request = useNewPassword(link);
  const { control, submit } = useAuthForm({
    schema: NewPasswordSchema,
    defaultValues: { password: '' },
    request,
  });
  // Has to stay below the hooks: React needs the same hooks in the same order on each render, also
  // on the one after success.
  if (request.isSuccess) return <NewPasswordSuccess />;

  return (
    <>
      <AuthHeader
        titleKey="vm_common:newPasswordForm.tabs.newPassword.sections.newPassword.title"
        subtitleKey="vm_common:newPasswordForm.tabs.newPassword.sections.newPassword.subtitle"
      />
      <FormPasswordField
        control={control}
        name="password"
        label="vm_common:newPasswordForm.password.placeholder"
        autoComplete="new-password"
        onSubmitEditing={submit}
        withReactive
        reactiveErrors={passwordReactiveErrors}
        testID={newPasswordTestProps.password}
      />
      <AuthSubmit
        titleKey="vm_common:newPasswordForm.continueBtn.last"
        isPending={request.isPending}
        onPress={submit}
      />
    </>
  );
}

/**
 * Changing the password starts no session here, so the customer is sent on to sign in with it.
 */
function NewPasswordSuccess() {
  const { t } = useRazoruzuTranslation();
  const router = useUnifiedRouter();
  return (
    <AuthSuccess
      Icon={Success}
      titleKey="vm_common:newPasswordForm.success.title"
      subtitleKey="vm_common:newPasswordForm.success.subtitle"
    >
      <Button
        size="big"
        title={t('vm_common:loginForm.tabs.login.sections.login.title')}
        onPress={() => router(AUTH_ROUTES.LOGIN.navigate)}
      />
    </AuthSuccess>
  );
}
