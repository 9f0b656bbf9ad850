import type * as Phone from './textScale';

export const isTextScaledBySystem: typeof Phone.isTextScaledBySystem = false;

/** A browser has no such setting; `localStorage.textScale = '1.3'` and a reload stand for it. */
export const getTextScale: typeof Phone.getTextScale = () =>
  Number(globalThis.localStorage?.textScale) || 1;

export const watchTextScale: typeof Phone.watchTextScale = () => () => {};
