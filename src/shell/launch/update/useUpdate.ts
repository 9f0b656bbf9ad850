import { useEffect, useRef, useState } from 'react';
import { isSafeAddress } from '@/app/safeAddress';
import { downloadPackage, openInstaller } from '@/platform/appPackage';
import { useMobileVersion } from '../mobileVersion';

type Update =
  | { step: 'asking' | 'handed-over' | 'failed' }
  | { step: 'downloading'; progress: number };

export function useUpdate() {
  const downloadUrl = useMobileVersion((version) => version.downloadUrl);
  const [update, setUpdate] = useState<Update>({ step: 'asking' });
  const download = useRef<AbortController>(undefined);
  useEffect(() => () => download.current?.abort(), []);

  function onUpdate() {
    // A second tap would write into the same file.
    if (!downloadUrl || download.current) return;
    download.current = new AbortController();
    install(downloadUrl, download.current.signal, setUpdate).catch(() => {
      download.current = undefined;
      setUpdate({ step: 'failed' });
    });
  }

  return { update, onUpdate };
}

async function install(url: string, signal: AbortSignal, tell: (update: Update) => void) {
  if (!isSafeAddress(url)) throw new Error('The address is not safe.');
  tell({ step: 'downloading', progress: 0 });
  await downloadPackage(url, {
    signal,
    onProgress: (received, expected) =>
      tell({ step: 'downloading', progress: expected > 0 ? Math.min(received / expected, 1) : 0 }),
  });
  if (signal.aborted) return;
  tell({ step: 'handed-over' });
  await openInstaller();
}
