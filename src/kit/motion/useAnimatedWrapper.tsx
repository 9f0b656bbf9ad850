import type { ReactNode } from 'react';
import { FadeIn, FadeOut } from 'react-native-reanimated';
import { AnimatedBox } from './AnimatedBox';

const FADE_IN = FadeIn.duration(150);
const FADE_OUT = FadeOut.duration(150);

/** The flag is never held back: content must not flash before its placeholder. */
export function useAnimatedWrapper(isLoading: boolean) {
  return { delayedLoading: isLoading, AnimatedWrapper };
}

function AnimatedWrapper({ children }: { children: ReactNode }) {
  return (
    <AnimatedBox entering={FADE_IN} exiting={FADE_OUT}>
      {children}
    </AnimatedBox>
  );
}
