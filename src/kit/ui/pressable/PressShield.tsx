import { View } from 'react-native';
import { useHasLasted } from '@/kit/hooks';

/** Longer than the gap of a double tap, with or without animations. */
const SETTLE_MS = 400;

/**
 * Lies over what has just appeared, so that the second half of a double tap presses nothing there.
 * `isShown` tells that its surroundings have come into view, for the first time or again.
 */
export function PressShield({ isShown = true }: { isShown?: boolean }) {
  const hasSettled = useHasLasted(isShown, SETTLE_MS);
  // Without `collapsable` Android would leave out a view that draws nothing.
  return isShown && !hasSettled && <View collapsable={false} className="absolute inset-0" />;
}
