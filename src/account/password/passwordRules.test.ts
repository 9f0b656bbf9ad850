/*
 * Checks the newness rules through the whole schema: case counts against the old password, but not
 * against the login.
 */
import { useAuthStore } from '@/app/auth';
import { PasswordChangeSchema } from './passwordRules';

beforeEach(() => useAuthStore.setState({ user: { login: 'Jan.Nowak1' } as never }));

test.each([
  ['Nowe1!aa', '', undefined],
  ['Nowe1!aa', 'Nowe1!aa', 'notTheSameAsOldPassword'],
  ['Nowe1!aa', 'nowe1!aa', undefined],
  ['jan.nowaK1', 'Haslo1!a', 'notTheSameAsUsername'],
])('%s after %s: %s', (newValue, oldValue, fault) => {
  const { error } = PasswordChangeSchema.safeParse({ newValue, oldValue });
  // A valid pair has no error, so both sides are undefined.
  expect(error?.issues.map(({ message }) => message.split('.').at(-1))).toEqual(fault && [fault]);
});
