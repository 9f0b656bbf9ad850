/** A live card is the large one. The first cards are all that high, so nothing moves below them. */
export const CARD_HEIGHTS = { large: 154, small: 138 };
export const CARD_GAP = 12;
