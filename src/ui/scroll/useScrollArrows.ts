import { useRef, useState } from 'react';
import type { ScrollView, ScrollViewProps } from 'react-native';

/** Widths are rounded to pixels, so a row that fits may measure a little wider than its view. */
const ROUNDING = 1;

/** Follows a horizontal scroll view and says on which sides it has more to show. */
export function useScrollArrows(scrollAmount: number) {
  const scrollView = useRef<ScrollView>(null);
  const measures = useRef({ offset: 0, visibleWidth: 0, contentWidth: 0 });
  const [hasMoreLeft, setMoreLeft] = useState(false);
  const [hasMoreRight, setMoreRight] = useState(false);

  function note(changed: Partial<typeof measures.current>) {
    measures.current = { ...measures.current, ...changed };
    const { offset, visibleWidth, contentWidth } = measures.current;
    setMoreLeft(offset > 0);
    setMoreRight(offset + visibleWidth < contentWidth - ROUNDING);
  }

  function scrollBy(distance: number) {
    scrollView.current?.scrollTo({
      x: Math.max(0, measures.current.offset + distance),
      animated: true,
    });
  }

  const handlers: ScrollViewProps = {
    onContentSizeChange: (contentWidth) => note({ contentWidth }),
    onLayout: ({ nativeEvent }) => note({ visibleWidth: nativeEvent.layout.width }),
    onScroll: ({ nativeEvent }) =>
      note({
        offset: nativeEvent.contentOffset.x,
        visibleWidth: nativeEvent.layoutMeasurement.width,
        contentWidth: nativeEvent.contentSize.width,
      }),
  };

  return {
    scrollView,
    handlers,
    hasMoreLeft,
    hasMoreRight,
    scrollLeft: () => scrollBy(-scrollAmount),
    scrollRight: () => scrollBy(scrollAmount),
  };
}
