/*
 * Lists the favourite live events as score cards without prices, and separately keeps their scores
 * subscribed. The two components share no props: both read the same favourite ids, and the scores
 * meet the list in the results store. Without the subscribing one mounted somewhere, the list may
 * stay on its skeletons.
 */
import { LiveEventHeaderItem } from '@/event-items';
import {
  favouriteLiveEventUniqueIdsSelector,
  useFavouritesStoreWithEq,
  useRemoveNonExistentFavourites,
} from '@/favourites';
import { useCloseModal } from '@/kit/modals';
import { reconnect } from '@/kit/network';
import { BreakpointsQuery, useResponsiveView } from '@/kit/responsive';
import { Box } from '@/kit/ui';
import { useSubscribeMatchInfoByIds } from '@/offer/legacy-socket';
import { useEventResultsStore } from '@/offer/results';
import { Skeletons, SkeletonWrapper } from '@/ui/skeleton';
import type { EventID } from '@/vocabulary';
import { NoFavourites } from './NoFavourites';

const CARD = { width: '100%', marginBottom: 10 } as const;

/**
 * Keeps the scores of the list coming. Modals are outside the offer's sockets, so this stands on the
 * screen that opens the list.
 */
export function FavouriteScores() {
  // Follows the favourites by itself: a changed set of ids is passed on to the subscription at the
  // next render.
  useSubscribeMatchInfoByIds(useFavouritesStoreWithEq(favouriteLiveEventUniqueIdsSelector));
  return null;
}

/** The favourites as small score cards. It needs `FavouriteScores`. */
export function FavouritesListWithoutOdds({ activeEventId }: { activeEventId: EventID }) {
  const ids = useFavouritesStoreWithEq(favouriteLiveEventUniqueIdsSelector);
  // One known score is enough to show the whole list, so a single late match does not hold back
  // the others.
  const hasScores = useEventResultsStore((state) => ids.some((id) => state.matchInfos.has(id)));
  const isNarrow = useResponsiveView(BreakpointsQuery.upToLg);
  const closeModal = useCloseModal();
  useRemoveNonExistentFavourites();

  // Has to come before the skeletons: with no ids there is no score to find, and the list would
  // count as loading for good.
  if (ids.length === 0)
    return <NoFavourites testID="NoLiveEventFavouritesView" iconSize={isNarrow ? 90 : 60} />;
  return (
    <Box testID="FavouritesList" className="grow bg-background px-2 pt-2.5">
      <SkeletonWrapper
        isLoading={!hasScores}
        onRetry={reconnect}
        layoutSkeleton={<Skeletons number={ids.length} className="p-0" skeletonClassName="h-25" />}
      >
        {ids.map((id) => (
          <LiveEventHeaderItem
            key={id}
            eventId={id}
            matchKey={activeEventId}
            style={CARD}
            onPress={closeModal}
          />
        ))}
      </SkeletonWrapper>
    </Box>
  );
}
