/*
 * Checks each text size twice, with letters enlarged by the system and by the app. For 2, the
 * system doubles the 0.65 and also ends at 1.3.
 */
import { getTextScales } from './textScale';

test.each([
  ['usual', 1, { letterScale: 1, boxScale: 1 }, 1],
  ['smaller', 0.85, { letterScale: 1, boxScale: 1 }, 0.85],
  ['the largest that the app follows', 1.3, { letterScale: 1, boxScale: 1.3 }, 1.3],
  ['larger still', 2, { letterScale: 0.65, boxScale: 1.3 }, 1.3],
])('a text size that is %s (%d)', (_, textScale, onPhone, inBrowser) => {
  expect(getTextScales(textScale, true)).toEqual(onPhone);
  expect(getTextScales(textScale, false)).toEqual({ ...onPhone, letterScale: inBrowser });
});
