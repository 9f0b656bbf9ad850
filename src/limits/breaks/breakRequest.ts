import type { AccountFormValues } from '../confirmation/accountForm';

const BREAK_TYPE = 11;

/** A time-out is 24 hours long, a self-exclusion some months. It travels as one more limit. */
export function breakRequest(
  length: { timeUnit: 'HOURS' | 'MONTHS'; value: number },
  { password }: AccountFormValues,
) {
  const { value, timeUnit } = length;
  return {
    method: 'put' as const,
    url: '/customer/limits',
    data: [{ type: BREAK_TYPE, value, timeUnit, password }],
  };
}
