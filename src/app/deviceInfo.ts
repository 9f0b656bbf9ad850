/*
 * Derives the two device headers of a bet from the browser, or from the Android API level where
 * there is no desktop browser.
 */
import { isWebApp } from '@/kit/runMode';
import { type Browser, readBrowser } from '@/platform/browser';
import { androidApiLevel } from '@/platform/device';

/** Sent with every bet, as headers of these names; the spelling is the gateway's. */
export interface DeviceInfo {
  sbplatfrom: 'MOBILE' | 'WEB_BROWSER';
  sbdevice: string;
}

const MIN_DESKTOP_WIDTH = 768;

/**
 * The first match wins: `Chrome/140 Safari/537` fits two rows and gives `chrome`, because that row
 * stands before `safari`.
 */
const BROWSER_NAMES = [
  [/chrome|chromium|crios/i, 'chrome'],
  [/firefox|fxios/i, 'firefox'],
  [/safari/i, 'safari'],
  [/opr\//i, 'opera'],
  [/edg/i, 'edge'],
] as const;

export function describeDevice(browser: Browser | undefined): DeviceInfo {
  // A width of 767 still counts as mobile, 768 does not.
  if (!browser || browser.isTouchDevice || browser.windowWidth < MIN_DESKTOP_WIDTH) {
    return { sbplatfrom: 'MOBILE', sbdevice: `android ${androidApiLevel}` };
  }
  const match = BROWSER_NAMES.find(([pattern]) => pattern.test(browser.userAgent));
  return { sbplatfrom: 'WEB_BROWSER', sbdevice: match?.[1] ?? 'No browser detection' };
}

export const getDeviceInfo = () => describeDevice(isWebApp ? readBrowser() : undefined);
