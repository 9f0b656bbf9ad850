import { NewSession } from '@/app/auth';
import { useUnifiedRouter } from '@/app/router';
import { AUTH_ROUTES, DASHBOARD_ROUTES, PROFILE_ROUTES } from '@/app/routes';
import { parseOrReport } from '@/kit/data';
import { startSession } from './startSession';

/**
 * Opens a session from the last answer of a registration, or the login screen when that answer
 * holds none. `onSignedIn` is the moment for the onboarding tutorial.
 */
export function useSignInRegistration(responseData: unknown, onSignedIn?: () => void) {
  const router = useUnifiedRouter();

  return (goToDeposit = false) => {
    const login = parseOrReport(NewSession, responseData, 'REGISTRATION');
    if (!login?.token) {
      router(AUTH_ROUTES.LOGIN.navigate);
      return;
    }
    startSession(login);
    router(goToDeposit ? PROFILE_ROUTES.DEPOSIT.navigate : DASHBOARD_ROUTES.POPULAR.navigate);
    onSignedIn?.();
  };
}
