/** A live card is the large one. */
export const CARD_HEIGHTS = { large: 153, small: 138 };
export const CARD_GAP = 12;
