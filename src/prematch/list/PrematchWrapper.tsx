import { BreakpointsQuery, useResponsiveView } from '@/kit/responsive';
import { cn } from '@/kit/styles';
import { Box, type BoxProps } from '@/kit/ui';

/** The sides of a row that does not reach the edges of a phone. */
export function PrematchWrapper({ className, ...props }: BoxProps) {
  const isPhone = useResponsiveView(BreakpointsQuery.isMobile);
  return <Box {...props} className={cn(isPhone && 'px-2', className)} />;
}
