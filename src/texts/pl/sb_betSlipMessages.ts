export const sb_betSlipMessages = {};
