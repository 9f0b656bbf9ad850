import { useRef } from 'react';

/**
 * Guards a press that sends a request: while one run is under way, further calls do nothing. Rendered
 * state such as `isPending` cannot do that, since a second press can come before the next render.
 */
export function useOneAtATime<Args extends unknown[]>(action: (...args: Args) => Promise<unknown>) {
  const isRunning = useRef(false);

  return (...args: Args): void => {
    if (isRunning.current) return;
    isRunning.current = true;
    const run = async () => action(...args);
    void run().finally(() => {
      isRunning.current = false;
    });
  };
}
