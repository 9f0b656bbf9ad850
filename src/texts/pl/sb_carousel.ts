export const sb_carousel = {};
