export const sb_favourites = {
  favouriteCompetition: 'Ulubione: {name}',
  favouriteList: 'Ulubione',
  noFavouritesDescription: 'Oznacz rozgrywki gwiazdką, a znajdziesz je tutaj.',
};
