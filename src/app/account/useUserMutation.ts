import { useMutation, type UseMutationOptions } from '@tanstack/react-query';
import { useCallback, useRef } from 'react';
import { showToast } from '@/kit/toasts';
import { customerIdSelector, isForAnother, useAuthStore } from '../auth';
import { type FailureHandling, handleFailure } from './handleFailure';
import { useSessionKey } from './useSessionKey';

export interface UserMutationOptions<Data, Variables>
  extends
    Omit<UseMutationOptions<Data, Error, Variables>, 'onError' | 'onMutate'>,
    FailureHandling {
  /** Let `mutateAsync` reject. Without it, a failed call resolves with nothing. */
  throwError?: boolean;
}

/** An account call that changes something. The customer learns of a failure by a toast. */
export function useUserMutation<Data, Variables = void>({
  errorCodes,
  failureToast,
  onError,
  throwError,
  mutationKey = ['accountMutation'],
  onSuccess,
  ...options
}: UserMutationOptions<Data, Variables>) {
  const { sessionKey } = useSessionKey(mutationKey);
  const customerId = useAuthStore(customerIdSelector);
  const lastToast = useRef<string>(undefined);

  const {
    error: _error,
    mutateAsync: run,
    ...mutation
  } = useMutation({
    ...options,
    mutationKey: sessionKey,
    onMutate() {
      // What went wrong the last time must not stand above the outcome of this one.
      if (lastToast.current) showToast.hide(lastToast.current);
    },
    // Not in an effect: the caller's screen may be gone by now, and the customer must still be told.
    onError(error) {
      if (isForAnother(customerId)) return;
      const request = mutationKey.join(',');
      lastToast.current = handleFailure(error, request, { errorCodes, failureToast, onError });
    },
    onSuccess: (...answer) => (isForAnother(customerId) ? undefined : onSuccess?.(...answer)),
  });

  // Keeps its identity like the cache's own: callers start requests from effects that list it.
  const mutateAsync = useCallback(
    (...args: Parameters<typeof run>): Promise<Data | undefined> =>
      throwError ? run(...args) : run(...args).catch(() => undefined),
    [run, throwError],
  );
  return { ...mutation, mutateAsync };
}
