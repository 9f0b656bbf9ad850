import { useMutation, type UseMutationOptions } from '@tanstack/react-query';
import { useCallback } from 'react';
import { useSessionKey } from './useSessionKey';
import { handleFailure, type ErrorHandling } from './useUserQueryError';

export interface UserMutationOptions<Data, Variables>
  extends Omit<UseMutationOptions<Data, Error, Variables>, 'onError'>, ErrorHandling {
  /** Let `mutateAsync` reject. Without it, a failed call resolves with nothing. */
  throwError?: boolean;
}

/** An account call that changes something. The customer learns of a failure by a toast. */
export function useUserMutation<Data, Variables = void>({
  errorCodes,
  onError,
  throwError,
  mutationKey = ['accountMutation'],
  ...options
}: UserMutationOptions<Data, Variables>) {
  const { sessionKey } = useSessionKey(mutationKey);
  const {
    error: _error,
    mutateAsync: run,
    ...mutation
  } = useMutation({
    ...options,
    mutationKey: sessionKey,
    // Not in an effect: the caller's screen may be gone by now, and the customer must still be told.
    onError: (error) =>
      handleFailure({ error, errorCodes, onError, queryKey: [mutationKey.join(',')] }),
  });

  // Keeps its identity like the cache's own: callers start requests from effects that list it.
  const mutateAsync = useCallback(
    (...args: Parameters<typeof run>): Promise<Data | undefined> =>
      throwError ? run(...args) : run(...args).catch(() => undefined),
    [run, throwError],
  );
  return { ...mutation, mutateAsync };
}
