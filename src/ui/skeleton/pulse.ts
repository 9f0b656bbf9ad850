import { cancelAnimation, makeMutable, withRepeat, withTiming } from 'react-native-reanimated';

const FINAL_OPACITY = 1;
const HALF_PERIOD_MS = 800;

export type Pulse = ReturnType<typeof createPulse>;

/** One animation for any number of blocks; it runs only while at least one is counted. */
export function createPulse(initialOpacity: number) {
  const opacity = makeMutable(initialOpacity);
  let activeLoaders = 0;

  function increaseActiveLoaders() {
    if (activeLoaders++ > 0) return;
    opacity.set(initialOpacity);
    opacity.set(withRepeat(withTiming(FINAL_OPACITY, { duration: HALF_PERIOD_MS }), -1, true));
  }

  function decreaseActiveLoaders() {
    activeLoaders = Math.max(activeLoaders - 1, 0);
    if (activeLoaders === 0) cancelAnimation(opacity);
  }

  return { opacity, increaseActiveLoaders, decreaseActiveLoaders };
}
