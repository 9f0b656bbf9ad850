import { DAY, MINUTE } from '../frame/clock';
import type { Frame } from '../frame/frame';
import { createAccounts, type Session } from './accounts';
import type { Customer } from './customer';
import { type LimitName, limitOf } from './limits';

const PERIODS = [
  { limit: 'DAILY_SESSION_TIME_LIMIT', code: 2011, startOf: dayStart },
  { limit: 'MONTHLY_SESSION_TIME_LIMIT', code: 2013, startOf: monthStart },
] as const satisfies { limit: LimitName; code: number; startOf(ms: number): number }[];

/** The refusal's code if the customer's time of today or of this month is used up. */
export function timeRefusal(frame: Frame, customer: Customer) {
  return PERIODS.find((period) => timeLeftMs(frame, customer, period) <= 0)?.code;
}

/** Ends the customer's sessions as soon as the time is used up. */
export function watchPlayTime(frame: Frame, customer: Customer) {
  const accounts = frame.shared(createAccounts);
  const leftMs = Math.min(...PERIODS.map((period) => timeLeftMs(frame, customer, period)));
  if (leftMs === Infinity) return;
  if (leftMs <= 0) return accounts.expireSessions(customer);
  frame.clock.after(leftMs, () => {
    if (accounts.hasSession(customer)) watchPlayTime(frame, customer);
  });
}

function timeLeftMs(
  { shared, clock }: Frame,
  customer: Customer,
  { limit, startOf }: (typeof PERIODS)[number],
) {
  const nowMs = clock.now();
  const minutes = limitOf(customer.limits, limit, nowMs);
  if (minutes === null) return Infinity;
  const sessions = shared(createAccounts).sessionsOf(customer);
  return minutes * MINUTE - playedMs(sessions, startOf(nowMs), nowMs);
}

/** Two sessions at the same time count once. They come in the order in which they began. */
function playedMs(sessions: Session[], sinceMs: number, nowMs: number) {
  let countedToMs = sinceMs;
  let played = 0;
  for (const { startMs, end } of sessions) {
    const beginMs = Math.max(startMs, countedToMs);
    countedToMs = Math.max(end?.atMs ?? nowMs, beginMs);
    played += countedToMs - beginMs;
  }
  return played;
}

function dayStart(ms: number) {
  return ms - (ms % DAY);
}

function monthStart(ms: number) {
  const date = new Date(ms);
  return Date.UTC(date.getUTCFullYear(), date.getUTCMonth());
}
