/*
 * Pins down how a message splits into its key and values.
 */
import { parseValidationMessage } from './validationMessage';

test.each([
  ['ns:required', 'ns:required', {}],
  ['ns:length|min:8|max:20', 'ns:length', { min: '8', max: '20' }],
  ['ns:time|at:18:30|flag', 'ns:time', { at: '18', flag: undefined }],
])('%s', (message, key, params) => {
  // `toEqual` would let `flag: undefined` pass for a missing key; the strict check does not.
  expect(parseValidationMessage(message)).toStrictEqual({ key, params });
});
