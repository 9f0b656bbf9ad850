import type * as Workbench from './screens';

/** The compiler decides this condition, so a release bundle holds nothing of the pages. */
export const workbenchScreens: Partial<typeof Workbench.screens> =
  __DEV__ || process.env.EXPO_PUBLIC_WORKBENCH === 'on' ? require('./screens').screens : {};
