/*
 * Shows one of two sets of controls, chosen by the session in the auth store: funds and profile
 * for a signed-in customer, log-in and registration buttons for anyone else. The session is read
 * through a store hook, so the sets change places by themselves when it starts or ends.
 */
import { useNavigation } from '@react-navigation/core';
import { isSignedInSelector, useAuthStore } from '@/app/auth';
import { useRazoruzuTranslation } from '@/app/i18n';
import { openScreen } from '@/app/router';
import { AUTH_ROUTES, MAIN_ROUTES, USER_ROUTES } from '@/app/routes';
import { Button } from '@/kit/ui';
import { FundsButton } from './FundsButton';
import { ProfileNotificationIcon } from './ProfileNotificationIcon';

/** A customer's funds and profile; for a visitor, the two ways to become one. */
export function TopBarAuthSection() {
  const { t } = useRazoruzuTranslation();
  const navigation = useNavigation();
  const isSignedIn = useAuthStore(isSignedInSelector);
  // The presses made here all go through this helper, which names the section as a path of one
  // step and passes the screen as a parameter: the log-in button gives [MAIN_ROUTES.AUTH] and
  // AUTH_ROUTES.LOGIN.id.
  const open = (section: string, screen: string) =>
    openScreen(navigation, [section], { screen, pop: true });

  if (isSignedIn) {
    return (
      <>
        <FundsButton />
        <ProfileNotificationIcon onPress={() => open(MAIN_ROUTES.USER, USER_ROUTES.PROFILE.id)} />
      </>
    );
  }
  return (
    <>
      <Button
        variant="secondary"
        className="shrink px-3"
        onPress={() => open(MAIN_ROUTES.AUTH, AUTH_ROUTES.LOGIN.id)}
      >
        {t('vm_core:core.logInLabel')}
      </Button>
      <Button
        className="shrink px-3"
        onPress={() => open(MAIN_ROUTES.AUTH, AUTH_ROUTES.REGISTRATION.id)}
      >
        {t('vm_core:core.registerLabel')}
      </Button>
    </>
  );
}
