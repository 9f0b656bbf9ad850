/*
 * Runs the record hooks against the test operator and counts real requests, to show when the
 * record is asked for and what its readers see meanwhile. Two mounted screens share one query
 * client, and each render of either reader goes into one list, so a value that shows only briefly
 * is caught too. Signing in, focusing a screen and making the operator fail or wait are the
 * levers.
 */
import { useEffect } from 'react';
import { connectAccountClient } from '@/app/account';
import { useAuthStore } from '@/app/auth';
import { getQueryClient, QueryProvider } from '@/kit/query';
import { useToastStore } from '@/kit/toasts';
import { forgetRecordedCalls, recordedCalls } from '@/platform/recorder';
import { createScreen } from '@/testing/createScreen';
import { eventually, mount, pause } from '@/testing/mount';
import { withOperator } from '@/testing/operator';
import { signIn } from '@/testing/signIn';
import { useKycData, useKycRefresh } from './useKycData';

const operator = withOperator();
const PATH = '/rest/kelvaro/customer/account/kyc/verification';

const requests = async () => (await operator.control.requests({ path: PATH })).length;

connectAccountClient({ getToken: () => useAuthStore.getState().token, onSessionEnded: jest.fn() });
// The query cache, the toasts and the recorded calls outlive a test, and what one leaves behind
// would be counted or shown in the next.
beforeEach(() => {
  getQueryClient().clear();
  useToastStore.setState({ toasts: [] });
  forgetRecordedCalls();
});

/** Two account screens, one over the other, as after a step from the profile to the documents. */
async function openScreens() {
  const seen: ReturnType<typeof useKycData>[] = [];
  function Reader() {
    const record = useKycData();
    useKycRefresh(record.accountStatus === true);
    // Without a dependency list the effect runs after each render, so no passing state is lost.
    // `void` drops the number that push returns, since an effect may return only a cleanup
    // function.
    useEffect(() => void seen.push(record));
    return null;
  }
  const [lower, upper] = [createScreen(false), createScreen()];
  await mount(
    <QueryProvider>
      <lower.Screen>
        <Reader />
      </lower.Screen>
      <upper.Screen>
        <Reader />
      </upper.Screen>
    </QueryProvider>,
  );
  return { seen, lower, upper };
}

test('each gain of focus asks once, until the account is active', async () => {
  await signIn('piotr');
  const { seen, lower } = await openScreens();
  await eventually(() => expect(seen.at(-1)).toMatchObject({ accountStatus: false }));
  // Both readers use the same query key, so their mounting costs one request, not two.
  expect(await requests()).toBe(1);

  lower.focus();
  await eventually(async () => expect(await requests()).toBe(2));

  await signIn('jan');
  await eventually(() => expect(seen.at(-1)).toMatchObject({ accountStatus: true }));
  lower.blur();
  lower.focus();
  // That nothing happens can't be awaited: `eventually` would pass at once, before a wrong request
  // had gone out.
  await pause(50);
  // The third request is the first fetch for jan; the focus after it adds none, as his account is
  // active.
  expect(await requests()).toBe(3);
});

test('a failed fetch is reported once, and loading does not come back with the next', async () => {
  await operator.control.fail({ path: PATH, code: 500 });
  await signIn('piotr');
  const { seen, lower } = await openScreens();
  await eventually(() => expect(recordedCalls('reporter', 'captureException')).toHaveLength(1));
  // No toast: the panel says it, and on the home page nobody has asked.
  expect(useToastStore.getState().toasts).toEqual([]);
  expect(seen.at(-1)).toEqual({ isLoading: false, isLoadingError: true });

  // Emptied so that the last check sees only what was rendered after the failure.
  seen.length = 0;
  lower.focus();
  await eventually(() => expect(seen.at(-1)).toMatchObject({ customerId: 103 }));
  expect(seen.filter(({ isLoading }) => isLoading)).toEqual([]);
});

test("the next customer's readers never see the last one's record", async () => {
  await signIn('jan');
  const { seen } = await openScreens();
  await eventually(() => expect(seen.at(-1)).toMatchObject({ customerId: 101 }));

  await signIn('jan');
  await pause(50);
  expect(seen.at(-1)).toMatchObject({ customerId: 101 });
  seen.length = 0;
  // The late answer leaves time for renders without a record, where the last customer's would show
  // if it were still held.
  await operator.control.fail({ path: PATH, delay: 50 });
  await signIn('anna');
  await eventually(() => expect(seen.at(-1)).toMatchObject({ customerId: 102 }));
  expect(new Set(seen.map(({ customerId }) => customerId))).toEqual(new Set([undefined, 102]));
  // Without a session nothing is loading, though no record is there either.
  useAuthStore.getState().signOut();
  await eventually(() => expect(seen.at(-1)).toEqual({ isLoading: false, isLoadingError: false }));
});
