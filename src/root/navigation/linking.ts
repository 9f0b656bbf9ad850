import { findFocusedRoute, getPathFromState, getStateFromPath } from '@react-navigation/core';
import { readUnfinishedSignUp } from '@/app/auth';
import { WEBAPP_DOMAIN } from '@/app/endpoints';
import { APP_LINK_PREFIX, AUTH_ROUTES, MAIN_ROUTES } from '@/app/routes';
import { expandTinyUrl, useTinyUrlStore } from '@/app/tinyUrl';

const parseLink: typeof getStateFromPath = (path, config) => {
  const state = getStateFromPath(expandTinyUrl(path, useTinyUrlStore.getState().tinyUrl), config);
  const screen = state && findFocusedRoute(state);
  // The link may come from somebody whose registration the visitor would complete with their own
  // data. The sign-in leads on to a registration only whoever knows its password.
  return screen?.name === AUTH_ROUTES.REGISTRATION.id && readUnfinishedSignUp(screen.params)
    ? getStateFromPath(AUTH_ROUTES.LOGIN.path, config)
    : state;
};

/** Parameters for the navigators only, which stay out of the address. */
const INNER_PARAMS = ['pop', 'replace', 'mobileStack'];

const writeLink: typeof getPathFromState = (state, config) => {
  const [path = '', query] = getPathFromState(state, config).split('?');
  const params = new URLSearchParams(query);
  for (const name of INNER_PARAMS) params.delete(name);
  return params.size > 0 ? `${path}?${params}` : path;
};

/** The paths themselves stand beside their screens, in the stacks. */
export const linking = {
  enabled: 'auto' as const,
  prefixes: [APP_LINK_PREFIX, WEBAPP_DOMAIN],
  // The tabs lie under whatever a link opens, so going back always leads somewhere.
  config: { initialRouteName: MAIN_ROUTES.DASHBOARD },
  getStateFromPath: parseLink,
  getPathFromState: writeLink,
};
