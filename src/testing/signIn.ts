import { UserApiClient, X_ODDS_SESSION } from '@/app/account';
import { useAuthStore } from '@/app/auth';

/** Gives the app a session of one of the operator's customers, without the sign-in screen. */
export async function signIn(login: string) {
  useAuthStore.setState({ token: null, user: null });
  const { headers, data: user } = await UserApiClient.post('/customer/session/login', {
    login,
    password: 'Haslo1!a',
    browser: 'undefined',
    channel: 'androidApp',
    device: 'phone',
  });
  useAuthStore.setState({ token: headers[X_ODDS_SESSION], status: 'signIn', user });
}
