/*
 * Gives gifts, note and footer the same dark ground. Gradient, ornament and content are painted in
 * that order, and the ornament is absolute, so the content alone decides the height above 81px.
 */
import type { ReactNode } from 'react';
import { Box } from '@/kit/ui';
import { GradientFill } from '@/ui/gradient';

interface Props {
  /** Lies between the ground and the content. */
  ornament?: ReactNode;
  testID?: string;
  children: ReactNode;
}

export function CalendarRewardsFrame({ ornament, testID, children }: Props) {
  return (
    <Box className="overflow-hidden rounded-md" testID={testID}>
      <GradientFill from="#061F2F" to="#000000" towards="right" />
      {ornament && <Box className="absolute inset-0 items-center justify-center">{ornament}</Box>}
      <Box className="min-h-[81px] flex-row items-center justify-between gap-4 p-3">{children}</Box>
    </Box>
  );
}
