import { DAY } from '../frame/clock';
import type { Forms } from '../frame/forms';

/** Session times are counted in minutes, deposits in PLN. */
export const LIMITS = {
  DAILY_MAX_DEPOSIT: { code: 7, defaultValue: 5000, maxValue: 1_000_000 },
  MONTHLY_MAX_DEPOSIT: { code: 9, defaultValue: 1_000_000, maxValue: 1_000_000 },
  DAILY_SESSION_TIME_LIMIT: { code: 13, defaultValue: 960, maxValue: 1440 },
  MONTHLY_SESSION_TIME_LIMIT: { code: 15, defaultValue: 36_000, maxValue: 44_640 },
} as const;

export type LimitName = keyof typeof LIMITS;
type Limit = { value: number | null; wish?: { value: number; askedMs: number; fromMs: number } };
export type Limits = Record<LimitName, Limit>;

export const LIMIT_NAMES = Object.keys(LIMITS) as LimitName[];
const MIN_VALUE = 1;

/** A new customer has none until the sign-up's last step. */
export function noLimits(): Limits {
  return {
    DAILY_MAX_DEPOSIT: { value: null },
    MONTHLY_MAX_DEPOSIT: { value: null },
    DAILY_SESSION_TIME_LIMIT: { value: null },
    MONTHLY_SESSION_TIME_LIMIT: { value: null },
  };
}

/** Deposits as the operator suggests them, and time without end: a test may let days pass. */
export function usualLimits(): Limits {
  return {
    DAILY_MAX_DEPOSIT: { value: LIMITS.DAILY_MAX_DEPOSIT.defaultValue },
    MONTHLY_MAX_DEPOSIT: { value: LIMITS.MONTHLY_MAX_DEPOSIT.defaultValue },
    DAILY_SESSION_TIME_LIMIT: { value: LIMITS.DAILY_SESSION_TIME_LIMIT.maxValue },
    MONTHLY_SESSION_TIME_LIMIT: { value: LIMITS.MONTHLY_SESSION_TIME_LIMIT.maxValue },
  };
}

/** A lower limit holds at once, a higher one from the next day on. */
export function changeLimit(limits: Limits, name: LimitName, value: number, nowMs: number) {
  const limit = limitNow(limits[name], nowMs);
  limits[name] = limit;
  if (limit.wish) return 'STATUS_LIMIT_INCREASE_ALREADY_REQUESTED';
  if (value > LIMITS[name].maxValue) return 'VALUE_HIGHER_THAN_AVAILABLE_MAX_VALUE_FOR_LIMIT';
  if (value < MIN_VALUE) return 'VALUE_LOWER_THAN_AVAILABLE_MIN_VALUE_FOR_LIMIT';
  if (value === limit.value) return 'VALUE_FOR_LIMIT_ALREADY_SET';
  if (limit.value !== null && value > limit.value) {
    limits[name] = { ...limit, wish: { value, askedMs: nowMs, fromMs: nowMs + DAY } };
    return 'UPDATE_DELAYED';
  }
  limits[name] = { value };
  return 'OK';
}

/** What holds now: PLN or minutes, null if the customer has set none. */
export function limitOf(limits: Limits, name: LimitName, nowMs: number) {
  return limitNow(limits[name], nowMs).value;
}

/** `updateStatus` is what became of a change: only while nobody has asked for one it may be absent. */
export function limitRecord(
  limits: Limits,
  name: LimitName,
  nowMs: number,
  forms: Forms,
  updateStatus?: string,
) {
  const { code, ...details } = LIMITS[name];
  const { value, wish } = limitNow(limits[name], nowMs);
  const record = {
    type: { name, code },
    currentValue: value,
    details: {
      ...details,
      minValue: MIN_VALUE,
      ...(name.includes('SESSION_TIME') && { timeUnit: 'MINUTES' }),
    },
    requestedValue: wish?.value,
    requestedDate: wish?.askedMs,
    requestedValidFrom: wish?.fromMs,
    updateStatus: updateStatus ?? (wish ? 'STATUS_LIMIT_INCREASE_ALREADY_REQUESTED' : 'OK'),
  };
  return forms.leanOrNull(record, [
    'requestedValue',
    'requestedDate',
    'requestedValidFrom',
    ...(updateStatus || wish ? [] : (['updateStatus'] as const)),
  ]);
}

function limitNow(limit: Limit, nowMs: number): Limit {
  return limit.wish && limit.wish.fromMs <= nowMs ? { value: limit.wish.value } : limit;
}
