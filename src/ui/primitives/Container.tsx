import { cn } from '@/kit/styles';
import { Box, type BoxProps } from '@/kit/ui';

/** Fills the screen, but no wider than the widest breakpoint. @public */
export function Container({ className, ...props }: BoxProps) {
  return (
    <Box {...props} className={cn('h-full w-full max-w-(--breakpoint-2xl) flex-1', className)} />
  );
}
