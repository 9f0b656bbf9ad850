/*
 * Follows the device through a start as a visitor, a sign-in and a sign-out, and compares the
 * recorded push calls after each step.
 */
import { getQueryClient, QueryProvider } from '@/kit/query';
import { recordedCalls } from '@/platform/recorder';
import { eventually, mount } from '@/testing/mount';
import { withOperator } from '@/testing/operator';
import { signIn } from '@/testing/signIn';
import { useAuthStore } from '../auth';
import { FEATURES, useFeaturesStore } from '../flags';
import { UnifiedRouterContext } from '../router';
import { OneSignalProvider } from './OneSignalProvider';

withOperator();
afterEach(() => getQueryClient().clear());

/**
 * The prefix keeps login and logout and drops the other push calls, such as initialize.
 */
const logins = () =>
  recordedCalls('push')
    .filter(({ method }) => method.startsWith('log'))
    .map(({ method, args }) => [method, ...args]);

test("the device gets a customer's notifications for as long as the session lasts", async () => {
  useFeaturesStore.setState({ features: { [FEATURES.ONE_SIGNAL_APP_ID]: 'push-1' } });
  await mount(
    <QueryProvider>
      <UnifiedRouterContext value={() => {}}>
        <OneSignalProvider />
      </UnifiedRouterContext>
    </QueryProvider>,
  );
  // Comes before any sign-in, because the provider logs out as soon as it is ready and finds no
  // session.
  await eventually(() => expect(logins()).toEqual([['logout']]));

  // The login follows only after the permission query has run, hence the wait.
  await signIn('jan');
  await eventually(() => expect(logins()).toEqual([['logout'], ['login', '101']]));
  useAuthStore.getState().signOut();
  await eventually(() => expect(logins()).toEqual([['logout'], ['login', '101'], ['logout']]));
});
