import { use } from 'react';
import { StyleSheet } from 'react-native';
import { useAnimatedStyle } from 'react-native-reanimated';
import { useFocusEffect } from '@/kit/focus';
import { AnimatedBox } from '@/kit/motion';
import { SkeletonLoaderContext } from './SkeletonLoaderProvider';

/** The pulsing layer that fills a block. A block on a hidden screen keeps no animation going. */
export function Highlight({ color }: { color: string }) {
  const pulse = use(SkeletonLoaderContext);
  const opacity = pulse?.opacity;
  const pulsing = useAnimatedStyle(() => ({ opacity: opacity?.get() ?? 1 }));

  useFocusEffect(() => {
    pulse?.increaseActiveLoaders();
    return pulse?.decreaseActiveLoaders;
  }, [pulse]);

  return <AnimatedBox style={[StyleSheet.absoluteFill, { backgroundColor: color }, pulsing]} />;
}
