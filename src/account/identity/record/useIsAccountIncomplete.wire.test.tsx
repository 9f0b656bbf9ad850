/*
 * Plays two starts of the app against the test operator, to show that the stored last known state
 * answers until the fetched one does.
 */
import { connectAccountClient } from '@/app/account';
import { useAuthStore } from '@/app/auth';
import { getQueryClient } from '@/kit/query';
import { eventually } from '@/testing/mount';
import { mountHook } from '@/testing/mountHook';
import { withOperator } from '@/testing/operator';
import { signIn } from '@/testing/signIn';
import { useIsAccountIncomplete } from './useIsAccountIncomplete';

const operator = withOperator();
const PATH = '/rest/kelvaro/customer/account/kyc/verification';

connectAccountClient({ getToken: () => useAuthStore.getState().token, onSessionEnded: jest.fn() });
afterEach(() => getQueryClient().clear());

test('after a restart the account is as it was last known, until the answer comes', async () => {
  await signIn('piotr');
  const firstStart = await mountHook(useIsAccountIncomplete);
  // Nothing is stored of piotr yet, so he counts as complete until the answer comes.
  expect(firstStart()).toBe(false);
  await eventually(() => expect(firstStart()).toBe(true));

  // The fetched record goes, but the stored customer id stays, as after a restart.
  getQueryClient().clear();
  await operator.control.fail({ path: PATH, delay: 500 });
  const secondStart = await mountHook(useIsAccountIncomplete);
  expect(secondStart()).toBe(true);

  await signIn('jan');
  await eventually(() => expect(secondStart()).toBe(false));
});
