const HOUR_MS = 3_600_000;
const DAY_MS = 24 * HOUR_MS;

/**
 * The day that the operator's calendar shows, in Warsaw, counted from 1970. Worked out by hand: what
 * a phone's engine makes of another zone than its own differs from system to system.
 */
export function toOperatorDay(instantMs: number): number {
  const year = new Date(instantMs).getUTCFullYear();
  const isSummer =
    instantMs >= lastSundayOf(year, MARCH) && instantMs < lastSundayOf(year, OCTOBER);
  return Math.floor((instantMs + (isSummer ? 2 : 1) * HOUR_MS) / DAY_MS);
}

const MARCH = 2;
const OCTOBER = 9;

/** At 01:00 UTC, when the clocks of Europe change. */
function lastSundayOf(year: number, month: number): number {
  const lastDay = new Date(Date.UTC(year, month + 1, 0, 1));
  return lastDay.getTime() - lastDay.getUTCDay() * DAY_MS;
}
