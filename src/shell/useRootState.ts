import { NavigationContainerRefContext, type NavigationState } from '@react-navigation/core';
import { use, useSyncExternalStore } from 'react';

/**
 * One plain value of the whole navigation state. The library's `useNavigationState` does not hear
 * that a sign-in has removed the sign-in screens, and lacks a stack in which nobody has moved yet. Once it has both, it can take this one's place.
 */
export function useRootState<Value extends string | boolean | undefined>(
  select: (state: NavigationState | undefined) => Value,
): Value {
  const container = use(NavigationContainerRefContext);
  return useSyncExternalStore(
    (onChange) => container?.addListener('state', onChange) ?? (() => {}),
    () => select(container?.getRootState()),
  );
}
