import type { FieldValues, UseFormReturn } from 'react-hook-form';
import { useUserMutation } from '@/app/account';
import { removeBtag } from '@/app/tracking';
import { TrackingManager } from '@/app/tracking/events';
import { useOneAtATime } from '@/kit/hooks';
import { getQueryClient } from '@/kit/query';
import { areLimitsShown, LIMITS_DATA_KEY } from '@/limit-rules';
import { useRegistrationSteps } from '../wizard/RegistrationStepsProvider';
import { sendStep } from '../wizard/sendStep';
import type { FinishedStep } from '../wizard/wizard';
import { refusalTexts } from './refusalTexts';
import { reportSilentErrors } from './reportSilentErrors';

/** Checks the form, sends the step and goes on. After a failure everything typed is still there. */
export function useStepSubmit({ handleSubmit }: UseFormReturn) {
  const { type, stepNumber, isLastStep, stepsData, changeStep, registrationDone } =
    useRegistrationSteps();

  const request = useUserMutation({
    mutationKey: ['registration', type],
    errorCodes: (details) => refusalTexts(type, details),
    // The cache would keep the password and the PESEL for minutes.
    gcTime: 0,
    mutationFn: (formData: FieldValues) => sendStep(type, formData, stepsData),
  });

  async function send(formData: FieldValues) {
    // Nobody agrees to limits that they have not seen.
    const token = stepsData.income_source?.responseData?.token;
    if (type === 'limits' && !(await areLimitsShown(token))) return;

    const stepData = await request.mutateAsync(formData);
    if (!stepData) return;
    const finished = { type, ...stepData } as FinishedStep;
    if (isLastStep) registrationDone(finished);
    else changeStep(stepNumber + 1, finished);
    followUp(finished);
  }

  return useOneAtATime(() => handleSubmit(send, (errors) => reportSilentErrors(type, errors))());
}

function followUp(step: FinishedStep) {
  switch (step.type) {
    case 'account':
      TrackingManager.logAccountRegistered(step.responseData?.customerId);
      break;
    case 'income_source':
      void removeBtag();
      TrackingManager.logCompletedRegistration();
      break;
    case 'limits':
      void getQueryClient().refetchQueries({ queryKey: [LIMITS_DATA_KEY] });
      break;
  }
}
