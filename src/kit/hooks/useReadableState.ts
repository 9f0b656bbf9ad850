import { useLayoutEffect, useRef, useState } from 'react';

/**
 * A state that handlers can read before it has rendered: a busy phone hands over several events in one
 * go. Gives the value, its setter, its reader, and a setter for use while rendering.
 */
export function useReadableState<Value>(initial: Value | (() => Value)) {
  const [value, setValue] = useState(initial);
  const latest = useRef(value);
  useLayoutEffect(() => {
    // What was set while rendering, even if that is what was shown before.
    latest.current = value;
  });

  const read = () => latest.current;
  const set = (next: Value) => {
    latest.current = next;
    setValue(() => next);
  };
  return [value, set, read, setValue] as const;
}
