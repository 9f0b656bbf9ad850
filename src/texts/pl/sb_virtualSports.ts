export const sb_virtualSports = {};
