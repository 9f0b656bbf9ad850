/*
 * Sends account mutations and queries through mounted hooks and checks what becomes of each
 * failure: the toasts the customer sees, the calls the crash reporter records and the callbacks
 * that run. Refusals are planned at a fake operator, so they pass through the real client and its
 * envelope handling, while other tests throw plain errors from their own functions. Toasts,
 * sign-in state and recorded calls start afresh before each test. The query client is shared until
 * the end, so the query tests each use a key of their own.
 */
import { getQueryClient } from '@/kit/query';
import { useToastStore } from '@/kit/toasts';
import { forgetRecordedCalls, recordedCalls } from '@/platform/recorder';
import { eventually, pause } from '@/testing/mount';
import { mountHook } from '@/testing/mountHook';
import { withOperator } from '@/testing/operator';
import { signIn } from '@/testing/signIn';
import { initialState, useAuthStore } from '../auth';
import { translate } from '../i18n';
import { useLiveChatStore } from '../liveChat';
import {
  connectAccountClient,
  UserApiClient,
  type UserMutationOptions,
  useUserMutation,
  useUserQuery,
} from '.';

const operator = withOperator();

/**
 * Has no leading slash, unlike `DEPOSIT`: the lookup of everyday refusals puts one in front, so
 * both spellings find their entry.
 */
const LOGIN = 'customer/session/login';
const DEPOSIT = '/payment/payment/initialize';
const WRONG_PASSWORD = 'vm_common:kpx.login.errorCodes.wrongPassword';
const UNEXPECTED = 'vm_core:core.unexpectedError';

const toasts = () => useToastStore.getState().toasts;
/**
 * Keeps only the second argument, the tags with the request's name; the reported message is not
 * compared.
 */
const reports = () => recordedCalls('reporter', 'captureException').map(({ args }) => args[1]);

beforeEach(() => {
  useToastStore.setState({ toasts: [] });
  useAuthStore.setState(initialState);
  forgetRecordedCalls();
});
afterAll(() => getQueryClient().clear());

/**
 * Plans one failure at the operator, runs into it with a mutation and gives the settled outcome.
 * The key `['a', 'b']` is what appears as `[a,b]` in the reports.
 */
async function refusedCall(
  path: string,
  answer: object,
  options?: UserMutationOptions<unknown, void>,
) {
  // Drops a leading slash first, so that both spellings of a path give the same full path without
  // a double slash.
  const fullPath = `/rest/kelvaro/${path.replace(/^\//, '')}`;
  await operator.control.fail({ method: 'POST', path: fullPath, times: 1, ...answer });
  const mutation = await mountHook(() =>
    useUserMutation<unknown>({
      mutationKey: ['a', 'b'],
      mutationFn: () => UserApiClient.post(path, {}),
      gcTime: Infinity,
      ...options,
    }),
  );
  // With `throwError` the promise rejects, without it it resolves with undefined; `allSettled`
  // lets a test look at either.
  const [outcome] = await Promise.allSettled([mutation().mutateAsync()]);
  // The promise can settle before the hook has rendered again, so the error state is waited for.
  await eventually(() => expect(mutation().isError).toBe(true));
  return outcome;
}

// An own text for the code comes first, then the common one, then `default`. An empty own text
// counts as none, so 474 falls back to the common message and not to 'Else'. As a bare HTTP
// status, 474 leaves the error with a code that is no number, so 'Mine' is not found. At login 474
// is an everyday refusal and goes unreported; at the deposit it is reported.
test.each([
  [LOGIN, { code: 474 }, {}, WRONG_PASSWORD, false],
  [DEPOSIT, { code: 474 }, {}, WRONG_PASSWORD, true],
  [LOGIN, { code: 474 }, { 474: 'Mine' }, 'Mine', false],
  [LOGIN, { code: 474 }, { 474: '', default: 'Else' }, WRONG_PASSWORD, false],
  [LOGIN, { code: 999 }, { default: 'Else' }, 'Else', true],
  [LOGIN, { status: 474 }, { 474: 'Mine' }, UNEXPECTED, true],
  [LOGIN, { drop: 'before' }, {}, UNEXPECTED, true],
])(
  '%s refused by %j, own codes %j: %s, reported: %j',
  async (path, answer, codes, text, isReported) => {
    const onError = jest.fn();
    const outcome = await refusedCall(path, answer, { errorCodes: () => codes, onError });

    expect(outcome).toEqual({ status: 'fulfilled', value: undefined });
    expect(toasts()).toMatchObject([{ type: 'error', message: translate(text) }]);
    expect(reports()).toEqual(isReported ? [{ tags: { type: '[a,b]' } }] : []);
    expect(onError).toHaveBeenCalledTimes(1);
  },
);

test('a new try takes the message of the failed one away', async () => {
  const request = jest.fn().mockRejectedValueOnce(new Error('Refused')).mockResolvedValueOnce(1);
  const mutation = await mountHook(() => useUserMutation<unknown>({ mutationFn: request }));
  await mutation().mutateAsync();
  expect(toasts()).toMatchObject([{ type: 'error' }]);
  await mutation().mutateAsync();
  // The old toast is still in the store, marked as leaving, so the list is not empty here.
  expect(toasts()).toMatchObject([{ type: 'error', isLeaving: true }]);
});

// The two codes reach the link by different ways: 999 has no text and gets the unexpected error,
// 475 is a locked-out message with a support link added.
test.each([999, 475])('the link of refusal %i opens the support chat', async (code) => {
  useLiveChatStore.getState().closeLiveChat();
  const outcome = await refusedCall(LOGIN, { code }, { throwError: true });
  expect(outcome).toMatchObject({ status: 'rejected', reason: { code: String(code) } });
  toasts()[0]?.links?.[0]?.callback?.();
  expect(useLiveChatStore.getState().visibility).toBe('maximized');
});

test('without a support chat the message promises none', async () => {
  useLiveChatStore.setState({ isOffered: false });
  await refusedCall(LOGIN, { code: 999 });
  expect(toasts()).toMatchObject([{ message: translate('vm_core:core.unexpectedErrorAlone') }]);
  // `beforeEach` does not reset this store, and later tests expect the text that offers support.
  useLiveChatStore.setState({ isOffered: true });
});

// The `data` of the envelope becomes the response's data, which is what `errorCodes` receives.
test("a caller's text is made from the refusal's details", async () => {
  const errorCodes = (data: unknown) => ({ 807: JSON.stringify(data) });
  await refusedCall(LOGIN, { code: 807, data: { token: 'R1' } }, { errorCodes });
  expect(toasts()).toMatchObject([{ message: '{"token":"R1"}' }]);
});

// 474 has a common text and so a reason. 999 finds only `default`, which does not count as one, so
// "with-reason" stays silent. Neither code is an everyday refusal of the deposit path, hence one
// report in every row.
test.each([
  ['with-reason', 474, [translate(WRONG_PASSWORD)]],
  ['with-reason', 999, []],
  ['never', 474, []],
] as const)(
  'with toasts %s refusal %i says %j, and is reported',
  async (failureToast, code, said) => {
    await refusedCall(DEPOSIT, { code }, { failureToast, errorCodes: () => ({ default: 'Else' }) });
    expect(toasts().map(({ message }) => message)).toEqual(said);
    expect(reports()).toHaveLength(1);
  },
);

test('a call that ends with the session says nothing besides', async () => {
  await signIn('jan');
  const { token } = useAuthStore.getState();
  const onSessionEnded = jest.fn();
  // The token sent must equal the one given here, or the 421 would count as a late answer about an
  // earlier session.
  connectAccountClient({ getToken: () => token, onSessionEnded });
  await refusedCall(DEPOSIT, { code: 421 });
  connectAccountClient({ getToken: () => null, onSessionEnded });
  expect(onSessionEnded).toHaveBeenCalledTimes(1);
  expect([toasts(), reports()]).toEqual([[], [{ tags: { type: '[a,b]' } }]]);

  // No token is sent and none is stored, so there was no session to lose: the failure is a plain
  // `HttpError` and gets its toast.
  await refusedCall(DEPOSIT, { code: 421 });
  expect(toasts()).toMatchObject([{ message: translate(UNEXPECTED) }]);
});

// Without a description the error's message is empty, and `handleFailure` returns before it
// reports anything.
test('a refusal without a description is neither shown nor reported', async () => {
  await refusedCall(LOGIN, { body: { code: 999 } });
  expect([toasts(), reports()]).toEqual([[], []]);
});

test.each([true, false])(
  "whoever signs in meanwhile hears nothing of the last customer's call; refused: %j",
  async (isRefused) => {
    await signIn('jan');
    const onSuccess = jest.fn();
    async function mutationFn() {
      // The customer changes while the call is under way, so its result belongs to somebody who is
      // no longer signed in.
      await signIn('anna');
      if (isRefused) throw new Error('Refused');
    }
    const mutation = await mountHook(() => useUserMutation({ mutationFn, onSuccess }));
    await mutation().mutateAsync();
    expect(onSuccess).not.toHaveBeenCalled();
    expect(toasts()).toEqual([]);
  },
);

test('a failure in the background is reported only', async () => {
  const queryFn = () => Promise.reject(new Error('Broken'));
  const query = await mountHook(() =>
    useUserQuery({ queryKey: ['quiet'], queryFn, enabled: true, failureToast: 'never' }),
  );
  await eventually(() => expect(query().isLoadingError).toBe(true));
  expect([toasts(), reports()]).toEqual([[], [{ tags: { type: '[quiet]' } }]]);
});

test('a failure that the screen tells itself gets a toast only once there is data', async () => {
  const queryFn = jest
    .fn()
    .mockRejectedValueOnce(new Error('Broken'))
    .mockResolvedValueOnce('data')
    .mockRejectedValue(new Error('Broken again'));
  const query = await mountHook(() =>
    useUserQuery({ queryKey: ['told'], queryFn, enabled: true, failureToast: 'once-loaded' }),
  );
  await eventually(() => expect(query().isLoadingError).toBe(true));
  expect([toasts(), reports()]).toEqual([[], [{ tags: { type: '[told]' } }]]);

  await query().refetch();
  // The first refetch has brought data, so this failure is no loading error and "once-loaded" now
  // acts like "always".
  await query().refetch();
  await eventually(() => expect(toasts()).toMatchObject([{ message: translate(UNEXPECTED) }]));
});

test("a query waits for a session, and never shows the previous customer's data", async () => {
  const queryFn = jest.fn().mockResolvedValueOnce('first').mockRejectedValue(new Error('Broken'));
  const useKyc = () => useUserQuery({ queryKey: ['kyc'], queryFn, gcTime: Infinity }).data;
  const data = await mountHook(useKyc);
  // The second shares the query, and may not tell of its failure again.
  await mountHook(useKyc);
  // Leaves time for a wrongly started request to show up before its absence is checked.
  await pause(20);
  expect(queryFn).not.toHaveBeenCalled();

  useAuthStore.setState({ status: 'signIn', token: 'S101' });
  await eventually(() => expect(data()).toBe('first'));

  // The token is part of the cache key, so this opens a new entry without data instead of
  // refetching the first one.
  useAuthStore.setState({ token: 'S102' });
  await eventually(() => expect(toasts()).toMatchObject([{ message: translate(UNEXPECTED) }]));
  expect(data()).toBeUndefined();
  // Two hooks receive the same error object, but it is handled once, and the report's name leaves
  // the token out.
  expect(reports()).toEqual([{ tags: { type: '[kyc]' } }]);
});
