/*
 * Shuts a customer out for a fixed time: the status changes at once, the sessions expire, and a
 * timer on the frame's clock restores the status.
 */
import { DAY } from '../frame/clock';
import type { Frame } from '../frame/frame';
import { createAccounts, type Session } from './accounts';

/** 24 hours, or 3 or 6 months. */
export type Break = { value: number; timeUnit: 'HOURS' | 'MONTHS' };

const LENGTHS = { HOURS: [24], MONTHS: [3, 6] };

export function isBreak({ value, timeUnit }: Break) {
  return LENGTHS[timeUnit].includes(value);
}

/** Ends all the customer's sessions and lets nobody in until the break is over. */
export function takeBreak(frame: Frame, session: Session, length: Break) {
  const { customer } = session;
  // Kept for the timer, since the next line overwrites it.
  const { status } = customer;
  customer.status = 'self-excluded';
  frame.shared(createAccounts).expireSessions(customer, session);
  frame.clock.after(lengthMs(length, frame.clock.now()), () => (customer.status = status));
}

function lengthMs({ value, timeUnit }: Break, nowMs: number) {
  if (timeUnit === 'HOURS') return DAY;
  // Counts calendar months, and a day that the target month lacks runs over: 30 November 2029 plus
  // 3 months gives 2 March 2030.
  return new Date(nowMs).setUTCMonth(new Date(nowMs).getUTCMonth() + value) - nowMs;
}
