// The first match wins, and most browsers name several of these.
const BROWSER_MARKS = [
  ['chrome', /chrome/i],
  ['firefox', /firefox/i],
  ['safari', /safari/i],
  ['microsoft', /edg/i],
  ['opera', /opera|opr/i],
  ['mozilla', /mozilla/i],
] as const;

const AUTH_CHANNELS = {
  DESKTOP: 'desktop',
  MOBILE: 'mobile',
  ANDROID: 'androidApp',
  IOS: 'iosApp',
} as const;

const AUTH_DEVICES = {
  DESKTOP: 'desktop',
  IPHONE: 'iphone',
  IPAD: 'ipad',
  TABLET: 'tablet',
  PHONE: 'phone',
} as const;

/** How the account platform is told where a sign-in or a registration comes from. */
export function getDevice() {
  // A phone has no user agent, and the platform expects the word "undefined" then.
  const userAgent = globalThis.navigator?.userAgent ?? '';
  const browser = BROWSER_MARKS.find(([, mark]) => mark.test(userAgent))?.[0] ?? 'undefined';
  return { browser, channel: AUTH_CHANNELS.ANDROID, device: AUTH_DEVICES.PHONE };
}
