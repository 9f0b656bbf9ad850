export {
  favouriteLiveEventsIdsSelector,
  favouriteLiveEventUniqueIdsSelector,
  favouriteLiveEventsIdsCountSelector,
  favouriteMarketIdsSelector,
  isFavouriteMarketSelector,
} from './selectors';
export { useFavouritesStore, useFavouritesStoreWithEq, type FavouriteLiveEvent } from './store';
export { useLiveFavourite } from './useLiveFavourite';
export { useRemoveNonExistentFavourites } from './useRemoveNonExistentFavourites';
