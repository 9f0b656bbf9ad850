/*
 * Draws a thin bar that fades out and in while it is mounted, or stands still when motion is to be
 * reduced.
 */
import { useEffect } from 'react';
import { StyleSheet } from 'react-native';
import { useAnimatedStyle, useSharedValue, withRepeat, withTiming } from 'react-native-reanimated';
import { AnimatedBox, useShouldReduceMotion } from '@/kit/motion';
import { useTheme } from '@/ui/theme';

/**
 * One fade in one direction; a full blink takes two, so 1000 ms.
 */
const BLINK_MS = 500;

/** Where the next digit goes, for an input whose own caret is not seen. */
export function BlinkingCaret() {
  const { colors } = useTheme().theme;
  const isStill = useShouldReduceMotion();
  const opacity = useSharedValue(1);

  // The -1 repeats without end, and `true` runs every second pass backwards, so the opacity goes
  // 1, 0, 1 without a jump.
  useEffect(() => {
    if (!isStill) opacity.set(withRepeat(withTiming(0, { duration: BLINK_MS }), -1, true));
  }, [isStill, opacity]);

  const blinking = useAnimatedStyle(() => ({ opacity: opacity.get() }));
  return <AnimatedBox style={[styles.caret, { backgroundColor: colors.white }, blinking]} />;
}

const styles = StyleSheet.create({ caret: { width: 2, height: 22 } });
