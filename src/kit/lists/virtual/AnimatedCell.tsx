import { createContext, use, useEffect, useRef, useState, type ReactNode } from 'react';
import type { ViewProps } from 'react-native';
import { FadeIn, FadeOut, LayoutAnimationConfig } from 'react-native-reanimated';
import { type Slide, SlidingBox } from '@/platform/slidingBox';

const DEFAULT_DURATION_MS = 300;
/** How long after its last move a list counts as scrolled. */
const SETTLE_MS = 400;

export interface CellMotion<T> {
  /** In ms. A function is told by how many places the row has moved. */
  duration?: number | ((placesMoved: number) => number);
  easing?: Slide['easing'];
  /** Rows fade in when added and out when removed, but not with the list as a whole or by scrolling. */
  fades?: boolean;
  /** A raised row slides over the rows that it passes. */
  isRaised?(item: T): boolean;
  /** No row slides for now, and none is measured for it. */
  isResting?: boolean;
}

/** Null while the rows stand still. */
const CellMotionContext = createContext<CellMotion<unknown> | null>({});

/** What the list's scroll view calls at each move. */
export const ScrollNoticeContext = createContext<(() => void) | undefined>(undefined);

interface CellMotionScopeProps {
  motion: boolean | CellMotion<unknown> | undefined;
  children: ReactNode;
}

// A list creates its cells itself, so their settings can reach them only by context.
export function CellMotionScope({ motion, children }: CellMotionScopeProps) {
  const [isScrolled, setScrolled] = useState(false);
  const settling = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(() => () => clearTimeout(settling.current), []);
  if (!motion) return children;

  // Scrolling mounts and unmounts rows all the time, and fading those costs more than rendering them.
  function noteScroll() {
    setScrolled(true);
    clearTimeout(settling.current);
    settling.current = setTimeout(() => setScrolled(false), SETTLE_MS);
  }

  const settings = motion === true ? {} : motion;
  return (
    <CellMotionContext value={isScrolled ? null : settings}>
      <ScrollNoticeContext value={settings.fades ? noteScroll : undefined}>
        <LayoutAnimationConfig skipEntering skipExiting>
          {children}
        </LayoutAnimationConfig>
      </ScrollNoticeContext>
    </CellMotionContext>
  );
}

export interface CellProps extends Pick<ViewProps, 'style' | 'onLayout' | 'children'> {
  index: number;
  item: unknown;
}

export function AnimatedCell({ index, item, style, onLayout, children }: CellProps) {
  const motion = use(CellMotionContext);
  const { duration = DEFAULT_DURATION_MS, easing, fades, isRaised, isResting } = motion ?? {};
  const [restingIndex, setRestingIndex] = useState(index);
  const placesMoved = Math.abs(index - restingIndex);
  const durationMs = typeof duration === 'function' ? duration(placesMoved) : duration;

  useEffect(() => {
    if (placesMoved === 0) return undefined;
    const timer = setTimeout(() => setRestingIndex(index), durationMs);
    return () => clearTimeout(timer);
  }, [index, placesMoved, durationMs]);

  return (
    <SlidingBox
      slide={motion && !isResting ? { durationMs, easing } : undefined}
      entering={fades ? FadeIn : undefined}
      exiting={fades ? FadeOut : undefined}
      style={[style, isRaised?.(item) && { zIndex: index + 1 }]}
      onLayout={onLayout}
    >
      {children}
    </SlidingBox>
  );
}
