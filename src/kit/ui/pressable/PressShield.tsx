import { useEffect, useState } from 'react';
import { View } from 'react-native';

/** Longer than the gap of a double tap, with or without animations. */
const SETTLE_MS = 400;

/**
 * Lies over what has just appeared, so that the second half of a double tap presses nothing there.
 * `isShown` tells that its surroundings have come into view, for the first time or again.
 */
export function PressShield({ isShown = true }: { isShown?: boolean }) {
  const [hasSettled, setHasSettled] = useState(false);
  if (!isShown && hasSettled) setHasSettled(false);

  useEffect(() => {
    if (!isShown) return undefined;
    const timer = setTimeout(() => setHasSettled(true), SETTLE_MS);
    return () => clearTimeout(timer);
  }, [isShown]);

  // Without `collapsable` Android would leave out a view that draws nothing.
  return isShown && !hasSettled && <View collapsable={false} className="absolute inset-0" />;
}
