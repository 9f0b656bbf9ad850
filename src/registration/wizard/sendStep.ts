import { UserApiClient } from '@/app/account';
import { getBtag } from '@/app/tracking';
import { getDevice } from '@/session';
import { loadRegulations } from '@/session/documents';
import { REGISTRATION_STEPS } from './steps';
import type { RegistrationStepData, StepsData, StepType } from './stepsData';

/** Sends valid values to the account platform, and gives what the step leaves for later ones. */
export async function sendStep<Type extends StepType>(
  type: Type,
  formData: RegistrationStepData<Type>['formData'],
  stepsData: StepsData,
): Promise<RegistrationStepData<Type>> {
  const { containers, getEffects, getRequest, getResponseData } = REGISTRATION_STEPS[type];
  // Usually there already. Without them what the customer has accepted would get lost.
  const documents = containers ? await loadRegulations(containers) : {};
  const step = { formData, formDataWithEffects: getEffects?.(formData, documents) };
  if (!getRequest) return step;

  const origin = { ...getDevice(), bTagText: await getBtag() };
  const answer = await UserApiClient.request(getRequest(step, stepsData, origin));
  return { ...step, responseData: getResponseData?.(answer) };
}
