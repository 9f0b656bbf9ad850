import { hide, preventAutoHideAsync, setOptions } from 'expo-splash-screen';

const FADE_MS = 150;
/** Should the launch layer never render, whatever does instead must still be seen. */
const LONGEST_HOLD_MS = 8000;

// The package cannot be asked whether its splash shows, nor does it tell when the fade has ended.
let isShowing = true;
let holdTimer: ReturnType<typeof setTimeout> | undefined;

/** Else it goes with the first render, before the launch layer is there to take over. */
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
