/**
 * Card size and gap; a page is 290 + 24 = 314.
 */
export const CAROUSEL_ITEM_WIDTH = 290;
export const CAROUSEL_ITEM_HEIGHT = 150;
export const CAROUSEL_GAP = 24;
