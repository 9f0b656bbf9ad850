import { useToastStore } from '@/kit/toasts';
import { withOperator } from '@/testing/operator';
import { EmailSchema, isFieldUnique, PasswordSchema, UNIQUES, ZodBaseEmail } from '.';

const operator = withOperator();
const UNIQUE_PATH = '/rest/kelvaro/customer/validators/unique';

const ruleOf = (message: string) => message.replace(/\|.*/, '').split('.').at(-1);

test.each([
  ['Haslo1!a', []],
  ['Hasl1!a', ['minLength']],
  ['Haslo1!aHaslo1!aHaslo', ['maxLength']],
  ['haslo!!a', ['containNumber', 'containUppercase']],
  ['HASLO1`A', ['containLowercase']],
  ['Haslo1|a', ['containSpecialChar', 'onlyAlphanumeric']],
  ['Hasło1!a', ['onlyAlphanumeric']],
  ['Haslo 1!', ['onlyAlphanumeric']],
])('the password %s breaks %j', (password, rules) => {
  const issues = PasswordSchema.safeParse(password).error?.issues ?? [];
  expect(issues.map(({ message }) => ruleOf(message))).toEqual(rules);
});

test.each([
  ['ab@c.d', true],
  [' jan@example.com ', true],
  [`${'a'.repeat(64)}@example.com`, true],
  [`${'a'.repeat(65)}@example.com`, false],
  ['a@c.d', false],
  ['jan@example', false],
  ['j..an@example.com', false],
  ['jan@-example.com', false],
])('"%s" is an e-mail address: %s', (email, isValid) => {
  expect(ZodBaseEmail.safeParse(email).success).toBe(isValid);
});

test('typing asks once, about the last value, and every call settles', async () => {
  const isFree = isFieldUnique(UNIQUES.LOGIN_NAME);
  expect(await Promise.all(['j', 'ja', 'jan'].map(isFree))).toEqual([true, true, false]);
  expect(await operator.control.requests({ path: UNIQUE_PATH })).toHaveLength(1);
});

test('a value cannot change the path, and an unanswered question counts as taken', async () => {
  const isFree = isFieldUnique(UNIQUES.LOGIN_NAME);
  expect(await isFree('../jan?x')).toBe(true);

  await operator.control.fail({ path: UNIQUE_PATH, drop: 'before' });
  expect(await isFree('nobody')).toBe(false);
});

test('a taken address offers the way to sign in', async () => {
  const { error } = await EmailSchema.safeParseAsync('jan@example.com');
  expect(error?.issues.map(({ message }) => ruleOf(message))).toEqual(['emailTaken']);
  expect(useToastStore.getState().toasts).toMatchObject([
    { links: { 0: { href: '/login' }, 1: { href: '/forgot-password' } } },
  ]);
});

test('an address that was never filled in is missing, not valid', async () => {
  const { error } = await EmailSchema.safeParseAsync(undefined);
  expect(ruleOf(error?.issues[0]?.message ?? '')).toBe('required');
});

test('a "no" that comes with a message key is taken', async () => {
  const body = { code: 200, data: false, messageKey: 'login.taken' };
  await operator.control.fail({ path: UNIQUE_PATH, body });
  expect(await isFieldUnique(UNIQUES.LOGIN_NAME)('nobody')).toBe(false);
});
