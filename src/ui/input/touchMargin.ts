import type { ViewStyle } from 'react-native';
import { MIN_TOUCH_SIZE } from '@/kit/ui';

/**
 * Makes a low control easy to hit without moving anything around it. `hitSlop` would do that on
 * the phone only.
 */
export function touchMargin(drawnHeight: number): ViewStyle {
  const reach = Math.max(0, (MIN_TOUCH_SIZE - drawnHeight) / 2);
  return { paddingVertical: reach, marginVertical: -reach };
}
