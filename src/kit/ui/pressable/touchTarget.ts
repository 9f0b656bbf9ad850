import type { Insets } from 'react-native';

export const MIN_TOUCH_SIZE = 40;

/** The hit slop that lets a finger reach a control smaller than the least touch size. */
export function getHitSlop({ width = MIN_TOUCH_SIZE, height = MIN_TOUCH_SIZE }): Insets {
  const horizontal = Math.max(0, (MIN_TOUCH_SIZE - width) / 2);
  const vertical = Math.max(0, (MIN_TOUCH_SIZE - height) / 2);
  return { left: horizontal, right: horizontal, top: vertical, bottom: vertical };
}
