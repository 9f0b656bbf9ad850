import { useEffect, useRef, useState } from 'react';
import type { ViewProps } from 'react-native';
import { startPause } from '../doubleTap';
import { useLatest } from './useLatest';

/**
 * For a button that rests because of a `cause`, which its customer has to read first. Runs `end` once
 * nobody has touched it for that long: whoever goes on tapping, or keeps a finger on it, reads nothing.
 * What it returns is for a box around the button, which by itself hears only the touches on its label
 * while it is disabled. It takes no touch away.
 */
export function useRest(cause: unknown, ms: number, end: () => void): ViewProps {
  const isResting = cause !== undefined;
  const [touches, setTouches] = useState(0);
  const isHeld = useRef(false);
  const latestEnd = useLatest(end);
  useEffect(() => {
    if (!isResting) return undefined;
    return startPause(ms, () => {
      if (isHeld.current) return;
      latestEnd.current();
      // The same cause may have come anew in this moment.
      setTouches((count) => count + 1);
    });
  }, [isResting, cause, ms, touches, latestEnd]);

  function hear() {
    if (isResting) setTouches((count) => count + 1);
  }
  function letGo() {
    isHeld.current = false;
    hear();
  }

  return {
    // The one way to hear fingers and mice alike; a resting button has no presses.
    onStartShouldSetResponderCapture() {
      hear();
      return false;
    },
    onTouchStart() {
      isHeld.current = true;
    },
    onTouchEnd: letGo,
    onTouchCancel: letGo,
  };
}
