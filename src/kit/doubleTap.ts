/** Longer than the gap between the two halves of a double tap, with or without animations. */
export const DOUBLE_TAP_MS = 400;

/** Within this long after its work a busy phone has handled the presses that waited. */
const LATE_PRESS_MS = 150;

/**
 * Runs `end` after a pause in which presses do not count. A phone that was busy meanwhile first
 * handles those of the pause: a single timer would be as late as they are, and could overtake them.
 * Returns the function that stops it.
 */
export function startPause(ms: number, end: () => void) {
  let timer = setTimeout(() => {
    timer = setTimeout(end, LATE_PRESS_MS);
  }, ms - LATE_PRESS_MS);
  return () => clearTimeout(timer);
}
