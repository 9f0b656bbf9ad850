import type { SessionHistoryItem } from './schemas';

export const MINUTE_MS = 60_000;

type Session = Pick<SessionHistoryItem, 'loginDate' | 'logoutDate'>;

/** "02:15": the sessions added up, open ones until now. Whole days are dropped. */
export function formatActivityTime(sessions: readonly Session[], nowMs: number): string {
  const totalMs = sessions.reduce(
    (sum, { loginDate, logoutDate = nowMs }) => sum + logoutDate - loginDate,
    0,
  );
  // The phone's clock may be behind the server's.
  const minutes = Math.floor(Math.max(totalMs, 0) / MINUTE_MS);
  return [Math.floor(minutes / 60) % 24, minutes % 60]
    .map((part) => String(part).padStart(2, '0'))
    .join(':');
}
