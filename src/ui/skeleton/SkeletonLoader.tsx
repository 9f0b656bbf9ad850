/*
 * Draws a themed block with a pulsing layer over it. An inner box without content gives the block
 * its size, and the highlight fills it absolutely, so the pulse does not affect the layout. The
 * pulse comes from a provider above; without one the highlight stays at full opacity.
 */
import type { DimensionValue, StyleProp, ViewStyle } from 'react-native';
import { cn } from '@/kit/styles';
import { Box } from '@/kit/ui';
import { useTheme } from '../theme';
import { Highlight } from './Highlight';

export interface SkeletonLoaderProps {
  height?: DimensionValue;
  minWidth?: DimensionValue;
  /** Replaces `height` and `minWidth`. */
  aspectRatio?: number;
  className?: string;
  wrapperStyle?: StyleProp<ViewStyle>;
  testID?: string;
}

/** A placeholder block in the colours of the theme. */
export function SkeletonLoader({
  height,
  minWidth,
  aspectRatio,
  className,
  wrapperStyle,
  testID = 'datapreview-loader',
}: SkeletonLoaderProps) {
  const { colors } = useTheme().theme;

  return (
    <Box
      testID={testID}
      className={cn('overflow-hidden rounded-sm', className)}
      style={[{ backgroundColor: colors.dark800 }, wrapperStyle]}
    >
      <Box style={aspectRatio ? { aspectRatio } : { height, minWidth }} />
      <Highlight color={colors.dark400} />
    </Box>
  );
}
