import { isFavouriteLiveEventActiveSelector } from './selectors';
import { type FavouriteLiveEvent, useFavouritesStore } from './store';

/** Whether the event is marked, and the toggle of its star and of its swipe. */
export function useLiveFavourite(event: FavouriteLiveEvent) {
  const isFavouriteSelector = isFavouriteLiveEventActiveSelector(event.id, event.sportId);
  const isFavourite = useFavouritesStore(isFavouriteSelector);

  function toggle() {
    const favourites = useFavouritesStore.getState();
    // A second tap that a busy phone hands over together with the first must not undo it.
    if (isFavouriteSelector(favourites) === isFavourite) favourites.toggleLiveEvent(event);
  }
  return { isFavourite, toggle };
}
