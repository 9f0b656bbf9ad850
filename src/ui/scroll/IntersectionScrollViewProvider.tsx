import { ScrollArea, useScrollArea, type ScrollAreaProps } from '@/kit/lists';
import { isMobile } from '@/kit/runMode';

/** A vertical scroll view that tells the views registered with it whether they are on screen. */
export function IntersectionScrollViewProvider(props: ScrollAreaProps) {
  if (!isMobile) throw new Error('Works only on mobile devices');
  return <ScrollArea {...props} />;
}

export function useIntersectionScrollView() {
  const area = useScrollArea();
  if (!area) throw new Error('Missing ScrollViewIntersectionProvider');
  const { scrollView, watch } = area;

  return {
    addToWatch: watch.addToWatch,
    removeFromWatch: watch.removeFromWatch,
    scrollToTop: (options?: { x?: number; y?: number; animated?: boolean }) =>
      scrollView.current?.scrollTo({ x: 0, y: 0, animated: false, ...options }),
  };
}
