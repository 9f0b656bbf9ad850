// A finger needs 44 each way. The badges stand in a line of 20, so they reach beyond it: upwards to the
// row's edge, downwards as far as the odds, and sideways over what opens the event anyway.

/** Of the star, 18 by 18, at the row's start. */
export const STAR_HIT_SLOP = { top: 9, bottom: 17, left: 8, right: 18 };
/** Of "BB", 34 by 16. */
export const BUILDER_HIT_SLOP = { top: 10, bottom: 18, left: 8, right: 2 };
/** Of "0%", 14 by 14, at the row's end. */
export const MARGIN_HIT_SLOP = { top: 11, bottom: 19, left: 22, right: 8 };
