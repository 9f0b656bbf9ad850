import type { Operator } from '../operator';

interface Outside {
  operator: Operator;
  /** The test file has ended: nothing may reach the app any more. */
  isOff?: boolean;
  /** The first of the file that has failed. */
  failedStep?: string;
}

/** Handed in by `setup/environment.js`. */
export const outside: Outside = Reflect.get(globalThis, 'outside');
