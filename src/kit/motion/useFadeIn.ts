import { useEffect } from 'react';
import { useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';

const FADE_MS = 300;

/** The style of an `AnimatedBox` that fades in once, when the caller mounts. */
export function useFadeIn() {
  const opacity = useSharedValue(0);
  useEffect(() => {
    opacity.set(withTiming(1, { duration: FADE_MS }));
  }, [opacity]);
  return useAnimatedStyle(() => ({ opacity: opacity.get() }));
}
