import type { EventID, MarketTypeID } from '@/vocabulary';
import type { Favourites } from './store';

// The two lists of ids are built anew on each call: read them with `useFavouritesStoreWithEq`.

/** An event that was marked both with and without its sport stands here twice. */
export const favouriteLiveEventsIdsSelector = (state: Favourites) =>
  state.liveEvents.map(({ id }) => id);

export const favouriteLiveEventUniqueIdsSelector = (state: Favourites) => [
  ...new Set(favouriteLiveEventsIdsSelector(state)),
];

export const favouriteLiveEventsIdsCountSelector = (state: Favourites) => state.liveEvents.length;

/** @public */
export const favouriteLiveEventsIsEmptySelector = (state: Favourites) =>
  state.liveEvents.length === 0;

export const isFavouriteLiveEventActiveSelector =
  (id: EventID, sportId: string | undefined) => (state: Favourites) =>
    state.liveEvents.some((event) => event.id === id && event.sportId === sportId);

export const favouriteMarketIdsSelector = (state: Favourites) => state.marketIds;

export const isFavouriteMarketSelector = (id: MarketTypeID) => (state: Favourites) =>
  state.marketIds.includes(id);
