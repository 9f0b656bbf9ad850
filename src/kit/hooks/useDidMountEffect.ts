import { type DependencyList, useRef } from 'react';
import { useFocusEffect } from '../focus';

/** An effect that skips its first run; it follows the screen's focus unless told otherwise. */
export function useDidMountEffect(effect: () => unknown, deps: DependencyList, onFocus = true) {
  const hasRun = useRef(false);

  useFocusEffect(
    () => {
      if (hasRun.current) effect();
      hasRun.current = true;
    },
    // oxlint-disable-next-line react/exhaustive-deps -- the caller's list is checked at the caller
    deps,
    onFocus,
  );
}
