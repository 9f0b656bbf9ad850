import { Box } from '@/kit/ui';
import { SkeletonLoader } from '@/ui/skeleton';
import { CARD_HEIGHTS } from './cardSizes';

const { large, small } = CARD_HEIGHTS;
const HEIGHTS = [large, large, large, small, small, small];

/** The title and the first cards, where they will stand. */
export function PopularEventsListSkeletons() {
  return (
    <Box aria-busy className="gap-3 px-2">
      <SkeletonLoader testID="PopularEventsListSkeletonTitle" height={20} className="w-25" />
      {HEIGHTS.map((height, index) => (
        <SkeletonLoader key={index} height={height} />
      ))}
    </Box>
  );
}
