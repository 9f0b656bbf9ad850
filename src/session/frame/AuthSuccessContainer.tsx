/*
 * Stacks its children with the same gap as AuthSuccess, and adds the top padding in narrow windows
 * only.
 */
import type { ReactNode } from 'react';
import { BreakpointsQuery, useResponsiveView } from '@/kit/responsive';
import { cn } from '@/kit/styles';
import { Box } from '@/kit/ui';

export function AuthSuccessContainer({ children }: { children: ReactNode }) {
  const isNarrow = useResponsiveView(BreakpointsQuery.upToSm);
  return <Box className={cn('gap-8', isNarrow && 'pt-16')}>{children}</Box>;
}
