import { isRecord } from '@/kit/data';
import { captureException } from '@/kit/reporting';
import type { StepType } from '../wizard/stepsData';

interface Fault {
  path: string;
  rule: string;
  message: unknown;
}

/**
 * Reports fields that are refused without a message, since the customer cannot get any further.
 * What was typed is left out.
 */
export function reportSilentErrors(type: StepType, errors: object): void {
  const faults = listFaults(errors);
  if (faults.every(({ message }) => message)) return;
  captureException('A step of the registration is refused without a word', {
    tags: { type: `registration-${type}` },
    extra: { faults },
  });
}

/** Each error also holds its field, and so what was typed there: only these members leave. */
function listFaults(errors: object, path: readonly string[] = []): Fault[] {
  return Object.entries(errors).flatMap(([name, error]: [string, unknown]) => {
    const ownPath = [...path, name];
    if (!isRecord(error)) return [];
    if (typeof error.type !== 'string') return listFaults(error, ownPath);
    return { path: ownPath.join('.'), rule: error.type, message: error.message };
  });
}
