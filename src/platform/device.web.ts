import type * as Phone from './device';

/** The browser plays a phone with Android 14. */
export const androidApiLevel: typeof Phone.androidApiLevel = 34;
