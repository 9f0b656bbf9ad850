import { useRef } from 'react';
import { View, type ViewProps } from 'react-native';
import {
  useAnimatedReaction,
  useAnimatedStyle,
  useScrollOffset,
  useSharedValue,
} from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';
import { AnimatedBox } from '../../motion';
import { useScrollArea, type ScrollAreaAccess } from './ScrollArea';

declare module 'react-native' {
  // Both the phone and the browser have it; React Native's types leave it out.
  interface ScrollView {
    getInnerViewRef(): View | null;
  }
}

interface StickyContainerProps extends Omit<ViewProps, 'onLayout'> {
  position?: 'top' | 'bottom';
}

/**
 * Stays at an edge of the enclosing `ScrollArea` while the rest scrolls; outside one it is a plain
 * box. It keeps its place in the content, so at that end nothing is hidden under it.
 */
export function StickyContainer({ position = 'top', ...props }: StickyContainerProps) {
  const area = useScrollArea();
  return area ? <PinnedBox {...props} area={area} position={position} /> : <View {...props} />;
}

function PinnedBox({
  area,
  position,
  style,
  ...props
}: StickyContainerProps & { area: ScrollAreaAccess }) {
  const { scrollView, visibleHeight, contentHeight } = area;
  const offset = useScrollOffset(scrollView);
  const place = useSharedValue<{ top: number; bottom: number } | undefined>(undefined);
  const box = useRef<View>(null);

  function measurePlace() {
    const content = scrollView.current?.getInnerViewRef();
    if (!content) return;
    // A layout is measured without its transform: this is where the box would stand unpinned.
    box.current?.measureLayout(content, (_x, top, _width, height) =>
      place.set({ top, bottom: top + height }),
    );
  }

  // Content that grows above the box moves it without giving it a layout event of its own.
  useAnimatedReaction(
    () => contentHeight.get(),
    () => scheduleOnRN(measurePlace),
  );

  const pinned = useAnimatedStyle(() => {
    const own = place.get();
    let translateY = 0;
    if (own && position === 'top') translateY = Math.max(0, offset.get() - own.top);
    else if (own) translateY = Math.min(0, offset.get() + visibleHeight.get() - own.bottom);
    return { transform: [{ translateY }] };
  });

  return (
    <AnimatedBox
      {...props}
      ref={box}
      onLayout={measurePlace}
      style={[{ zIndex: 1 }, style, pinned]}
    />
  );
}
