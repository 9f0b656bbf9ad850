export const sb_favourites = {
  favouriteCompetition: 'Ulubione: {name}',
  favouriteList: 'Ulubione',
};
