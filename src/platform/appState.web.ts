/*
 * Takes a hidden page for the background. Without a document the app counts as in front, and the
 * listener is never called.
 */
import type * as Phone from './appState';

export const isInBackground: typeof Phone.isInBackground = () =>
  globalThis.document?.hidden ?? false;

export const watchBackground: typeof Phone.watchBackground = (listener) => {
  const tell = () => listener(isInBackground());
  globalThis.document?.addEventListener('visibilitychange', tell);
  return () => globalThis.document?.removeEventListener('visibilitychange', tell);
};
