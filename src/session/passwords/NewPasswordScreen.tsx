import { StackActions, useNavigation, useRoute } from '@react-navigation/core';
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

/** In place of this screen: left underneath, it would send back whoever tries to leave. */
function ToLogin() {
  const navigation = useNavigation();
  useFocusEffect(
    () => navigation.dispatch(StackActions.replace(AUTH_ROUTES.LOGIN.id)),
    [navigation],
  );
  return null;
}
