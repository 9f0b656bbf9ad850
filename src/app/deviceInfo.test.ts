/*
 * Checks how touch support, width and user agent decide the two headers of a bet.
 */
import { describeDevice } from './deviceInfo';

/**
 * Exactly as wide as a desktop must be, so a row that changes one field shows that field's effect
 * alone.
 */
const desktop = { userAgent: 'Gecko Firefox/140', isTouchDevice: false, windowWidth: 768 };

test.each([
  [undefined, 'MOBILE', 'android 34'],
  [{ ...desktop, isTouchDevice: true }, 'MOBILE', 'android 34'],
  [{ ...desktop, windowWidth: 767 }, 'MOBILE', 'android 34'],
  [desktop, 'WEB_BROWSER', 'firefox'],
  [{ ...desktop, userAgent: 'Chrome/140 Safari/537' }, 'WEB_BROWSER', 'chrome'],
  [{ ...desktop, userAgent: 'Lynx' }, 'WEB_BROWSER', 'No browser detection'],
])('a bet from %j is marked %s, %s', (browser, sbplatfrom, sbdevice) => {
  expect(describeDevice(browser)).toEqual({ sbplatfrom, sbdevice });
});
