export const sb_favourites = {
  favouriteCompetition: 'Ulubione: {name}',
  favouriteList: 'Ulubione',
  noFavourites: 'Nie masz jeszcze ulubionych',
  noFavouritesDescription: 'Oznacz rozgrywki gwiazdką, a znajdziesz je tutaj.',
};
