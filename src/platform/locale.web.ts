/*
 * Takes the locale that the browser's date formatting settles on by default.
 */
import type * as Phone from './locale';

export const getDeviceLocale: typeof Phone.getDeviceLocale = () =>
  Intl.DateTimeFormat().resolvedOptions().locale;
