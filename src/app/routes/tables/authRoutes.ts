/*
 * Route entries for signing in, registering and renewing a password. All have a fixed target
 * except registration, which puts just the values it is given into a query: 42 and 'R42' lead to
 * '/registration?customerId=42&token=R42', and none to '/registration?'.
 */
import { stringifyParams } from '../pathPieces';
import { PATHS } from '../paths';
import { plainRoute } from './plainRoute';

export const AUTH_ROUTES = {
  LOGIN: plainRoute('login', 'vm_core:core.navigation.login', PATHS.LOGIN),
  REGISTRATION: {
    id: 'registration',
    name: 'vm_core:core.navigation.registration',
    path: PATHS.REGISTRATION,
    /** With both values it is the link to an unfinished registration, which opens the sign-in. */
    navigate: (customerId?: number | string, token?: string) => ({
      path: `${PATHS.REGISTRATION}?${stringifyParams({ customerId, token })}`,
    }),
  },
  FORGOT_PASSWORD: plainRoute(
    'forgot-password',
    'vm_core:core.navigation.forgot-password',
    PATHS.FORGOT_PASSWORD,
  ),
  NEW_PASSWORD: plainRoute(
    'new-password',
    'vm_core:core.navigation.new-password',
    PATHS.NEW_PASSWORD,
  ),
} as const;
