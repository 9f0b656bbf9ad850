import type * as Phone from './device';

/** The browser stands in for a phone with Android 14. */
export const androidApiLevel: typeof Phone.androidApiLevel = 34;
