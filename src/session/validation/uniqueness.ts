import type { z } from 'zod';
import { isRefusal, UserApiClient } from '@/app/account';

export const UNIQUES = {
  LOGIN_NAME: 'LOGIN_NAME',
  EMAIL: 'EMAIL',
  MOBILE_NUMBER: 'MOBILE_NUMBER',
  PERSONAL_IDENTIFICATION_NUMBER: 'PERSONAL_IDENTIFICATION_NUMBER',
} as const;

type UniqueKind = keyof typeof UNIQUES;

const TYPING_PAUSE_MS = 500;

interface FreeValueRule {
  /** Under the field when the value is taken: a translation key. */
  taken: string;
  onTaken?: () => void;
}

const NOT_CHECKED = 'vm_common:registrationForm.errors.notChecked';

/** For a schema's `superRefine`. A value that could not be checked does not pass either. */
export function mustBeFree(kind: UniqueKind, { taken, onTaken }: FreeValueRule) {
  const isFree = isFieldUnique(kind);
  let lastValue: string | undefined;

  return async (value: string, context: z.RefinementCtx) => {
    const complain = (message: string) => context.addIssue({ code: 'custom', message });
    lastValue = value;
    try {
      if (await isFree(value)) return;
      // On a slow line the customer may have typed on, and has no such value any more.
      if (value === lastValue) onTaken?.();
      complain(taken);
    } catch {
      complain(NOT_CHECKED);
    }
  };
}

/**
 * Makes a checker that asks the server, once typing pauses, whether a value is still free. It rejects
 * when there is no answer. A call overtaken by a later one before it asks answers "free": the later
 * one decides.
 */
export function isFieldUnique(kind: UniqueKind): (value: string) => Promise<boolean> {
  let overtake: (() => void) | undefined;

  return (value) =>
    new Promise((resolve) => {
      overtake?.();
      const timer = setTimeout(() => {
        overtake = undefined;
        resolve(validateField(kind, value));
      }, TYPING_PAUSE_MS);
      overtake = () => {
        clearTimeout(timer);
        resolve(true);
      };
    });
}

async function validateField(kind: UniqueKind, value: string): Promise<boolean> {
  if (!value) return true;
  try {
    const path = `/customer/validators/unique/${kind}/${encodeURIComponent(value)}`;
    // In place of a `false` the client hands on the answer's message key, if it has one.
    return (await UserApiClient.get(path)).data === true;
  } catch (error) {
    // A refusal is one of the server's ways to say "taken".
    if (isRefusal(error)) return false;
    throw error;
  }
}
