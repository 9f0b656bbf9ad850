import type { ErrorCodes } from '@/app/account';
import { hasText } from '@/app/i18n';
import { isRecord } from '@/kit/data';
import type { StepType } from '../wizard/stepsData';

const TEXTS = 'vm_common:kpx.registration.errorCodes.';
const WRONG_CODE = `${TEXTS}4231`;

/** A refused step says why with a code of its own, in the details of code 423. */
export function refusalTexts(type: StepType, details: unknown): ReturnType<ErrorCodes> {
  if (type === 'confirmation_code') return { 423: WRONG_CODE };
  const [reason]: unknown[] = Array.isArray(details) ? details : [];
  const text = `${TEXTS}${isRecord(reason) ? String(reason.code) : ''}`;
  return hasText(text) ? { 423: text } : {};
}
