/*
 * Compares the last part of the error key for valid, empty, short, mistyped and foreign numbers.
 */
import { KycBankAccountSchema } from './bankAccountForm';

test.each([
  ['61 1090 1014 0000 0712 1981 2874', undefined],
  ['PL61109010140000071219812874', undefined],
  ['', 'required'],
  ['61 1090 1014 0000 0712 1981 287', 'invalid'],
  ['61 1090 1014 0000 0712 1981 2875', 'invalid'],
  ['DE89370400440532013000', 'invalid'],
])('the account number "%s": %s', (value, message) => {
  // An empty text breaks both rules; "required" is declared first, so it is the first issue.
  const issue = KycBankAccountSchema.safeParse({ value }).error?.issues[0];
  expect(issue?.message.split('.').at(-1)).toBe(message);
});
