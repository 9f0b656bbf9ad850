import type * as Phone from './pressKeys';

/** By role, what the stand-in for the phone's components leaves to the browser's own elements. */
const KEYS: Record<string, string> = {
  link: 'Enter',
  checkbox: ' ',
  radio: ' ',
  switch: ' ',
  tab: ' ',
};

// While capturing, because the components keep their keys to themselves.
export const listenToPressKeys: typeof Phone.listenToPressKeys = () =>
  globalThis.document?.addEventListener('keydown', pressByKey, { capture: true });

function pressByKey(event: KeyboardEvent) {
  const { target, key, repeat } = event;
  if (!(target instanceof HTMLElement) || target.matches('a[href], button, input')) return;
  if (KEYS[target.role ?? ''] !== key) return;
  // Else the space bar would scroll the page.
  event.preventDefault();
  if (!repeat) target.click();
}
