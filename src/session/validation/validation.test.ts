import { useToastStore } from '@/kit/toasts';
import { withOperator } from '@/testing/operator';
import { isFieldUnique } from './uniqueness';
import { EmailSchema, PasswordSchema, UNIQUES, ZodBaseEmail } from '.';

const operator = withOperator();
const UNIQUE_PATH = '/rest/kelvaro/customer/validators/unique';

const ruleOf = (message: string) => message.replace(/\|.*/, '').split('.').at(-1);

test.each([
  ['Haslo1!a', []],
  ['Haslo1!a ', []],
  ['Hasl1!a ', ['minLength']],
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
  expect(ZodBaseEmail.safeParse(email).data).toBe(isValid ? email.trim() : undefined);
});

test('typing asks once, about the last value, and every call settles', async () => {
  const isFree = isFieldUnique(UNIQUES.LOGIN_NAME);
  expect(await Promise.all(['j', 'ja', 'jan'].map(isFree))).toEqual([true, true, false]);
  expect(await operator.control.requests({ path: UNIQUE_PATH })).toHaveLength(1);
});

test('a value cannot change the path', async () => {
  expect(await isFieldUnique(UNIQUES.LOGIN_NAME)('../jan?x')).toBe(true);
});

test.each([
  [{ drop: 'before' }, 'notChecked'],
  [{ status: 503 }, 'notChecked'],
  [{ code: 500 }, 'notChecked'],
  [{ code: 423 }, 'emailTaken'],
  [{ body: { code: 200, data: false, messageKey: 'email.taken' } }, 'emailTaken'],
] as const)('a check that ends with %j: %s', async (failure, rule) => {
  useToastStore.setState({ toasts: [] });
  await operator.control.fail({ path: UNIQUE_PATH, ...failure });
  const { error } = await EmailSchema.safeParseAsync('nobody@example.com');
  expect(error?.issues.map(({ message }) => ruleOf(message))).toEqual([rule]);
  // Only somebody who has an account is sent to sign in.
  expect(useToastStore.getState().toasts).toHaveLength(rule === 'emailTaken' ? 1 : 0);
});

test('a taken address offers the way to sign in', async () => {
  useToastStore.setState({ toasts: [] });
  const { error } = await EmailSchema.safeParseAsync('jan@example.com');
  expect(error?.issues.map(({ message }) => ruleOf(message))).toEqual(['emailTaken']);
  expect(useToastStore.getState().toasts).toMatchObject([
    { links: { 0: { href: '/login' }, 1: { href: '/forgot-password' } } },
  ]);
});

test('nobody is sent to sign in with an address on which they have typed on', async () => {
  useToastStore.setState({ toasts: [] });
  await operator.control.fail({ path: UNIQUE_PATH, delay: 900 });
  const early = EmailSchema.safeParseAsync('jan@example.com');
  await new Promise((resolve) => setTimeout(resolve, 600));
  await Promise.all([early, EmailSchema.safeParseAsync('jan@example.com.pl')]);
  expect(useToastStore.getState().toasts).toEqual([]);
});

test('an address that was never filled in is missing, not valid', async () => {
  const { error } = await EmailSchema.safeParseAsync(undefined);
  expect(ruleOf(error?.issues[0]?.message ?? '')).toBe('required');
});
