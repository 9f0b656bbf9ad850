export const sb_mobileUpdate = {};
