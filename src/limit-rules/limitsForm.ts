import { z } from 'zod';
import { getCurrencyFormat } from '@/app/format';
import { DAYS_PER_MONTH, LIMIT_MAPPINGS, type LimitName, toMinutes } from './limits';

const TEXTS = 'vm_common:account.limits.';
const MAX_DIGITS = 15;

/** Marks a fault of a daily and a monthly limit together. */
const PAIR = { isPair: true };

const isAtLeastOne = (text: string) => Number(text) >= 1;

function depositField(period: 'daily' | 'monthly') {
  const required = `${TEXTS}deposit.${period}.required`;
  return z
    .string()
    .min(1, required)
    .refine(isAtLeastOne, required)
    .refine((text) => text.length <= MAX_DIGITS, `${TEXTS}deposit.${period}.tooHigh`);
}

function hoursField(period: 'daily' | 'monthly', maxHours: number) {
  const required = `${TEXTS}session_time.${period}.required`;
  return z
    .string()
    .min(1, required)
    .refine(isAtLeastOne, required)
    .refine(
      (text) => Number(text) <= maxHours,
      `${TEXTS}session_time.${period}.outOfRange|value:${maxHours}`,
    );
}

/** What the customer types: whole PLN and whole hours. */
export const LimitsFormSchema = z.object({
  deposit: z
    .object({
      DAILY_MAX_DEPOSIT: depositField('daily'),
      MONTHLY_MAX_DEPOSIT: depositField('monthly'),
    })
    .superRefine(pairRule('deposit', 'DAILY_MAX_DEPOSIT', 'MONTHLY_MAX_DEPOSIT'))
    .prefault({ DAILY_MAX_DEPOSIT: '5000', MONTHLY_MAX_DEPOSIT: '1000000' }),
  sessionTime: z
    .object({
      DAILY_SESSION_TIME_LIMIT: hoursField('daily', 24),
      MONTHLY_SESSION_TIME_LIMIT: hoursField('monthly', 744),
    })
    .superRefine(pairRule('session_time', 'DAILY_SESSION_TIME_LIMIT', 'MONTHLY_SESSION_TIME_LIMIT'))
    .prefault({ DAILY_SESSION_TIME_LIMIT: '16', MONTHLY_SESSION_TIME_LIMIT: '600' }),
});

export type LimitsFormValues = z.infer<typeof LimitsFormSchema>;

/** A month must have room for the daily limit on each of its days. */
function pairRule<Daily extends LimitName, Monthly extends LimitName>(
  kind: 'deposit' | 'session_time',
  daily: Daily,
  monthly: Monthly,
) {
  return (pair: Record<Daily | Monthly, string>, context: z.RefinementCtx) => {
    const day = Number(pair[daily]);
    const month = Number(pair[monthly]);
    const highestDay = Math.floor(month / DAYS_PER_MONTH);
    const lowestMonth = Math.ceil(day * DAYS_PER_MONTH);
    if (month >= day * DAYS_PER_MONTH) return;
    const complain = (name: LimitName, message: string) =>
      context.addIssue({
        code: 'custom',
        path: [name],
        message: `${TEXTS}${kind}.${message}`,
        params: PAIR,
      });
    // With a monthly limit of less than one a day no daily limit would fit, so only the monthly
    // field says what is wrong.
    if (highestDay >= 1)
      complain(daily, `daily.outOfMonthlyRange|${valuesText(highestDay, month)}`);
    complain(monthly, `monthly.outOfDailyRange|${valuesText(day, lowestMonth)}`);
  };
}

function valuesText(daily: number, monthly: number) {
  const write = (value: number) => getCurrencyFormat(value, { minimumFractionDigits: 0 });
  return `daily:${write(daily)}|monthly:${write(monthly)}`;
}

export interface LimitRequest {
  type: number;
  value: number;
  timeUnit?: 'MINUTES';
}

export function toLimitRequests({ deposit, sessionTime }: LimitsFormValues): LimitRequest[] {
  const texts: Record<LimitName, string> = { ...deposit, ...sessionTime };
  return LIMIT_MAPPINGS.map(({ typeName, id, isTime }) => {
    const value = Number(texts[typeName]);
    return isTime
      ? { type: id, value: toMinutes(value), timeUnit: 'MINUTES' }
      : { type: id, value };
  });
}

/** The same rules, and what is sent for a valid form. */
export const LimitsFormSchemaWithEffects = LimitsFormSchema.transform(toLimitRequests);

/**
 * What is wrong with the limits that were changed: the operator may have set another one to a value
 * that no customer could choose. A pair is judged once either of its limits was changed.
 */
export function findLimitFaults(values: LimitsFormValues, isChanged: (name: string) => boolean) {
  const { issues = [] } = LimitsFormSchema.safeParse(values).error ?? {};
  return issues.flatMap((issue) => {
    const [kind, name = ''] = issue.path.map(String);
    const isPair = issue.code === 'custom' && issue.params === PAIR;
    const judged = isPair ? Object.keys(values[kind as keyof LimitsFormValues]) : [name];
    return judged.some(isChanged) ? { field: `${kind}.${name}`, message: issue.message } : [];
  });
}
