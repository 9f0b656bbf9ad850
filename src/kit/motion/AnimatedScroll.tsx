/*
 * Ties the height and scale of a block to a scroll offset. The hook holds one shared scale: its
 * scroll handler writes it and both styles read it, so the container loses height in step with its
 * shrinking content. The component only lays the two styles on nested boxes.
 */
import type { ReactNode } from 'react';
import type { NativeScrollEvent, NativeSyntheticEvent } from 'react-native';
import { clamp, useAnimatedStyle, useSharedValue } from 'react-native-reanimated';
import { AnimatedBox, type AnimatedBoxProps } from './AnimatedBox';
import { useShouldReduceMotion } from './MotionProvider';

const DEFAULT_ANIMATION_SCROLL_RANGE = 100;

interface AnimatedScrollProps {
  containerStyle: AnimatedBoxProps['style'];
  scaleStyle: AnimatedBoxProps['style'];
  children: ReactNode;
}

/** Shrinks a block of `height` to half its size over the first `scrollRange` of scrolling. */
export function useAnimatedScroll(height: number, scrollRange = DEFAULT_ANIMATION_SCROLL_RANGE) {
  const isReduced = useShouldReduceMotion();
  const scale = useSharedValue(1);

  return {
    animatedContainerStyle: useAnimatedStyle(() => ({ height: height * scale.get() })),
    animatedScaleStyle: useAnimatedStyle(() => ({ transform: [{ scale: scale.get() }] })),
    scrollHandler: ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => {
      // With a range of 100, an offset of 50 gives progress 0.5 and scale 0.75. The clamp holds
      // the scale at 0.5 beyond the range, and at 1 when an overscroll makes the offset negative.
      const progress = isReduced ? 0 : clamp(nativeEvent.contentOffset.y / scrollRange, 0, 1);
      scale.set(1 - progress / 2);
    },
  };
}

export function AnimatedScroll({ containerStyle, scaleStyle, children }: AnimatedScrollProps) {
  return (
    <AnimatedBox className="justify-center overflow-hidden" style={containerStyle}>
      <AnimatedBox style={scaleStyle}>{children}</AnimatedBox>
    </AnimatedBox>
  );
}
