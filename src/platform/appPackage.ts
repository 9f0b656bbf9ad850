import { type DownloadProgress, DownloadTask, File, Paths } from 'expo-file-system';
import { startActivityAsync } from 'expo-intent-launcher';
import { whenInFront } from './whenInFront';

export interface DownloadOptions {
  signal: AbortSignal;
  /** `expected` is -1 when the server does not say. */
  onProgress: (received: number, expected: number) => void;
}

const FLAG_GRANT_READ_URI_PERMISSION = 1;

/** Always the same file, so that old packages do not pile up. */
const packageFile = () => new File(Paths.cache, 'update.apk');

/** The address whose package lies in the file, in part. */
let begun: string | undefined;

/** Rejects unless a file has come whole. The next try goes on where this one stopped. */
export async function downloadPackage(url: string, { signal, onProgress }: DownloadOptions) {
  const destination = packageFile();
  const options = {
    signal,
    onProgress({ bytesWritten, totalBytes }: DownloadProgress) {
      begun = url;
      onProgress(bytesWritten, totalBytes);
    },
  };
  // Asks for the last byte again: a server refuses a range that starts at the file's end.
  const offset = begun === url ? destination.size - 1 : 0;
  const download =
    offset > 0
      ? DownloadTask.fromSavable(
          { url, fileUri: destination.uri, isDirectory: false, resumeData: String(offset) },
          options,
        ).resumeAsync()
      : File.createDownloadTask(url, destination, options).downloadAsync();
  // The task rejects an error status by itself, but takes an answer without a body for a file.
  const file = await download;
  begun = undefined;
  if (!file?.size) throw new Error('The answer holds no package.');
}

/** Rejects when the installer cannot be opened; otherwise waits until the customer has left it. */
export async function openInstaller(): Promise<void> {
  // The customer may have left the app during the download.
  await new Promise<void>(whenInFront);
  // The installer is another app: it may read our cache only by a content address, with leave.
  await startActivityAsync('android.intent.action.VIEW', {
    data: packageFile().contentUri,
    type: 'application/vnd.android.package-archive',
    flags: FLAG_GRANT_READ_URI_PERMISSION,
  });
}
