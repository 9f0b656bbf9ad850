import type { SessionHistoryItem } from './schemas';

const MINUTE_MS = 60_000;

type Session = Pick<SessionHistoryItem, 'loginDate' | 'logoutDate'>;

/** "02:15": what the sessions have of today, open ones until now. Whole days are dropped. */
export function formatActivityTime(
  sessions: readonly Session[],
  { midnightMs, nowMs }: { midnightMs: number; nowMs: number },
): string {
  const totalMs = sessions.reduce(
    (sum, { loginDate, logoutDate = nowMs }) =>
      // The phone's clock may be behind the server's, and its day may begin later.
      sum + Math.max(logoutDate - Math.max(loginDate, midnightMs), 0),
    0,
  );
  const minutes = Math.floor(totalMs / MINUTE_MS);
  return [Math.floor(minutes / 60) % 24, minutes % 60]
    .map((part) => String(part).padStart(2, '0'))
    .join(':');
}
