import { cn } from '@/kit/styles';
import { Box } from '@/kit/ui';
import { SkeletonLoader } from './SkeletonLoader';

interface SkeletonsProps {
  number?: number;
  className?: string;
  /** Gives each bar its height. */
  skeletonClassName?: string;
}

/** A column of equal bars, in place of the rows of a list. */
export function Skeletons({ number = 1, className, skeletonClassName }: SkeletonsProps) {
  return (
    <Box className={cn('grow gap-2 p-1', className)}>
      {Array.from({ length: number }, (_, index) => (
        <SkeletonLoader key={index} className={skeletonClassName} />
      ))}
    </Box>
  );
}
