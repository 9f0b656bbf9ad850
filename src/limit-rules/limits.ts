// The four limits of responsible gaming, in the order in which every screen and request has them.

export const LIMITS_TYPE_NAME = {
  DAILY_MAX_DEPOSIT: 'DAILY_MAX_DEPOSIT',
  MONTHLY_MAX_DEPOSIT: 'MONTHLY_MAX_DEPOSIT',
  DAILY_SESSION_TIME_LIMIT: 'DAILY_SESSION_TIME_LIMIT',
  MONTHLY_SESSION_TIME_LIMIT: 'MONTHLY_SESSION_TIME_LIMIT',
} as const;

export type LimitName = keyof typeof LIMITS_TYPE_NAME;

/** `isTime`: the account platform counts it in minutes, the customer in hours. */
export const LIMIT_MAPPINGS = [
  { typeName: 'DAILY_MAX_DEPOSIT', id: 7, isTime: false, timeType: 'daily' },
  { typeName: 'MONTHLY_MAX_DEPOSIT', id: 9, isTime: false, timeType: 'monthly' },
  { typeName: 'DAILY_SESSION_TIME_LIMIT', id: 13, isTime: true, timeType: 'daily' },
  { typeName: 'MONTHLY_SESSION_TIME_LIMIT', id: 15, isTime: true, timeType: 'monthly' },
] as const satisfies readonly {
  typeName: LimitName;
  id: number;
  isTime: boolean;
  timeType: 'daily' | 'monthly';
}[];

export const limitOf = (name: LimitName) =>
  LIMIT_MAPPINGS.find(({ typeName }) => typeName === name)!;

/** Where each limit stands in the values of the limits form. */
export const FIELDS_INPUT_NAME = {
  DAILY_MAX_DEPOSIT: 'deposit.DAILY_MAX_DEPOSIT',
  MONTHLY_MAX_DEPOSIT: 'deposit.MONTHLY_MAX_DEPOSIT',
  DAILY_SESSION_TIME_LIMIT: 'sessionTime.DAILY_SESSION_TIME_LIMIT',
  MONTHLY_SESSION_TIME_LIMIT: 'sessionTime.MONTHLY_SESSION_TIME_LIMIT',
} as const satisfies Record<LimitName, string>;

/** What became of a change; in a read answer, whether the limit may be changed now ("OK"). */
export const UPDATE_STATUSES = {
  OK: 'OK',
  UPDATE_DELAYED: 'UPDATE_DELAYED',
  VALUE_FOR_LIMIT_ALREADY_SET: 'VALUE_FOR_LIMIT_ALREADY_SET',
  VALUE_CHANGE_FOR_LIMIT_ALREADY_REQUESTED: 'VALUE_CHANGE_FOR_LIMIT_ALREADY_REQUESTED',
  VALUE_HIGHER_THAN_AVAILABLE_MAX_VALUE_FOR_LIMIT:
    'VALUE_HIGHER_THAN_AVAILABLE_MAX_VALUE_FOR_LIMIT',
  CHANGE_RESTRICTED_BY_RULES: 'CHANGE_RESTRICTED_BY_RULES',
  VALUE_LOWER_THAN_AVAILABLE_MIN_VALUE_FOR_LIMIT: 'VALUE_LOWER_THAN_AVAILABLE_MIN_VALUE_FOR_LIMIT',
  STATUS_LIMIT_INCREASE_ALREADY_REQUESTED: 'STATUS_LIMIT_INCREASE_ALREADY_REQUESTED',
} as const;

export const MINUTES_PER_HOUR = 60;
export const DAYS_PER_MONTH = 30;

/** Whole ones: a limit set in minutes reads as a fraction of an hour that need not divide evenly. */
export const toMinutes = (hours: number) => Math.round(hours * MINUTES_PER_HOUR);
