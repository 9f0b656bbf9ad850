/*
 * Downloads the app's package from the operator and checks the progress, the address given to the
 * installer and the resuming of a broken download. Both tests share the onProgress mock.
 */
import { downloadPackage, openInstaller } from '@/platform/appPackage';
import { PACKAGE_PATH } from '../operator/content/appUpdate';
import { device } from './native/bridge';
import { outside } from './outside';

const onProgress = jest.fn();
const download = () =>
  downloadPackage(outside.operator.origin + PACKAGE_PATH, {
    signal: new AbortController().signal,
    onProgress,
  });

test('a new version is downloaded, and the installer gets an address that it may read', async () => {
  await download();
  await openInstaller();

  expect(onProgress).toHaveBeenLastCalledWith(4_000_000, 4_000_000);
  expect(device.intents).toMatchObject([
    { data: expect.stringMatching(/^content:.*\.apk$/), flags: 1 },
  ]);
});

test('a download that broke off goes on where it stopped', async () => {
  const { control } = outside.operator;
  await control.fail({ path: PACKAGE_PATH, drop: 'halfway' });
  await expect(download()).rejects.toThrow();
  expect(onProgress).toHaveBeenLastCalledWith(2_000_000, 4_000_000);

  // Forgets the first attempt, so that calls[0] below belongs to the second.
  onProgress.mockClear();
  await download();
  // A download begun anew would first report less than half.
  expect(onProgress.mock.calls[0][0]).toBeGreaterThan(2_000_000);
  expect(onProgress).toHaveBeenLastCalledWith(4_000_000, 4_000_000);
});
