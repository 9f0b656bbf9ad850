/*
 * Runs the version check against the test operator and reads the outcome from the store. The first
 * tests cover answers that come after the caller's patience has run out, the last one odd fields
 * in an answer.
 */
import { recordedCalls } from '@/platform/recorder';
import { eventually } from '@/testing/mount';
import { withOperator } from '@/testing/operator';
import { refetchMobileVersion, useMobileVersion } from './mobileVersion';

jest.mock('@/platform/appVersion', () => ({ appVersion: '1.0.0' }));
const operator = withOperator();
const VERSION = '/api/mobile/version';

afterEach(() => jest.useRealTimers());

/** The app's clock jumps ahead of a request that takes `delay` real milliseconds. */
async function askInVain(delay: number, answer: object = {}) {
  await operator.control.fail({ path: VERSION, delay, ...answer });
  // These stay real, so promises and the request itself can move on while the timers are faked.
  jest.useFakeTimers({ doNotFake: ['nextTick', 'queueMicrotask', 'setImmediate'] });
  const asked = refetchMobileVersion();
  // Equals PATIENCE_MS, so the wait ends with the error before the delayed answer arrives.
  jest.advanceTimersByTime(5000);
  await asked;
  jest.useRealTimers();
  expect(useMobileVersion.getState()).toMatchObject({ isFetched: true, hasError: true });
}

test('the splash is held after five seconds, and a late answer still ends it', async () => {
  await askInVain(300);
  await eventually(() =>
    expect(useMobileVersion.getState()).toMatchObject({
      hasError: false,
      isAppVersionChecked: true,
    }),
  );
});

test('a late failure does not hold the splash again once a newer request was answered', async () => {
  // This request is still under way when the next line starts a newer one, since the shared
  // promise was over with the patience.
  await askInVain(300, { status: 500 });
  await refetchMobileVersion();
  // The report shows that the late failure has really arrived. Checking hasError sooner would
  // prove nothing. The second request starts with an error already set, so it would not report.
  await eventually(() => expect(recordedCalls('reporter', 'captureException')).toHaveLength(1));
  expect(useMobileVersion.getState().hasError).toBe(false);
});

const downloadUrl = 'https://operator/app.apk';

// The changelogs do not fit their schema and are dropped, while the verdict and a valid
// downloadUrl are kept.
test.each([
  [
    { updateStatus: 'LATEST', latestVersion: null, downloadUrl: null, changelog: '' },
    { isAppVersionChecked: true },
  ],
  [
    { updateStatus: 'REQUIRED', latestVersion: 1.1, downloadUrl, changelog: { title: null } },
    { isUpdateRequired: true, downloadUrl, changelog: undefined },
  ],
])('an odd field beside the verdict costs only itself: %j', async (version, read) => {
  await operator.control.set({ version });
  await refetchMobileVersion();
  expect(useMobileVersion.getState()).toMatchObject({ hasError: false, ...read });
});
