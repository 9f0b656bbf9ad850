import { initialState, useAuthStore } from '@/app/auth';
import { attemptSignIn } from './attemptSignIn';

beforeEach(() => useAuthStore.setState(initialState));

/** A sign-in that learns at its late answer whether it has been overtaken. */
function start(answer: Promise<void>, isByPassword = true) {
  return new Promise<boolean>((resolve, reject) => {
    attemptSignIn(
      async (isOvertaken) => {
        await answer;
        resolve(isOvertaken());
      },
      { isByPassword },
    ).then(() => resolve(true), reject);
  });
}

const refuse = async () => Promise.reject(new Error('refused'));

test('a sign-in by password overtakes all that were sent before, and silences their failures', async () => {
  const answer = Promise.resolve();
  const passkey = start(answer, false);
  const first = start(answer);
  const refused = start(refuse());
  const last = start(answer);
  expect(await Promise.all([passkey, first, refused, last])).toEqual([true, true, true, false]);
});

test('the last one fails aloud, unless somebody has signed in by now', async () => {
  await expect(start(refuse())).rejects.toThrow('refused');
  const late = start(refuse());
  useAuthStore.setState({ status: 'signIn', token: 'of another sign-in' });
  expect(await late).toBe(true);
});
