import { useSyncExternalStore } from 'react';
import { onBackgroundChange } from './background';

const MINUTE_MS = 60_000;
/** A timer may come a little early, and would find the old minute. */
const MARGIN_MS = 100;

const listeners = new Set<() => void>();
let stopTicking: (() => void) | undefined;

/**
 * What the rule makes of the present moment. The caller renders again only when that changes, which
 * is looked at as each minute begins and when the app comes back: a phone's timers stand still in
 * the background. Give a plain value, or always the same object.
 */
export function useClock<T>(rule: (now: Date) => T): T {
  return useSyncExternalStore(watchClock, () => rule(new Date()));
}

/** The local midnight at which today began, in ms. The phone's zone moves it too. */
export const useToday = () => useClock(startOfDay);

/** The moment at which this minute began, in ms. */
export const useMinute = () => useClock(startOfMinute);

const startOfDay = (now: Date) =>
  new Date(now.getFullYear(), now.getMonth(), now.getDate()).getTime();

const startOfMinute = (now: Date) => now.getTime() - (now.getTime() % MINUTE_MS);

/** One timer for all: a list has hundreds of callers. */
function watchClock(listener: () => void) {
  listeners.add(listener);
  stopTicking ??= startTicking();
  return () => {
    listeners.delete(listener);
    if (listeners.size > 0) return;
    stopTicking?.();
    stopTicking = undefined;
  };
}

function startTicking() {
  const waitForMinute = () => setTimeout(tick, MINUTE_MS - (Date.now() % MINUTE_MS) + MARGIN_MS);
  let timer = waitForMinute();

  function tick() {
    clearTimeout(timer);
    timer = waitForMinute();
    for (const listener of listeners) listener();
  }

  const stopWatching = onBackgroundChange(tick);
  return () => {
    clearTimeout(timer);
    stopWatching();
  };
}
