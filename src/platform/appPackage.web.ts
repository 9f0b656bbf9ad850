/*
 * Downloads the package only to count its bytes and report progress, storing none of them. The
 * count and its address outlive a failed call, so the next call for the same address asks only for
 * the rest; opening the installer just records the count.
 */
import type * as Phone from './appPackage';
import { record } from './recorder';

let received = 0;
/** The address whose package has come in part. */
let begun: string | undefined;

/** Counts the bytes and keeps none. */
export const downloadPackage: typeof Phone.downloadPackage = async (
  url,
  { signal, onProgress },
) => {
  if (begun !== url) received = 0;
  const range = received > 0 ? { range: `bytes=${received}-` } : undefined;
  const { status, body, headers } = await fetch(url, { signal, headers: range });
  if (![200, 206].includes(status) || !body) {
    throw new Error(`The package was answered with ${status}.`);
  }
  if (status === 200) received = 0;
  // A 206 gives the length of the rest alone: with 400 bytes counted and 600 to come, this makes
  // 1000.
  const expected = received + Number(headers.get('content-length'));

  const reader = body.getReader();
  for (let piece = await reader.read(); !piece.done; piece = await reader.read()) {
    begun = url;
    received += piece.value.length;
    onProgress(received, expected);
  }
  begun = undefined;
  if (received === 0) throw new Error('The answer holds no package.');
};

export const openInstaller: typeof Phone.openInstaller = () => {
  record('installer', 'open', received);
  return Promise.resolve();
};
