import {
  REGISTRATION_TYPES,
  type RegistrationStepData,
  type StepsData,
  type StepType,
} from './stepsData';

export interface WizardState {
  stepNumber: number;
  /** The last move went forward. */
  isNextStep: boolean;
  /** The last step has succeeded: nothing is left to lose. */
  isStepsDone: boolean;
  /** The whole registration was sent and no answer came: the account may be ready. */
  mayBeRegistered: boolean;
  stepsData: StepsData;
}

export type FinishedStep = {
  [Type in StepType]: { type: Type } & RegistrationStepData<Type>;
}[StepType];

export type WizardEvent =
  | { type: 'step-changed'; step: number; finished?: FinishedStep }
  | { type: 'registration-done'; finished: FinishedStep }
  | { type: 'answer-lost' };

export const FIRST_STEP: WizardState = {
  stepNumber: 0,
  isNextStep: true,
  isStepsDone: false,
  mayBeRegistered: false,
  stepsData: {},
};

export function wizardReducer(state: WizardState, event: WizardEvent): WizardState {
  if (event.type === 'answer-lost') return { ...state, mayBeRegistered: true };
  const stepsData = event.finished ? keep(state.stepsData, event.finished) : state.stepsData;
  if (event.type === 'registration-done') return { ...state, stepsData, isStepsDone: true };
  return {
    stepNumber: event.step,
    isNextStep: event.step > state.stepNumber,
    isStepsDone: false,
    mayBeRegistered: false,
    stepsData,
  };
}

/** What the screen's pieces ask about the step that is shown. */
export function describeStep({ stepNumber }: WizardState) {
  const stepsCounter = REGISTRATION_TYPES.length - 1;
  return {
    type: REGISTRATION_TYPES[stepNumber] ?? 'account',
    stepsCounter,
    isFirstStep: stepNumber === 0,
    isLastStep: stepNumber >= stepsCounter,
  };
}

function keep(stepsData: StepsData, { type, ...data }: FinishedStep): StepsData {
  return { ...stepsData, [type]: data };
}
