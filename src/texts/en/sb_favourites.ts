/*
 * Supplies English texts for favourite competitions, with different explanations for an empty list
 * and for favourites without current events.
 */
import type { sb_favourites as polish } from '../pl/sb_favourites';

export const sb_favourites: typeof polish = {
  favouriteCompetition: 'Favourite: {name}',
  favouriteList: 'Favourites',
  noFavouritesDescription: 'Tap the star beside a competition to find it here.',
  restingFavouritesDescription:
    'Your favourite competitions have no events right now. They will be back here when they do.',
};
