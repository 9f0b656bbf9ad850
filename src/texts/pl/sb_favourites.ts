export const sb_favourites = {};
