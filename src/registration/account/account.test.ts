/*
 * Runs the account schema on sample values and compares the last word of each field's first
 * message, so the kind of error counts and not its wording. Names are checked one field at a time
 * and synchronously; whole accounts are parsed asynchronously with the test operator in place.
 */
import { hasText } from '@/app/i18n';
import { withOperator } from '@/testing/operator';
import { accountPasswordRules, AccountSchema } from './accountSchema';

/**
 * Valid as it stands, which the case without changes proves; every other case spoils a few fields
 * of it.
 */
const account = {
  firstName: 'Anna',
  lastName: 'Lis',
  gender: 'FEMALE',
  loginName: 'anna.lis_1',
  password: 'Haslo1!a',
  email: 'anna.lis@example.com',
  nationality: 'PL',
  regulations: true,
};

/** The last word of what the form shows under a field. */
function ruleOf(issues: { message: string }[] = []) {
  // 'vm_common:registrationForm.firstName.errors.minLength|minLength:3' is cut at the bar and then
  // at the dots, leaving 'minLength'. Without issues the result is ''.
  const [key = ''] = issues[0]?.message.split('|') ?? [];
  expect(key === '' || hasText(key)).toBe(true);
  return key.split('.').at(-1);
}

// 'Li' is one letter short of 3, and 46 letters are one over 45. Accents typed apart are joined
// before the check. The typographic apostrophe passes only in a last name.
test.each([
  ['Łucja', '', ''],
  [' Anna-Maria ', '', ''],
  ['Anna\u00a0Maria', '', ''],
  ['Anna  Maria', '', ''],
  ['Ro\u0301z\u0307a', '', ''],
  ['O’Brien', 'onlyPolishChars', ''],
  ['Noël', 'onlyPolishChars', 'onlyPolishChars'],
  ['', 'required', 'required'],
  ['Li', 'minLength', 'minLength'],
  ['A'.repeat(46), 'maxLength', 'maxLength'],
  ['Jan2', 'noNumbers', 'noNumbers'],
  ['Jan_Jan', 'noSpecialChars', 'noSpecialChars'],
  ['Anna--Maria', 'invalidStructure', 'invalidStructure'],
  ['Anna`', 'noSpecialChars', 'invalidStructure'],
])('"%s" as a first name: %s, as a last name: %s', (name, asFirst, asLast) => {
  const { firstName, lastName } = AccountSchema.shape;
  expect(ruleOf(firstName.safeParse(name).error?.issues)).toBe(asFirst);
  expect(ruleOf(lastName.safeParse(name).error?.issues)).toBe(asLast);
});

test('an empty password meets none of the rules under it', () => {
  // '' does differ from 'anna', so the rule about the login has to turn down an empty password
  // explicitly.
  expect(accountPasswordRules.filter(({ validator }) => validator('', 'anna'))).toEqual([]);
});

describe('with the server', () => {
  withOperator();

  test.each([
    [{}, {}],
    [
      { loginName: '', gender: undefined, regulations: false },
      { loginName: 'required', gender: 'required', regulations: 'required' },
    ],
    [
      { loginName: 'jan', email: 'jan@example.com' },
      { loginName: 'usernameTaken', email: 'emailTaken' },
    ],
    [{ loginName: 'Haslo1_a', password: 'Haslo1_a' }, { password: 'notTheSameAsUsername' }],
  ])('an account with %j is refused for %j', async (changed, rules) => {
    const { error } = await AccountSchema.safeParseAsync({ ...account, ...changed });
    const names = new Set(error?.issues.map(({ path }) => String(path[0])));
    // A field may break several rules, as an empty login does; only its first issue is compared.
    const found = [...names].map((name) => [
      name,
      ruleOf(error?.issues.filter(({ path }) => path[0] === name)),
    ]);
    expect(Object.fromEntries(found)).toEqual(rules);
  });
});
