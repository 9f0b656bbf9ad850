import { downloadPackage, openInstaller } from '@/platform/appPackage';
import { PACKAGE_PATH } from '../operator/content/appUpdate';
import { device } from './native/bridge';
import { outside } from './outside';

test('a new version is downloaded, and the installer gets an address that it may read', async () => {
  const onProgress = jest.fn();
  const { signal } = new AbortController();
  await downloadPackage(outside.operator.origin + PACKAGE_PATH, { signal, onProgress });
  await openInstaller();

  expect(onProgress).toHaveBeenLastCalledWith(4_000_000, 4_000_000);
  expect(device.intents).toMatchObject([
    { data: expect.stringMatching(/^content:.*\.apk$/), flags: 1 },
  ]);
});
