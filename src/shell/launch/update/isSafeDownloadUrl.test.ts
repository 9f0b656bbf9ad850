/*
 * Pins which download addresses pass for an operator on https and for one on plain http.
 */
import { isSafeDownloadUrl } from './isSafeDownloadUrl';

// The two operators differ only on the http row.
test.each([
  ['https://cdn.example/a.apk', true, true],
  ['http://cdn.example/a.apk', false, true],
  ['file:///sdcard/a.apk', false, false],
  ['/a.apk', false, false],
])('%s: %s for an https operator, %s for a local one', (url, forReal, forLocal) => {
  expect(isSafeDownloadUrl(url, 'https://operator.example')).toBe(forReal);
  expect(isSafeDownloadUrl(url, 'http://localhost:4000')).toBe(forLocal);
});
