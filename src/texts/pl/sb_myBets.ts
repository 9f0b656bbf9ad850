/**
 * Holds no texts, so spreading it into another object adds nothing.
 */
export const sb_myBets = {};
