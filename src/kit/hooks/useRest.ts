import { useEffect, useRef, useState } from 'react';
import type { ViewProps } from 'react-native';
import { startPause } from '../doubleTap';
import { useLatest } from './useLatest';

/**
 * How many rests a finger that stays can hold up. Android never tells of its end if the text under it has
 * gone meanwhile, and the button must not wait for that.
 */
const HELD_RESTS = 5;

/**
 * For a button that rests because of a `cause`, which its customer has to read first. Runs `end` once
 * nobody has touched it for that long: whoever goes on tapping, or keeps a finger on it, reads nothing.
 * What it returns is for a box around the button, which by itself hears only the touches on its label
 * while it is disabled. It takes no touch away.
 */
export function useRest(cause: unknown, ms: number, end: () => void): ViewProps {
  const isResting = cause !== undefined;
  const [touches, setTouches] = useState(0);
  const heldRests = useRef(0);
  const latestEnd = useLatest(end);
  useEffect(() => {
    if (!isResting) return undefined;
    return startPause(ms, () => {
      if (heldRests.current > 0) heldRests.current--;
      else latestEnd.current();
      // The finger may still lie there, or the same cause may have come anew in this moment.
      setTouches((count) => count + 1);
    });
  }, [isResting, cause, ms, touches, latestEnd]);

  function hear() {
    if (isResting) setTouches((count) => count + 1);
  }
  function letGo() {
    heldRests.current = 0;
    hear();
  }

  return {
    // The one way to hear fingers and mice alike; a resting button has no presses.
    onStartShouldSetResponderCapture() {
      hear();
      return false;
    },
    onTouchStart() {
      heldRests.current = HELD_RESTS;
    },
    // A finger that moves is there, so its end will be told.
    onTouchMove() {
      heldRests.current = HELD_RESTS;
    },
    onTouchEnd: letGo,
    onTouchCancel: letGo,
  };
}
