import type * as Phone from './appPackage';
import { record } from './recorder';

let received = 0;

/** Counts the bytes and keeps none. */
export const downloadPackage: typeof Phone.downloadPackage = async (
  url,
  { signal, onProgress },
) => {
  received = 0;
  const { status, body, headers } = await fetch(url, { signal });
  if (status !== 200 || !body) throw new Error(`The package was answered with ${status}.`);

  const reader = body.getReader();
  for (let piece = await reader.read(); !piece.done; piece = await reader.read()) {
    received += piece.value.length;
    onProgress(received, Number(headers.get('content-length') ?? -1));
  }
  if (received === 0) throw new Error('The answer holds no package.');
};

export const openInstaller: typeof Phone.openInstaller = () => {
  record('installer', 'open', received);
  return Promise.resolve();
};
