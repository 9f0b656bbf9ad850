import { isInBackground, watchBackground } from './appState';

/** Android opens nothing for an app in the background, and does not say so. */
export function whenInFront(act: () => void) {
  if (!isInBackground()) return act();
  const stopWatching = watchBackground((isAway) => {
    if (isAway) return;
    stopWatching();
    act();
  });
}
