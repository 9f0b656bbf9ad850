/*
 * Shows the page of the step at which the wizard stands. The step's type picks a component from a
 * table, and the direction of the last move picks the side from which it fades in. Pages get no
 * props, so what they need has to come from the contexts around them. The entrance plays when the
 * box is mounted, not when its content changes.
 */
import type { ComponentType } from 'react';
import { FadeInLeft, FadeInRight } from 'react-native-reanimated';
import { AnimatedBox } from '@/kit/motion';
import { AuthInnerContainer } from '@/session';
import { RegistrationStepAccount } from '../account/RegistrationStepAccount';
import { RegistrationStepConsents } from '../consents/RegistrationStepConsents';
import { RegistrationStepResearchConsents } from '../consents/RegistrationStepResearchConsents';
import { RegistrationStepVerificationMethods } from '../identity/RegistrationStepVerificationMethods';
import { RegistrationStepIncomeSource } from '../income/RegistrationStepIncomeSource';
import { RegistrationStepLimits } from '../limits/RegistrationStepLimits';
import { RegistrationStepPhoneNumber } from '../phone/RegistrationStepPhoneNumber';
import { RegistrationStepVerificationCode } from '../phone/RegistrationStepVerificationCode';
import { useRegistrationSteps } from '../wizard/RegistrationStepsProvider';
import type { StepType } from '../wizard/stepsData';

/**
 * As a `Record` over `StepType` this has to name each step: a new type without a page does not
 * compile.
 */
const PAGES: Record<StepType, ComponentType> = {
  account: RegistrationStepAccount,
  phone_number: RegistrationStepPhoneNumber,
  confirmation_code: RegistrationStepVerificationCode,
  verification_methods: RegistrationStepVerificationMethods,
  consents: RegistrationStepConsents,
  research_consents: RegistrationStepResearchConsents,
  income_source: RegistrationStepIncomeSource,
  limits: RegistrationStepLimits,
};

/** The page of the step. It comes in from the side to which the customer goes. */
export function RegistrationSteps() {
  const { type, isFirstStep, isNextStep } = useRegistrationSteps();
  const Page = PAGES[type];
  const entrance = isNextStep ? FadeInRight : FadeInLeft;

  // The first step has no entrance even when the customer comes back to it, since `isFirstStep` is
  // asked before the direction counts.
  return (
    <AnimatedBox className="grow" entering={isFirstStep ? undefined : entrance}>
      <AuthInnerContainer>
        <Page />
      </AuthInnerContainer>
    </AnimatedBox>
  );
}
