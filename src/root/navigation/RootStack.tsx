/*
 * Assembles the top level of the navigation: the tabs, three stacks, the workbench screens and a
 * catch-all for paths that no other screen claims. The `if` hooks take the user stack away while a
 * sign-out runs, and the auth stack away while somebody is signed in.
 */
import { MAIN_ROUTES } from '@/app/routes';
import { workbenchScreens } from '@/workbench';
import { Layout } from '../providerTree';
import { DashboardTabs } from './DashboardTabs';
import { createStack } from './navigators';
import { NotFound } from './NotFound';
import { useIsNotSigningOut, useIsVisitor } from './presence';
import { stackScreenOptions } from './screenOptions';
import { AuthStack } from './stacks/AuthStack';
import { PublicStack } from './stacks/PublicStack';
import { UserStack } from './stacks/UserStack';

export const RootStack = createStack({
  screenOptions: stackScreenOptions,
  layout: ({ children }) => <Layout>{children}</Layout>,
  screens: {
    [MAIN_ROUTES.DASHBOARD]: DashboardTabs,
    [MAIN_ROUTES.PUBLIC]: PublicStack,
    [MAIN_ROUTES.USER]: { screen: UserStack, if: useIsNotSigningOut },
    [MAIN_ROUTES.AUTH]: { screen: AuthStack, if: useIsVisitor },
    ...workbenchScreens,
    [MAIN_ROUTES.NOT_FOUND]: { screen: NotFound, linking: '*', options: { animation: 'none' } },
  },
});
