import type { ReactNode } from 'react';
import { View, type StyleProp, type ViewStyle } from 'react-native';
import { useIntersectionInView } from './useIntersectionInView';

interface IntersectionViewProps {
  /** The least height, which also holds the place of content that is out of view. */
  height: number;
  /** Content that was seen once stays. */
  once?: boolean;
  style?: StyleProp<ViewStyle>;
  children: ReactNode;
}

/**
 * Renders its content only while it is on screen. It needs an `InfiniteQueryProvider` around it.
 * @public
 */
export function IntersectionView({ height, once, style, children }: IntersectionViewProps) {
  const [ref, isInView] = useIntersectionInView({ once });
  return (
    // Android would leave a view that only lays out its content out of the screen, unmeasured.
    <View ref={ref} collapsable={false} style={[{ minHeight: height }, style]}>
      {isInView && children}
    </View>
  );
}
