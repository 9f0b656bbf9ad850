import { useSyncExternalStore } from 'react';
import { Dimensions } from 'react-native';
import type { WidthQuery } from '../breakpoints';

/** Renders the caller again when the answer changes, not at every change of the window. */
export function useResponsiveView(query: WidthQuery): boolean {
  return useSyncExternalStore(onWindowChange, () => query(Dimensions.get('window').width));
}

function onWindowChange(listener: () => void) {
  const subscription = Dimensions.addEventListener('change', listener);
  return () => subscription.remove();
}
