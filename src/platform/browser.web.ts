/*
 * Reads the browser's traits anew on each call, so a resized window shows.
 */
import type * as Phone from './browser';

export const readBrowser: typeof Phone.readBrowser = () => ({
  userAgent: navigator.userAgent,
  isTouchDevice: navigator.maxTouchPoints > 0,
  windowWidth: window.innerWidth,
});
