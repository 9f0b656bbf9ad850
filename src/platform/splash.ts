import { hide, preventAutoHideAsync, setOptions } from 'expo-splash-screen';

const FADE_MS = 150;
/**
 * After this the splash goes in any case: if the launch layer fails to render, what has rendered in
 * its place must be seen.
 */
const LONGEST_HOLD_MS = 8000;

// The package cannot be asked whether its splash shows, nor does it tell when the fade has ended.
let isShowing = true;
let holdTimer: ReturnType<typeof setTimeout> | undefined;

/**
 * Keeps the native splash. By default it goes with the first render, when the launch layer is not
 * there yet to take over.
 */
export function holdNativeSplash(): void {
  void preventAutoHideAsync();
  setOptions({ duration: FADE_MS, fade: true });
  holdTimer = setTimeout(() => void hideNativeSplash(), LONGEST_HOLD_MS);
}

export const isNativeSplashShowing = (): boolean => isShowing;

export function hideNativeSplash(): Promise<void> {
  isShowing = false;
  clearTimeout(holdTimer);
  hide();
  return new Promise((resolve) => setTimeout(resolve, FADE_MS));
}
