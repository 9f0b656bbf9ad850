import {
  isSessionTimeLimit,
  type LimitItem,
  type LimitName,
  type LimitRequest,
  LimitsFormSchemaWithEffects,
  type LimitsFormValues,
  UPDATE_STATUSES,
} from '@/limit-rules';

const MINUTES_PER_HOUR = 60;

const isChangeable = ({ updateStatus }: LimitItem) => updateStatus === UPDATE_STATUSES.OK;

export const currentText = ({ currentValue }: LimitItem) => String(currentValue ?? 0);

/** What the account platform suggests. A limit that cannot be changed now keeps its value. */
export const defaultText = (limit: LimitItem) =>
  isChangeable(limit) ? String(limit.details.defaultValue) : currentText(limit);

/** The form's values, with the text that `textOf` gives each limit. */
export function toFormValues(
  limits: LimitItem[],
  textOf: (limit: LimitItem) => string,
): LimitsFormValues {
  const text = (name: LimitName) => {
    const limit = limits.find(({ type }) => type.name === name);
    return limit ? textOf(limit) : '';
  };
  return {
    deposit: {
      DAILY_MAX_DEPOSIT: text('DAILY_MAX_DEPOSIT'),
      MONTHLY_MAX_DEPOSIT: text('MONTHLY_MAX_DEPOSIT'),
    },
    sessionTime: {
      DAILY_SESSION_TIME_LIMIT: text('DAILY_SESSION_TIME_LIMIT'),
      MONTHLY_SESSION_TIME_LIMIT: text('MONTHLY_SESSION_TIME_LIMIT'),
    },
  };
}

/** What there is to save: nothing while the form is invalid, else the limits that differ. */
export function changesOf(limits: LimitItem[], values: LimitsFormValues): LimitRequest[] {
  const wishes = LimitsFormSchemaWithEffects.safeParse(values).data ?? [];
  return wishes.filter(({ type, value }) => {
    const limit = limits.find((one) => one.type.code === type);
    return limit !== undefined && isChangeable(limit) && sentValue(limit) !== value;
  });
}

/** As it would be sent: session times in minutes. */
function sentValue({ type, currentValue }: LimitItem) {
  if (!isSessionTimeLimit(type.name)) return currentValue;
  return Math.round((currentValue ?? 0) * MINUTES_PER_HOUR);
}
