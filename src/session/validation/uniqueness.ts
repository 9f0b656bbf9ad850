import { UserApiClient } from '@/app/account';

export const UNIQUES = {
  LOGIN_NAME: 'LOGIN_NAME',
  EMAIL: 'EMAIL',
  MOBILE_NUMBER: 'MOBILE_NUMBER',
  PERSONAL_IDENTIFICATION_NUMBER: 'PERSONAL_IDENTIFICATION_NUMBER',
} as const;

type UniqueKind = keyof typeof UNIQUES;

const TYPING_PAUSE_MS = 500;

/**
 * Makes a checker that asks the server, once typing pauses, whether a value is still free. A call
 * overtaken by a later one answers "free": the later one decides, and only it raises an alarm.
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
  } catch {
    // A refusal is one of the server's ways to say "taken", and an unchecked value must not pass.
    return false;
  }
}
