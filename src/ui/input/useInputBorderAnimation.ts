import { useEffect } from 'react';
import {
  Easing,
  interpolateColor,
  useAnimatedStyle,
  useSharedValue,
  withTiming,
} from 'react-native-reanimated';
import { useTheme } from '@/ui/theme';

const IDLE = 0;
const FOCUSED = 1;
const FAULTY = 2;

/** The border colour of an input; an error wins over the focus. */
export function useInputBorderAnimation(isFocused: boolean, isError = false, idleColor?: string) {
  const { colors } = useTheme().theme;
  const stops = [idleColor ?? colors.divider1, colors.brandYellow, colors.status.dangerous2];
  const progress = useSharedValue(IDLE);

  useEffect(() => {
    const target = isError ? FAULTY : isFocused ? FOCUSED : IDLE;
    progress.set(withTiming(target, { duration: 150, easing: Easing.linear }));
  }, [isError, isFocused, progress]);

  return useAnimatedStyle(() => ({
    borderColor: interpolateColor(progress.get(), [IDLE, FOCUSED, FAULTY], stops),
  }));
}
