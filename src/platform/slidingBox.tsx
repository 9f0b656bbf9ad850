import type { ComponentProps } from 'react';
import Animated, { Easing, LinearTransition } from 'react-native-reanimated';

export interface Slide {
  durationMs: number;
  /** The control points of a Bézier curve. */
  easing?: readonly [x1: number, y1: number, x2: number, y2: number];
}

export interface SlidingBoxProps extends Omit<ComponentProps<typeof Animated.View>, 'layout'> {
  /** Without it the box jumps. */
  slide?: Slide;
}

/** Slides to its new place when the layout moves it. */
export function SlidingBox({ slide, ...props }: SlidingBoxProps) {
  const transition = slide && LinearTransition.duration(slide.durationMs);
  const layout = slide?.easing ? transition?.easing(Easing.bezier(...slide.easing)) : transition;
  return <Animated.View {...props} layout={layout} />;
}
