/**
 * Provides Polish favourites texts, with separate empty states for having marked nothing and for
 * marked competitions that currently have no events; {name} receives the competition's name.
 */
export const sb_favourites = {
  favouriteCompetition: 'Ulubione: {name}',
  favouriteList: 'Ulubione',
  noFavouritesDescription: 'Oznacz rozgrywki gwiazdką, a znajdziesz je tutaj.',
  restingFavouritesDescription:
    'Twoje ulubione rozgrywki nie mają teraz wydarzeń. Wrócą tu razem z nowymi.',
};
