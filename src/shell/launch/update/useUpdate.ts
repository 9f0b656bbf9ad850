/*
 * Runs the update as a chain of steps: asking, downloading, then handed-over or failed. A press
 * starts install, which finds the address, downloads the package and opens the installer, and
 * tells each step to the state. The abort controller in the ref is both the lock against a second
 * run and the means to stop the download on unmount.
 */
import { useEffect, useRef, useState } from 'react';
import { isSafeAddress } from '@/app/safeAddress';
import { downloadPackage, openInstaller } from '@/platform/appPackage';
import { refetchMobileVersion, useMobileVersion } from '../mobileVersion';

type Update =
  | { step: 'asking' | 'handed-over' | 'failed' }
  | { step: 'downloading'; progress: number };

export function useUpdate() {
  const [update, setUpdate] = useState<Update>({ step: 'asking' });
  const download = useRef<AbortController>(undefined);
  useEffect(() => () => download.current?.abort(), []);

  function onUpdate() {
    // A second tap would write into the same file.
    if (download.current) return;
    download.current = new AbortController();
    install(download.current.signal, setUpdate).catch(() => {
      // Frees the lock, so that a press after a failure starts anew.
      download.current = undefined;
      setUpdate({ step: 'failed' });
    });
  }

  return { update, onUpdate };
}

async function install(signal: AbortSignal, tell: (update: Update) => void) {
  tell({ step: 'downloading', progress: 0 });
  await downloadPackage(await findAddress(), {
    signal,
    // With 30 received of 120 expected the progress is 0.25. An expected size of 0 gives 0 instead
    // of a division by zero, and the cap holds at 1.
    onProgress: (received, expected) =>
      tell({ step: 'downloading', progress: expected > 0 ? Math.min(received / expected, 1) : 0 }),
  });
  // A download that ends after the unmount must not bring up the installer.
  if (signal.aborted) return;
  tell({ step: 'handed-over' });
  await openInstaller();
}

async function findAddress() {
  // Reads the store afresh on each call, since the refetch between the two calls may have filled
  // in the address.
  const readAddress = () => useMobileVersion.getState().downloadUrl;
  // The operator may have told of the version before the package was in its place.
  if (!readAddress()) await refetchMobileVersion();
  const url = readAddress();
  if (!url || !isSafeAddress(url)) throw new Error('There is no safe address.');
  return url;
}
