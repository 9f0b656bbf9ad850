/** Longer than the gap between the two halves of a double tap, with or without animations. */
export const DOUBLE_TAP_MS = 400;
