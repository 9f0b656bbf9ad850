import { cn, useCSSVariable } from '@/kit/styles';
import { Box } from '@/kit/ui';
import { Highlight } from './Highlight';
import { SkeletonLoaderProvider } from './SkeletonLoaderProvider';

/**
 * A placeholder block sized and coloured by class names. It pulses by itself, also in modals, which
 * the screens' shared pulse does not reach.
 */
export function Skeleton({ className }: { className?: string }) {
  const color = useCSSVariable('--color-muted');
  return (
    <Box
      testID="skeleton-loader"
      className={cn('overflow-hidden rounded-sm bg-background', className)}
    >
      <SkeletonLoaderProvider initialOpacity={0.3}>
        <Highlight color={color} />
      </SkeletonLoaderProvider>
    </Box>
  );
}
