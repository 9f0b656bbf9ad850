/*
 * Checks which schemes isSafeAddress accepts for an https operator and for a local http one. The
 * origin is passed in, so the build's own setting plays no part.
 */
import { isSafeAddress } from './safeAddress';

test.each([
  ['https://cdn.example/a.apk', true, true],
  ['http://cdn.example/a.apk', false, true],
  ['file:///sdcard/a.apk', false, false],
  ['javascript:alert(1)', false, false],
  ['/a.apk', false, false],
])('%s: %s for an https operator, %s for a local one', (address, forReal, forLocal) => {
  expect(isSafeAddress(address, 'https://operator.example')).toBe(forReal);
  expect(isSafeAddress(address, 'http://localhost:4000')).toBe(forLocal);
});
