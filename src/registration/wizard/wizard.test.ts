/*
 * Tests the registration wizard as a pure reducer: each case folds a list of events into one
 * state, starting from the first step, and checks the fields that come out.
 */
import { describeStep, FIRST_STEP, wizardReducer, type WizardEvent } from './wizard';

const play = (events: WizardEvent[]) => events.reduce(wizardReducer, FIRST_STEP);

const phone = { type: 'phone_number', formData: { mobile: '600700800' } } as const;

test('a sign-up starts on its first step', () => {
  expect(describeStep(FIRST_STEP)).toEqual({
    type: 'account',
    stepsCounter: 7,
    isFirstStep: true,
    isLastStep: false,
  });
});

test('going back keeps what a finished step left behind', () => {
  // The last move goes from 2 to 1, so it counts as backward. It brings no finished step, and the
  // data kept from the move before passes through unchanged.
  const back = play([
    { type: 'step-changed', step: 1 },
    { type: 'step-changed', step: 2, finished: phone },
    { type: 'step-changed', step: 1 },
  ]);
  expect(back).toMatchObject({ stepNumber: 1, isNextStep: false });
  expect(back.stepsData).toEqual({ phone_number: { formData: { mobile: '600700800' } } });
});

test('a lost answer is remembered until the sign-up goes on', () => {
  const lost = play([{ type: 'step-changed', step: 6 }, { type: 'answer-lost' }]);
  expect(lost).toMatchObject({ stepNumber: 6, mayBeRegistered: true });
  // Any step change resets the flag, while the lost answer itself leaves the step number at 6.
  expect(wizardReducer(lost, { type: 'step-changed', step: 7 }).mayBeRegistered).toBe(false);
});

test('the last step ends the sign-up where it stands', () => {
  const done = play([
    { type: 'step-changed', step: 7 },
    { type: 'registration-done', finished: phone },
  ]);
  // This event carries no step, so the number stays 7, which equals the steps counter and
  // therefore counts as last.
  expect(done).toMatchObject({ stepNumber: 7, isStepsDone: true, stepsData: { phone_number: {} } });
  expect(describeStep(done).isLastStep).toBe(true);
});
