/*
 * Mounts the effects inside the real steps provider, sets an auth state just before the unmount,
 * and compares what the recorder has of the calls to analytics.
 */
import { initialState, useAuthStore } from '@/app/auth';
import { forgetRecordedCalls, recordedCalls } from '@/platform/recorder';
import { mount } from '@/testing/mount';
import { RegistrationStepsProvider } from '../wizard/RegistrationStepsProvider';
import { RegistrationEffects } from './RegistrationEffects';

const session = { token: 'S201', status: 'signIn' } as const;

// The last column lists the arguments of each `setUserId` call: `[[null]]` is one call with null,
// `[]` is no call.
test.each([
  ['forgets a visitor who gave up', initialState, [[null]]],
  ['keeps a customer who has just been signed in', session, []],
])('analytics %s', async (_, stateAtTheEnd, calls) => {
  forgetRecordedCalls();
  const screen = await mount(
    <RegistrationStepsProvider>
      <RegistrationEffects />
    </RegistrationStepsProvider>,
  );
  // Set only now because the cleanup reads the store at the unmount.
  useAuthStore.setState(stateAtTheEnd);
  await screen.unmount();

  const argsOf = (method: string) => recordedCalls('analytics', method).map(({ args }) => args);
  expect(argsOf('setUserId')).toEqual(calls);
  expect(argsOf('logEvent')).toEqual([['registration_step_account', {}]]);
});
