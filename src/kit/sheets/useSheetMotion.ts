import { useEffect } from 'react';
import { useWindowDimensions, type LayoutChangeEvent } from 'react-native';
import { Gesture, PointerType } from 'react-native-gesture-handler';
import { Easing, useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';
import { useShouldReduceMotion } from '@/kit/motion';

const SHEET_DURATION_MS = 250;
const BACKDROP_OPACITY = 0.5;
/** More than a scroll view needs to start scrolling, so that a scroll view always comes first. */
const DRAG_START = 20;
const HEADER_HEIGHT = 56;
const CLOSING_DRAG = 100;
const CLOSING_VELOCITY = 800;
const DIALOG_RISE = 16;

/** How long a sheet takes to come or to go, in milliseconds. */
export function useSheetDuration(): number {
  return useShouldReduceMotion() ? 0 : SHEET_DURATION_MS;
}

interface SheetMotionOptions {
  isShown: boolean;
  isDialog: boolean;
  onSwipeDown: (() => void) | undefined;
}

export function useSheetMotion({ isShown, isDialog, onSwipeDown }: SheetMotionOptions) {
  const duration = useSheetDuration();
  const height = useSharedValue(useWindowDimensions().height);
  const progress = useSharedValue(0);
  const drag = useSharedValue(0);

  useEffect(() => {
    progress.set(glideTo(isShown ? 1 : 0, duration));
  }, [progress, isShown, duration]);

  const swipe = Gesture.Pan()
    .enabled(!isDialog && onSwipeDown !== undefined)
    .activeOffsetY(DRAG_START)
    .failOffsetX([-DRAG_START, DRAG_START])
    .onTouchesDown(({ pointerType, allTouches: [touch] }, gesture) => {
      'worklet';
      // A mouse drags by the header alone: on a button the browser would end the drag as a click.
      if (pointerType === PointerType.MOUSE && touch && touch.y > HEADER_HEIGHT) gesture.fail();
    })
    .onUpdate(({ translationY }) => {
      'worklet';
      drag.set(Math.max(translationY, 0));
    })
    .onEnd(({ translationY, velocityY }, isReleased) => {
      'worklet';
      const isFarOrFast = translationY > CLOSING_DRAG || velocityY > CLOSING_VELOCITY;
      if (isReleased && isFarOrFast && onSwipeDown) scheduleOnRN(onSwipeDown);
      // The sheet always glides back: whether it closes is decided by its owner.
      drag.set(glideTo(0, duration));
    });

  const sheetStyle = useAnimatedStyle(() => {
    const way = isDialog ? DIALOG_RISE : height.get();
    return {
      opacity: isDialog || progress.get() === 0 ? progress.get() : 1,
      transform: [{ translateY: (1 - progress.get()) * way + drag.get() }],
    };
  });
  const backdropStyle = useAnimatedStyle(() => ({ opacity: progress.get() * BACKDROP_OPACITY }));
  const onLayout = (event: LayoutChangeEvent) => height.set(event.nativeEvent.layout.height);

  return { swipe, sheetStyle, backdropStyle, onLayout };
}

function glideTo(target: number, duration: number) {
  'worklet';
  return withTiming(target, { duration, easing: Easing.out(Easing.cubic) });
}
