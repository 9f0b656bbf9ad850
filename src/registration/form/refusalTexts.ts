import { type ErrorCodes, HttpError, judgeFailure } from '@/app/account';
import { hasText } from '@/app/i18n';
import { isRecord } from '@/kit/data';
import type { StepType } from '../wizard/stepsData';

const TEXTS = 'vm_common:kpx.registration.errorCodes.';
const WRONG_CODE = `${TEXTS}4231`;
const REGISTERED_ALREADY = '4205';

/** A refused step says why with a code of its own, in the details of code 423. */
export function refusalTexts(type: StepType, details: unknown): ReturnType<ErrorCodes> {
  if (type === 'confirmation_code') return { 423: WRONG_CODE };
  const text = `${TEXTS}${reasonOf(details)}`;
  return hasText(text) ? { 423: text } : {};
}

/**
 * Whether the failed request, or an earlier one, may have completed the registration. After a lost
 * answer a refusal only says so in one way or another: that number, that person is registered.
 */
export function mayHaveRegistered(error: unknown, wasAnswerLost: boolean) {
  // The documents are asked for before anything is sent.
  if (!(error instanceof HttpError) || error.config?.method !== 'put') return false;
  const { status } = judgeFailure(error);
  return (
    status === 'unknown' || wasAnswerLost || reasonOf(error.response?.data) === REGISTERED_ALREADY
  );
}

function reasonOf(details: unknown): string {
  const [reason]: unknown[] = Array.isArray(details) ? details : [];
  return isRecord(reason) ? String(reason.code) : '';
}
