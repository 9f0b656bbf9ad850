import { showToast } from '@/kit/toasts';
import { SessionEndedError } from './client';
import { type ErrorCodes, explainFailure } from './explainFailure';
import { reportFailure } from './reportFailure';

export interface FailureHandling {
  errorCodes?: ErrorCodes;
  /**
   * Which failures get a toast; "always" by default. "with-reason": only those whose code has a text
   * of its own, since the screen tells the rest. All are reported.
   */
  failureToast?: 'always' | 'with-reason' | 'never';
  /** Runs after the toast. */
  onError?: (error: Error) => void;
}

/** Reports a failed account call and tells the customer. Gives the id of the toast, if there is one. */
export function handleFailure(
  error: Error,
  request: string,
  { errorCodes, failureToast = 'always', onError }: FailureHandling = {},
): string | undefined {
  const told = explainFailure(error, errorCodes);
  if (!told) return undefined;
  reportFailure(error, request);
  const isWanted = failureToast === 'always' || (failureToast === 'with-reason' && told.hasReason);
  const isTold = error instanceof SessionEndedError;
  const toastId = isWanted && !isTold ? showToast.error(told.message, told.options) : undefined;
  onError?.(error);
  return toastId;
}
