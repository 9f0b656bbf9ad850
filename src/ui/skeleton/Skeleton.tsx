import { cn, useCSSVariable } from '@/kit/styles';
import { Box } from '@/kit/ui';
import { Highlight } from './Highlight';

/** A placeholder block sized and coloured by class names. */
export function Skeleton({ className }: { className?: string }) {
  const color = useCSSVariable('--color-muted');
  return (
    <Box
      testID="skeleton-loader"
      className={cn('overflow-hidden rounded-sm bg-background', className)}
    >
      <Highlight color={color} />
    </Box>
  );
}
