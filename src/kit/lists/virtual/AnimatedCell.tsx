import { createContext, use, useEffect, useState, type ReactNode } from 'react';
import type { ViewProps } from 'react-native';
import {
  FadeIn,
  FadeOut,
  LayoutAnimationConfig,
  LinearTransition,
  type EasingFunction,
  type EasingFunctionFactory,
} from 'react-native-reanimated';
import { AnimatedBox } from '../../motion';

const DEFAULT_DURATION_MS = 300;

export interface CellMotion<T> {
  /** In ms. A function is told by how many places the row has moved. */
  duration?: number | ((placesMoved: number) => number);
  easing?: EasingFunction | EasingFunctionFactory;
  /** Rows fade in when added and out when removed, but not with the list as a whole. */
  fades?: boolean;
  /** A raised row slides over the rows that it passes. */
  isRaised?(item: T): boolean;
}

const CellMotionContext = createContext<CellMotion<unknown>>({});

interface CellMotionScopeProps {
  motion: boolean | CellMotion<unknown> | undefined;
  children: ReactNode;
}

// A list creates its cells itself, so their settings can reach them only by context.
export function CellMotionScope({ motion, children }: CellMotionScopeProps) {
  if (!motion) return children;
  return (
    <CellMotionContext value={motion === true ? {} : motion}>
      <LayoutAnimationConfig skipEntering skipExiting>
        {children}
      </LayoutAnimationConfig>
    </CellMotionContext>
  );
}

export interface CellProps extends Pick<ViewProps, 'style' | 'onLayout' | 'children'> {
  index: number;
  item: unknown;
}

export function AnimatedCell({ index, item, style, onLayout, children }: CellProps) {
  const { duration = DEFAULT_DURATION_MS, easing, fades, isRaised } = use(CellMotionContext);
  const [restingIndex, setRestingIndex] = useState(index);
  const placesMoved = Math.abs(index - restingIndex);
  const durationMs = typeof duration === 'function' ? duration(placesMoved) : duration;

  useEffect(() => {
    if (placesMoved === 0) return undefined;
    const timer = setTimeout(() => setRestingIndex(index), durationMs);
    return () => clearTimeout(timer);
  }, [index, placesMoved, durationMs]);

  const transition = LinearTransition.duration(durationMs);
  return (
    <AnimatedBox
      layout={easing ? transition.easing(easing) : transition}
      entering={fades ? FadeIn : undefined}
      exiting={fades ? FadeOut : undefined}
      style={[style, isRaised?.(item) && { zIndex: index + 1 }]}
      onLayout={onLayout}
    >
      {children}
    </AnimatedBox>
  );
}
