import { createContext, use, useImperativeHandle, useRef, useState, type Ref } from 'react';
import { Dimensions, ScrollView, type ScrollViewProps } from 'react-native';
import {
  useAnimatedRef,
  useSharedValue,
  type AnimatedRef,
  type SharedValue,
} from 'react-native-reanimated';
import { useFocusInView } from './useFocusInView';
import { createViewWatch, type ViewWatch } from './viewWatch';

export interface ScrollAreaAccess {
  scrollView: AnimatedRef<ScrollView>;
  watch: ViewWatch;
  visibleHeight: SharedValue<number>;
  contentHeight: SharedValue<number>;
}

export interface ScrollAreaProps extends ScrollViewProps {
  /** For forms: the focused text field stays in view, above the keyboard too. */
  keepsFocusInView?: boolean;
  ref?: Ref<ScrollView | null>;
}

const ScrollAreaContext = createContext<ScrollAreaAccess | undefined>(undefined);

/** A screen's vertical scroll view: the one in which `MountWhenNear` and `StickyContainer` work. */
export function ScrollArea({
  keepsFocusInView = false,
  ref,
  onScroll,
  onLayout,
  onContentSizeChange,
  ...props
}: ScrollAreaProps) {
  const scrollView = useAnimatedRef<ScrollView>();
  const visibleHeight = useSharedValue(0);
  const contentHeight = useSharedValue(0);
  const lastOffset = useRef(0);
  const focusInView = useFocusInView(scrollView);
  const outerArea = useScrollArea();
  // An inner area shares the watch of the outer one, since scrolling the outer one also brings its
  // views into the window.
  const [watch] = useState(
    () => outerArea?.watch ?? createViewWatch(() => Dimensions.get('window').height),
  );

  useImperativeHandle<ScrollView | null, ScrollView | null>(ref, () => scrollView.current);

  return (
    <ScrollAreaContext value={{ scrollView, watch, visibleHeight, contentHeight }}>
      <ScrollView
        scrollEventThrottle={16}
        keyboardShouldPersistTaps="handled"
        {...(keepsFocusInView && focusInView.focusProps)}
        {...props}
        ref={scrollView}
        onScroll={(event) => {
          onScroll?.(event);
          const offset = event.nativeEvent.contentOffset.y;
          watch.check(Math.abs(offset - lastOffset.current));
          lastOffset.current = offset;
          focusInView.onScrolled(offset);
        }}
        onLayout={(event) => {
          onLayout?.(event);
          visibleHeight.set(event.nativeEvent.layout.height);
          focusInView.onResized(event.nativeEvent.layout.height);
          watch.check();
        }}
        // A block that shrinks or goes brings others into view without any scrolling.
        onContentSizeChange={(width, height) => {
          onContentSizeChange?.(width, height);
          contentHeight.set(height);
          watch.check();
        }}
      />
    </ScrollAreaContext>
  );
}

export function useScrollArea(): ScrollAreaAccess | undefined {
  return use(ScrollAreaContext);
}
