import { useSyncExternalStore } from 'react';
import { Dimensions } from 'react-native';
import type { WindowQuery } from '../breakpoints';

/** Renders the caller again when the answer changes, not at every change of the window. */
export function useResponsiveView(query: WindowQuery): boolean {
  return useSyncExternalStore(onWindowChange, () => {
    const { width, height } = Dimensions.get('window');
    return query(width, height);
  });
}

function onWindowChange(listener: () => void) {
  const subscription = Dimensions.addEventListener('change', listener);
  return () => subscription.remove();
}
