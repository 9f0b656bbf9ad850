/*
 * Shares the device's reduced motion setting with the tree below and follows it while the app
 * runs. The state starts from Reanimated's reading and is then replaced by the value of each
 * `reduceMotionChanged` event.
 */
import { createContext, use, useEffect, useState, type ReactNode } from 'react';
import { AccessibilityInfo } from 'react-native';
import { ReducedMotionConfig, ReduceMotion, useReducedMotion } from 'react-native-reanimated';

/**
 * Without a provider above it, the hook answers false, so callers animate as usual.
 */
const ReducedMotionContext = createContext(false);

export function MotionProvider({ children }: { children: ReactNode }) {
  const wasReducedAtStart = useReducedMotion();
  const [isReduced, setReduced] = useState(wasReducedAtStart);

  useEffect(() => {
    const subscription = AccessibilityInfo.addEventListener('reduceMotionChanged', setReduced);
    return () => subscription.remove();
  }, []);

  return (
    <ReducedMotionContext value={isReduced}>
      {/* Reanimated reads the setting once, at start: it has to be told of a later change. */}
      {isReduced !== wasReducedAtStart && (
        <ReducedMotionConfig mode={isReduced ? ReduceMotion.Always : ReduceMotion.Never} />
      )}
      {children}
    </ReducedMotionContext>
  );
}

export function useShouldReduceMotion(): boolean {
  return use(ReducedMotionContext);
}
