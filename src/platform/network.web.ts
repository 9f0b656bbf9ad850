/*
 * Reports the browser's onLine flag at once and on each change, without a type; a missing flag
 * counts as connected.
 */
import type * as Phone from './network';

export const watchNetwork: typeof Phone.watchNetwork = (listener) => {
  const tell = () => listener(globalThis.navigator?.onLine ?? true);
  tell();
  globalThis.addEventListener?.('online', tell);
  globalThis.addEventListener?.('offline', tell);
};
