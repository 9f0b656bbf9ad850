export interface Countdown {
  /** From 60 seconds down to the start, and after it. */
  isLastMinute: boolean;
  /** Not capped at a day. */
  hours: number;
  minutes: number;
  /** In the last minute, all that are left. */
  seconds: number;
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
