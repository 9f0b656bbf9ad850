/** As far as a badge can reach without taking presses from the next one or from the odds below. */
export const BADGE_HIT_SLOP = { top: 4, bottom: 4, left: 4, right: 4 };
