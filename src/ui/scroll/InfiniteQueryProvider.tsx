import type { ScrollViewProps } from 'react-native';
import { useDebounced } from '@/kit/hooks';
import { IntersectionScrollViewProvider } from './IntersectionScrollViewProvider';

const END_DISTANCE = 20;

interface InfiniteQueryProviderProps extends Omit<ScrollViewProps, 'onScroll'> {
  fetchMore: () => unknown;
}

/** Asks for the next page when scrolling has come to rest at the end of the content. */
export function InfiniteQueryProvider({ fetchMore, ...props }: InfiniteQueryProviderProps) {
  const fetchMoreSoon = useDebounced(fetchMore);

  return (
    <IntersectionScrollViewProvider
      {...props}
      onScroll={({ nativeEvent: { layoutMeasurement, contentOffset, contentSize } }) => {
        const visibleBottom = layoutMeasurement.height + contentOffset.y;
        if (visibleBottom >= contentSize.height - END_DISTANCE) fetchMoreSoon();
      }}
    />
  );
}
