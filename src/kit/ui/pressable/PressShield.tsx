import { View } from 'react-native';
import { DOUBLE_TAP_MS } from '@/kit/doubleTap';
import { useHasLasted } from '@/kit/hooks';
import { createStore } from '@/kit/state';

interface Props {
  isShown?: boolean;
  /** Longer over what must have been read. */
  ms?: number;
}

/**
 * Lies over what has just appeared, so that the second half of a double tap presses nothing there.
 * `isShown` tells that its surroundings have come into view, for the first time or again.
 */
export function PressShield({ isShown = true, ms = DOUBLE_TAP_MS }: Props) {
  const hasSettled = useHasLasted(isShown, ms);
  // Without `collapsable` Android would leave out a view that draws nothing. The top bar lies at z-1.
  return isShown && !hasSettled && <View collapsable={false} className="absolute inset-0 z-2" />;
}

const useShieldedScreens = createStore(() => ({ times: 0 }));

/** For a screen that leaves by itself: what appears in its place takes no press for a moment. */
export const shieldScreens = () =>
  useShieldedScreens.setState(({ times }) => ({ times: times + 1 }));

/** Over all screens. */
export function ScreensShield({ isShown }: { isShown: boolean }) {
  const { times } = useShieldedScreens();
  return <PressShield key={times} isShown={isShown} />;
}
