import type { InvalidateOptions } from '@tanstack/react-query';
import { useBackground } from './background';
import { useFocusEffect } from './focus';

/** Refreshes each time the customer comes to the screen, or back to the app with the screen open. */
export function useRefreshOnVisit(
  refresh: (options: InvalidateOptions) => Promise<void>,
  isNeeded = true,
) {
  const isInBackground = useBackground();
  useFocusEffect(() => {
    // A screen that has just opened is asking already: its request is joined, not repeated.
    if (isNeeded && !isInBackground) void refresh({ cancelRefetch: false });
  }, [refresh, isNeeded, isInBackground]);
}
