import type { UseBaseQueryResult } from '@tanstack/react-query';
import { useEffect, useEffectEvent } from 'react';
import { type FailureHandling, handleFailure } from './handleFailure';

export interface QueryFailureHandling extends Pick<FailureHandling, 'errorCodes'> {
  /**
   * "once-loaded": the screen itself says when there is nothing to show, and until there is, only a
   * reason gets a toast. "never" is for what the app loads by itself and nobody waits for.
   */
  failureToast?: FailureHandling['failureToast'] | 'once-loaded';
}

const handledFailures = new WeakSet<Error>();

interface FailingQuery extends QueryFailureHandling {
  query: Pick<UseBaseQueryResult, 'error' | 'isLoadingError'>;
  /** Without the session token: its first element names the failure in the report. */
  queryKey: readonly unknown[];
}

/** Handles each failure of a query once, however many screens read the query. */
export function useQueryFailure({ query, queryKey, errorCodes, failureToast }: FailingQuery) {
  const { error } = query;
  const handle = useEffectEvent((failure: Error) => {
    const onceLoaded = query.isLoadingError ? 'with-reason' : 'always';
    handleFailure(failure, String(queryKey[0]), {
      errorCodes,
      failureToast: failureToast === 'once-loaded' ? onceLoaded : failureToast,
    });
  });
  useEffect(() => {
    if (!error || handledFailures.has(error)) return;
    handledFailures.add(error);
    handle(error);
  }, [error]);
}
