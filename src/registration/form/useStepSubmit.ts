/*
 * Takes a step from the press of its button to the next step. The form's validation leads to
 * `send`, which runs the mutation, looks for a refusal inside the answer, moves the wizard on and
 * then starts what follows from that step. If the content of the page has not loaded, the press
 * asks for it and puts a message on a field instead of sending. An answer that may hide a
 * completed registration ends in the offer to sign in.
 */
import type { FieldValues, UseFormReturn } from 'react-hook-form';
import { reportFailure, useUserMutation } from '@/app/account';
import { useRazoruzuTranslation } from '@/app/i18n';
import { useUnifiedRouter } from '@/app/router';
import { AUTH_ROUTES } from '@/app/routes';
import { removeBtag } from '@/app/tracking';
import { TrackingManager } from '@/app/tracking/events';
import { useOneAtATime } from '@/kit/hooks';
import { getQueryClient } from '@/kit/query';
import { showToast } from '@/kit/toasts';
import { LIMITS_DATA_KEY, refusalText } from '@/limit-rules';
import { useRegistrationSteps } from '../wizard/RegistrationStepsProvider';
import { sendStep } from '../wizard/sendStep';
import { REGISTRATION_STEPS } from '../wizard/steps';
import type { FinishedStep } from '../wizard/wizard';
import { offerSignIn } from './offerSignIn';
import { mayHaveRegistered, refusalTexts } from './refusalTexts';
import { reportSilentErrors } from './reportSilentErrors';

const TERMS_TEXTS = 'vm_common:registrationForm.termsAndConditions.errors.';

/** Checks the form, sends the step and goes on. After a failure everything typed is still there. */
export function useStepSubmit({ handleSubmit, setError }: UseFormReturn) {
  const { t } = useRazoruzuTranslation();
  const steps = useRegistrationSteps();
  const { type, stepsData } = steps;
  const { content } = REGISTRATION_STEPS[type];
  const router = useUnifiedRouter();
  // Steps without `content` count as loaded. It is a function because the question is put twice:
  // at the press and again after the reload.
  const isContentLoaded = () => content?.isLoaded(stepsData) ?? true;

  const request = useUserMutation({
    mutationKey: ['registration', type],
    errorCodes: (details) => refusalTexts(type, details),
    mutationFn: (formData: FieldValues) =>
      sendStep(type, formData, stepsData).catch(offerSignInIfRegistered),
  });

  /** Only a sign-in can tell whether the last step got through. Any other failure is thrown on. */
  function offerSignInIfRegistered(error: unknown) {
    if (type !== 'income_source' || !mayHaveRegistered(error, steps.mayBeRegistered)) throw error;
    // From here on the mutation counts as fulfilled, so the failure has to be reported by hand.
    reportFailure(error, `registration,${type}`);
    steps.noteLostAnswer();
    offerSignIn(() => router(AUTH_ROUTES.LOGIN.navigate));
    return undefined;
  }

  async function send(formData: FieldValues) {
    const stepData = await request.mutateAsync(formData);
    // Nothing comes back once a sign-in has been offered: the wizard stays where it is.
    if (!stepData) return;
    const finished = { type, ...stepData } as FinishedStep;
    // This has to come before the wizard moves, so that refused limits keep the customer on their
    // step.
    const refusal = refusalOf(finished, t);
    if (refusal) {
      showToast.error(refusal);
      return;
    }
    if (steps.isLastStep) steps.registrationDone(finished);
    else steps.changeStep(steps.stepNumber + 1, finished);
    // Comes last, so a refused step sets off none of it. The requests in it are not awaited and do
    // not hold up the customer.
    followUp(finished);
  }

  return useOneAtATime(async () => {
    // The customer cannot agree to documents that had not loaded yet at the press.
    if (isContentLoaded()) return handleSubmit(send, report)();

    // Loading starts before the validation and goes on beside it. The message appears only if the
    // form is otherwise valid, and nothing is sent on this press in either case: the customer has
    // to press again.
    const asking = Promise.all([content?.reload?.(), askForMissing()]);
    return handleSubmit(async () => {
      await asking;
      if (!content?.field) return;
      const message = `${TERMS_TEXTS}${isContentLoaded() ? 'justLoaded' : 'notLoaded'}`;
      setError(content.field, { message }, { shouldFocus: true });
    }, report)();
  });

  function report(errors: object) {
    reportSilentErrors(type, errors);
  }
}

/** The answer to the limits is a success even if some of them were refused. */
function refusalOf(step: FinishedStep, t: Parameters<typeof refusalText>[2]) {
  if (step.type !== 'limits') return undefined;
  return refusalText(step.responseData ?? [], step.formDataWithEffects ?? [], t);
}

/** Whatever the page still lacks. */
const askForMissing = () =>
  getQueryClient().refetchQueries(
    { type: 'active', predicate: ({ state }) => state.data === undefined },
    { cancelRefetch: false },
  );

/**
 * Steps that are not named here have nothing to follow up.
 */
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
      // This step has just sent new limits, so what these queries hold may be out of date.
      void getQueryClient().refetchQueries({ queryKey: [LIMITS_DATA_KEY] });
      break;
  }
}
