/*
 * Draws a placeholder in the list's shape: a narrow bar for the day heading above three blocks for
 * cards.
 */
import { Box } from '@/kit/ui';
import { SkeletonLoader, Skeletons } from '@/ui/skeleton';

export function MyBetListSkeleton() {
  return (
    <Box className="flex-1 gap-2 overflow-hidden px-2 pt-3" testID="myBetListSkeleton">
      <SkeletonLoader className="h-5 w-37.5 rounded-none" />
      <Skeletons number={3} className="gap-3 p-0" skeletonClassName="h-[205px]" />
    </Box>
  );
}
