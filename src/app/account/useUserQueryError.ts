import { useEffect, useEffectEvent } from 'react';
import { captureException } from '@/kit/reporting';
import { showToast } from '@/kit/toasts';
import { translate } from '../i18n';
import { isExpectedRefusal } from './expectedRefusals';
import { mapper, type ErrorCodes } from './mapper';

export interface ErrorHandling {
  errorCodes?: ErrorCodes;
  /** Runs after the toast; not when the failure's entry is a callback. */
  onError?: (error: Error) => void;
}

interface ErrorStep extends ErrorHandling {
  error: Error | null;
  /** Without the session token: its first element names the failure in the report. */
  queryKey: readonly unknown[];
}

/** The one way from a failed account call to the crash reporter and the toast, whose id it gives. */
export function handleFailure(step: ErrorStep): string | undefined {
  const { error, errorCodes, onError, queryKey } = step;
  // The platform leaves out the description where it wants no message shown.
  if (!error?.message) return undefined;
  if (!isExpectedRefusal(error)) {
    captureException(error.message, { tags: { type: `[${String(queryKey[0])}]` } });
  }

  const entry = mapper({ error, errorCodes });
  if (typeof entry === 'function') {
    entry();
    return undefined;
  }
  const [message, options] = typeof entry === 'string' ? [entry] : entry;
  const title = options?.title && translate(options.title);
  const toastId = showToast.error(translate(message), { ...options, title });
  onError?.(error);
  return toastId;
}

const handledFailures = new WeakSet<Error>();

/** Handles each failure of a query once, however many screens read the query. */
export function useUserQueryError({ error, ...step }: ErrorStep): void {
  const handle = useEffectEvent(
    (failure: Error) => void handleFailure({ ...step, error: failure }),
  );
  useEffect(() => {
    if (!error || handledFailures.has(error)) return;
    handledFailures.add(error);
    handle(error);
  }, [error]);
}
