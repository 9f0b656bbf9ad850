import { File, Paths } from 'expo-file-system';
import { startActivityAsync } from 'expo-intent-launcher';

export interface DownloadOptions {
  signal: AbortSignal;
  /** `expected` is -1 when the server does not say. */
  onProgress: (received: number, expected: number) => void;
}

const FLAG_GRANT_READ_URI_PERMISSION = 1;

/** Always the same file, so that old packages do not pile up. */
const packageFile = () => new File(Paths.cache, 'update.apk');

/** Rejects unless a file has come whole. */
export async function downloadPackage(url: string, { signal, onProgress }: DownloadOptions) {
  const task = File.createDownloadTask(url, packageFile(), {
    signal,
    onProgress: ({ bytesWritten, totalBytes }) => onProgress(bytesWritten, totalBytes),
  });
  // The task rejects an error status by itself, but takes an answer without a body for a file.
  const file = await task.downloadAsync();
  if (!file?.size) throw new Error('The answer holds no package.');
}

/** Rejects when the installer cannot be opened; otherwise waits until the customer has left it. */
export async function openInstaller(): Promise<void> {
  // The installer is another app: it may read our cache only by a content address, with leave.
  await startActivityAsync('android.intent.action.VIEW', {
    data: packageFile().contentUri,
    type: 'application/vnd.android.package-archive',
    flags: FLAG_GRANT_READ_URI_PERMISSION,
  });
}
