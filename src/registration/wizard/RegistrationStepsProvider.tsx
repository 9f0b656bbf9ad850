import { useReducer, type ReactNode } from 'react';
import { createRequiredContext } from '@/kit/hooks';
import {
  describeStep,
  FIRST_STEP,
  wizardReducer,
  type FinishedStep,
  type WizardState,
} from './wizard';

export interface RegistrationSteps extends WizardState, ReturnType<typeof describeStep> {
  /** Goes to a step; with `finished`, it first keeps what that step leaves behind. */
  changeStep: (step: number, finished?: FinishedStep) => void;
  registrationDone: (finished: FinishedStep) => void;
}

const [RegistrationStepsContext, useRegistrationSteps] = createRequiredContext<RegistrationSteps>(
  'RegistrationStepsProvider',
);

export { useRegistrationSteps };

/** Holds the sign-up for as long as its screen is open. Nothing of it is stored on the device. */
export function RegistrationStepsProvider({ children }: { children: ReactNode }) {
  const [state, dispatch] = useReducer(wizardReducer, FIRST_STEP);
  const steps: RegistrationSteps = {
    ...state,
    ...describeStep(state),
    changeStep: (step, finished) => dispatch({ type: 'step-changed', step, finished }),
    registrationDone: (finished) => dispatch({ type: 'registration-done', finished }),
  };
  return <RegistrationStepsContext value={steps}>{children}</RegistrationStepsContext>;
}
