import type { ViewProps } from 'react-native';
import { AnimatedBox } from '@/kit/motion';
import { BreakpointsQuery, useResponsiveView } from '@/kit/responsive';
import { cn } from '@/kit/styles';

const FRAME = 'my-10 max-w-[514px] grow-0 self-center rounded-md border border-border bg-card py-2';

/** Fills a phone's screen; in a wider window it is a framed box in the middle. */
export function AuthContainer({ className, ...view }: ViewProps) {
  const isNarrow = useResponsiveView(BreakpointsQuery.upToSm);
  return <AnimatedBox {...view} className={cn('w-full grow', !isNarrow && FRAME, className)} />;
}
