export {
  favouriteLiveEventsIdsSelector,
  favouriteLiveEventUniqueIdsSelector,
  favouriteLiveEventsIdsCountSelector,
  favouriteLiveEventsIsEmptySelector,
  isFavouriteLiveEventActiveSelector,
  favouriteMarketIdsSelector,
  isFavouriteMarketSelector,
} from './selectors';
export {
  useFavouritesStore,
  useFavouritesStoreWithEq,
  type FavouriteLiveEvent,
  type Favourites,
} from './store';
export { useRemoveNonExistentFavourites } from './useRemoveNonExistentFavourites';
