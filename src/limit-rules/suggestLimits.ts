import type { LimitItem } from './limitRecords';
import { DAYS_PER_MONTH, type LimitName } from './limits';
import { LimitsFormSchema, type LimitsFormValues } from './limitsForm';

/** The values with which a form starts, lowered to what the platform takes. */
export function suggestLimits(limits: LimitItem[]): LimitsFormValues {
  const { deposit, sessionTime } = LimitsFormSchema.parse({});

  function lower(name: LimitName, text: string, highest = Infinity) {
    const limit = limits.find(({ type }) => type.name === name);
    // A maximum of 0 says that there is none.
    const value = Math.min(Number(text), highest, limit?.details.maxValue || Infinity);
    return String(Math.max(Math.floor(value), 1));
  }
  const monthlyDeposit = lower('MONTHLY_MAX_DEPOSIT', deposit.MONTHLY_MAX_DEPOSIT);
  const monthlyTime = lower('MONTHLY_SESSION_TIME_LIMIT', sessionTime.MONTHLY_SESSION_TIME_LIMIT);
  return {
    deposit: {
      DAILY_MAX_DEPOSIT: lower(
        'DAILY_MAX_DEPOSIT',
        deposit.DAILY_MAX_DEPOSIT,
        Number(monthlyDeposit) / DAYS_PER_MONTH,
      ),
      MONTHLY_MAX_DEPOSIT: monthlyDeposit,
    },
    sessionTime: {
      DAILY_SESSION_TIME_LIMIT: lower(
        'DAILY_SESSION_TIME_LIMIT',
        sessionTime.DAILY_SESSION_TIME_LIMIT,
        Number(monthlyTime) / DAYS_PER_MONTH,
      ),
      MONTHLY_SESSION_TIME_LIMIT: monthlyTime,
    },
  };
}
