import { useMemo, type RefObject } from 'react';
import type { ScrollView } from 'react-native';

type Options = { scrollViewRef?: RefObject<ScrollView | null> };

/** Both functions keep their identity, and do nothing without a scroll view. */
export function useScroll({ scrollViewRef }: Options = {}) {
  return useMemo(() => {
    const scrollTo = (top: number) => scrollViewRef?.current?.scrollTo({ y: top, animated: true });
    return { scrollTo, scrollToTop: () => scrollTo(0) };
  }, [scrollViewRef]);
}
