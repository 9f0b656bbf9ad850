import { useReducer, useState, type ReactNode } from 'react';
import { createRequiredContext } from '@/kit/hooks';
import type { ResumedSignUp } from './resume';
import {
  describeStep,
  FIRST_STEP,
  wizardReducer,
  type FinishedStep,
  type WizardState,
} from './wizard';

interface RegistrationSteps extends WizardState, ReturnType<typeof describeStep> {
  /** Goes to a step; with `finished`, it first keeps what that step leaves behind. */
  changeStep: (step: number, finished?: FinishedStep) => void;
  registrationDone: (finished: FinishedStep) => void;
  noteLostAnswer: () => void;
}

const [RegistrationStepsContext, useRegistrationSteps] = createRequiredContext<RegistrationSteps>(
  'RegistrationStepsProvider',
);

export { useRegistrationSteps };

interface RegistrationStepsProviderProps {
  /** An unfinished sign-up, once it has been fetched. */
  resumed?: ResumedSignUp;
  children: ReactNode;
}

/** Holds the sign-up for as long as its screen is open. Nothing of it is stored on the device. */
export function RegistrationStepsProvider({ resumed, children }: RegistrationStepsProviderProps) {
  const [state, dispatch] = useReducer(wizardReducer, FIRST_STEP);
  const changeStep = (step: number, finished?: FinishedStep) =>
    dispatch({ type: 'step-changed', step, finished });

  // While rendering: an effect would first show the empty form of a new sign-up.
  const [applied, setApplied] = useState<ResumedSignUp>();
  if (resumed && resumed !== applied) {
    setApplied(resumed);
    changeStep(resumed.step, resumed.finished);
  }

  const steps: RegistrationSteps = {
    ...state,
    ...describeStep(state),
    changeStep,
    registrationDone: (finished) => dispatch({ type: 'registration-done', finished }),
    noteLostAnswer: () => dispatch({ type: 'answer-lost' }),
  };
  return <RegistrationStepsContext value={steps}>{children}</RegistrationStepsContext>;
}
