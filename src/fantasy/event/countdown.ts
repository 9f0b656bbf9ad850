export interface Countdown {
  /** From 60 seconds down to the start, and after it. */
  isLastMinute: boolean;
  /** Not capped at a day. */
  hours: number;
  minutes: number;
  /** In the last minute, all that are left. */
  seconds: number;
}

/** Whole seconds. A start that has passed, is missing or cannot be read gives 0. */
export function secondsUntil(startTime: string | undefined, nowMs: number): number {
  const leftMs = new Date(startTime ?? 0).getTime() - nowMs;
  return leftMs > 0 ? Math.floor(leftMs / 1000) : 0;
}

export function splitCountdown(secondsLeft: number): Countdown {
  if (secondsLeft <= 60) return { isLastMinute: true, hours: 0, minutes: 0, seconds: secondsLeft };
  return {
    isLastMinute: false,
    hours: Math.floor(secondsLeft / 3600),
    minutes: Math.floor(secondsLeft / 60) % 60,
    seconds: secondsLeft % 60,
  };
}
