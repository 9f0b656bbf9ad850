import type { UseBaseQueryResult } from '@tanstack/react-query';
import { useEffect, useEffectEvent } from 'react';
import { captureException } from '@/kit/reporting';
import { showToast, type ToastRecord } from '@/kit/toasts';
import { translate } from '../i18n';
import { isExpectedRefusal } from './expectedRefusals';
import { mapper, type ErrorCodes } from './mapper';

export interface ErrorHandling {
  errorCodes?: ErrorCodes;
  /** Runs after the toast; not when the failure's entry is a callback. */
  onError?: (error: Error) => void;
}

export interface QueryErrorHandling extends ErrorHandling {
  /**
   * The screen itself says when there is nothing to show. That failure gets a toast only if its code
   * has a text of its own.
   */
  isToldOnScreen?: boolean;
  /** The app loads this by itself and nobody waits for it: a failure is reported but not shown. */
  isBackground?: boolean;
}

interface ErrorStep extends ErrorHandling, Pick<QueryErrorHandling, 'isBackground'> {
  error: Error | null;
  /** Without the session token: its first element names the failure in the report. */
  queryKey: readonly unknown[];
}

/** Handles every failed account call: reports it, shows the toast and returns the toast's id. */
export function handleFailure(step: ErrorStep): string | undefined {
  const explained = explainFailure(step);
  if (!explained) return undefined;
  const { message, ...options } = explained;
  const toastId = showToast.error(message, options);
  if (step.error) step.onError?.(step.error);
  return toastId;
}

/** Reports a failed call, and gives what to tell the customer, if anything is left to tell. */
export function explainFailure(
  step: Omit<ErrorStep, 'onError'>,
): Omit<ToastRecord, 'type'> | undefined {
  const { error, errorCodes, queryKey, isBackground } = step;
  // The platform leaves out the description where it wants no message shown.
  if (!error?.message) return undefined;
  if (!isExpectedRefusal(error)) {
    captureException(error.message, { tags: { type: `[${String(queryKey[0])}]` } });
  }
  if (isBackground) return undefined;

  const entry = mapper({ error, errorCodes });
  if (typeof entry === 'function') {
    entry();
    return undefined;
  }
  const [message, options] = typeof entry === 'string' ? [entry] : entry;
  const title = options?.title && translate(options.title);
  return { ...options, title, message: translate(message) };
}

const handledFailures = new WeakSet<Error>();

interface QueryErrorStep extends QueryErrorHandling, Pick<ErrorStep, 'queryKey'> {
  query: Pick<UseBaseQueryResult, 'error' | 'isLoadingError'>;
}

/** Handles each failure of a query once, however many screens read the query. */
export function useUserQueryError({ query, isToldOnScreen, ...step }: QueryErrorStep): void {
  const { error } = query;
  const handle = useEffectEvent((failure: Error) => {
    const errorCodes: ErrorCodes | undefined =
      isToldOnScreen && query.isLoadingError
        ? (...failed) => ({ ...step.errorCodes?.(...failed), default: () => undefined })
        : step.errorCodes;
    handleFailure({ ...step, errorCodes, error: failure });
  });
  useEffect(() => {
    if (!error || handledFailures.has(error)) return;
    handledFailures.add(error);
    handle(error);
  }, [error]);
}
