import { type ReactNode, useEffect } from 'react';
import { isInBackground, watchBackground } from '@/platform/appState';
import { createStore } from './state';

const useBackgroundStore = createStore(() => ({ isBackground: isInBackground() }));

/** For the provider, and for tests that send the app to the background. */
export const setBackground = (isBackground: boolean) =>
  useBackgroundStore.setState({ isBackground });

export function BackgroundProvider({ children }: { children: ReactNode }) {
  useEffect(() => {
    setBackground(isInBackground());
    return watchBackground(setBackground);
  }, []);
  return <>{children}</>;
}

/** Calls back when the app goes to the background, and when it returns. */
export const onBackgroundChange = (listener: () => void) => useBackgroundStore.subscribe(listener);

export function useBackground(): boolean {
  return useBackgroundStore((state) => state.isBackground);
}
