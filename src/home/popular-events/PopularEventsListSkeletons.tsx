/*
 * Placeholders with the measures of the real cards, so that the page does not jump when the events
 * arrive.
 */
import { MountWhenNear } from '@/kit/lists';
import { Box } from '@/kit/ui';
import { SkeletonLoader } from '@/ui/skeleton';
import { CARD_GAP, useCardHeights } from './cardSizes';

const SKELETONS_COUNT = 3;

/** The title and the first cards, where they will stand. */
export function UpperListSkeletons() {
  const { large } = useCardHeights();
  return (
    <Box aria-busy className="px-2">
      <SkeletonLoader testID="PopularEventsListSkeletonTitle" height={20} className="w-25" />
      <CardSkeletons height={large} />
    </Box>
  );
}

export function BottomListSkeletons() {
  const { small } = useCardHeights();
  // The reserved room equals what the cards will fill: at scale 1 that is 3 * (138 + 12) = 450.
  return (
    <MountWhenNear minHeight={SKELETONS_COUNT * (small + CARD_GAP)} className="px-2">
      <CardSkeletons height={small} />
    </MountWhenNear>
  );
}

export function CardSkeletons({
  height,
  count = SKELETONS_COUNT,
}: {
  height: number;
  count?: number;
}) {
  // A count of 0 gives an empty array, so a caller may pass the number of cards still to come.
  return Array.from({ length: count }, (_, index) => (
    <SkeletonLoader key={index} height={height} wrapperStyle={{ marginTop: CARD_GAP }} />
  ));
}
