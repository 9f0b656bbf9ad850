export {
  favouriteLiveEventsIdsSelector,
  favouriteLiveEventUniqueIdsSelector,
  favouriteLiveEventsIdsCountSelector,
  isFavouriteLiveEventActiveSelector,
  favouriteMarketIdsSelector,
  isFavouriteMarketSelector,
} from './selectors';
export { useFavouritesStore, useFavouritesStoreWithEq, type FavouriteLiveEvent } from './store';
export { useRemoveNonExistentFavourites } from './useRemoveNonExistentFavourites';
