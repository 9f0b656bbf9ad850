import { useEffect, useState } from 'react';
import {
  Easing,
  useAnimatedReaction,
  useSharedValue,
  withTiming,
  type SharedValue,
} from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';
import { phaseAt, WELCOME_MS, type Phase } from './timeline';

/** The milliseconds since the welcome began. Every piece of it reads this one clock. */
export type WelcomeClock = SharedValue<number>;

export function useRegistrationSuccessMessageAnim() {
  const clock: WelcomeClock = useSharedValue(0);
  const [phase, setPhase] = useState<Phase>('greeting');

  // With reduced motion the clock jumps to its end.
  useEffect(() => {
    clock.set(withTiming(WELCOME_MS, { duration: WELCOME_MS, easing: Easing.linear }));
  }, [clock]);

  useAnimatedReaction(
    () => phaseAt(clock.get()),
    (now, before) => {
      if (now !== before) scheduleOnRN(setPhase, now);
    },
  );

  return { clock, phase };
}
