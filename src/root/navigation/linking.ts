import { getStateFromPath } from '@react-navigation/core';
import { WEBAPP_DOMAIN } from '@/app/endpoints';
import { APP_LINK_PREFIX, MAIN_ROUTES } from '@/app/routes';
import { expandTinyUrl, useTinyUrlStore } from '@/app/tinyUrl';

const parseLink: typeof getStateFromPath = (path, config) =>
  getStateFromPath(expandTinyUrl(path, useTinyUrlStore.getState().tinyUrl), config);

/** The paths themselves stand beside their screens, in the stacks. */
export const linking = {
  enabled: 'auto' as const,
  prefixes: [APP_LINK_PREFIX, WEBAPP_DOMAIN],
  // The tabs lie under whatever a link opens, so going back always leads somewhere.
  config: { initialRouteName: MAIN_ROUTES.DASHBOARD },
  getStateFromPath: parseLink,
};
