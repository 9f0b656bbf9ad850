import { useEffect } from 'react';
import { StyleSheet } from 'react-native';
import Animated, {
  Easing,
  ReduceMotion,
  useAnimatedStyle,
  useSharedValue,
  withRepeat,
  withTiming,
} from 'react-native-reanimated';
import { Box } from '@/kit/ui';
import { Colors } from '@/ui/theme';

/** Up to here a filled bar would look as if nothing happened. */
const UNKNOWN_UP_TO = 0.025;
const SWEEP_MS = 500;

/** `progress` runs from 0 to 1. */
export function ProgressBar({ progress, label }: { progress: number; label: string }) {
  const percent = progress > UNKNOWN_UP_TO ? Math.round(progress * 100) : undefined;
  return (
    <Box
      accessible
      role="progressbar"
      aria-label={label}
      aria-valuemin={0}
      aria-valuemax={100}
      aria-valuenow={percent}
      className="h-1.5 overflow-hidden rounded-full bg-base-300"
    >
      {percent === undefined ? (
        <Sweep />
      ) : (
        <Box className="h-full bg-primary" style={{ width: `${percent}%` }} />
      )}
    </Box>
  );
}

function Sweep() {
  const percent = useSharedValue(-30);
  useEffect(() => {
    // Like a spinner it moves under reduced motion too: at its end it lies outside the bar.
    const reduceMotion = ReduceMotion.Never;
    const sweep = withTiming(100, { duration: SWEEP_MS, easing: Easing.linear, reduceMotion });
    percent.set(withRepeat(sweep, -1, false, undefined, reduceMotion));
  }, [percent]);
  const place = useAnimatedStyle(() => ({ left: `${percent.get()}%` }));
  return <Animated.View style={[styles.sweep, place]} />;
}

const styles = StyleSheet.create({
  sweep: { width: '30%', height: '100%', backgroundColor: Colors.brandYellow },
});
