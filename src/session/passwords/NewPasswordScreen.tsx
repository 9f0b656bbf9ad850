import { useRoute } from '@react-navigation/core';
import { useUnifiedRouter } from '@/app/router';
import { AUTH_ROUTES } from '@/app/routes';
import { useFocusEffect } from '@/kit/focus';
import { AuthScreen } from '../frame/AuthScreen';
import { NewPasswordForm } from './NewPasswordForm';
import { NewPasswordParams } from './useNewPassword';

/** Opened by the link in the e-mail. A broken link leads to the login screen. */
export function NewPasswordScreen() {
  const link = NewPasswordParams.safeParse(useRoute().params).data;
  if (!link) return <ToLogin />;

  return (
    <AuthScreen>
      <NewPasswordForm key={link.verificationCode} link={link} />
    </AuthScreen>
  );
}

function ToLogin() {
  const router = useUnifiedRouter();
  useFocusEffect(() => router(AUTH_ROUTES.LOGIN.navigate), [router]);
  return null;
}
