/*
 * Scrolls a strip when its selected tab is out of view. The returned listeners supply the visible
 * width and the present offset, so they must reach the same scroll view as the ref.
 */
import { useEffect, useRef, useState } from 'react';
import type { ScrollView, ScrollViewProps } from 'react-native';
import { offsetShowing, type TabPlace } from './tabGeometry';

/** Gives the properties for a strip's scroll view that keep this tab in view. */
export function useScrollToSelectedTab(
  tab: TabPlace | undefined,
  animated: boolean,
  expectedWidth = 0,
) {
  const ref = useRef<ScrollView>(null);
  // A ref, so that scrolling by hand neither renders again nor pulls the strip back to the tab.
  const offset = useRef(0);
  const [visibleWidth, setVisibleWidth] = useState(expectedWidth);
  // Plain numbers for the effect to depend on: a new `tab` object with equal values does not run
  // it again.
  const { left, width } = tab ?? {};

  useEffect(() => {
    if (left === undefined || width === undefined || visibleWidth === 0) return;
    const x = offsetShowing({ left, width }, offset.current, visibleWidth);
    if (x !== offset.current) ref.current?.scrollTo({ x, animated });
  }, [left, width, visibleWidth, animated]);

  const listeners: ScrollViewProps = {
    scrollEventThrottle: 16,
    onLayout: (event) => setVisibleWidth(event.nativeEvent.layout.width),
    onScroll: (event) => {
      offset.current = event.nativeEvent.contentOffset.x;
    },
  };
  return { ref, ...listeners };
}
