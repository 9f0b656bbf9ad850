import { z } from 'zod';
import { numeric, optionalFields, recordByRecord } from '@/kit/data';
import { joinGroups, takeWholeNumber } from '@/kit/decimal';
import {
  LIMIT_MAPPINGS,
  limitOf,
  LIMITS_TYPE_NAME,
  MINUTES_PER_HOUR,
  toMinutes,
  UPDATE_STATUSES,
} from './limits';

const inHours = (minutes: number | null | undefined) => (minutes ?? 0) / MINUTES_PER_HOUR;

/** 0 where there is none. */
const figure = numeric.catch(0);

/** One limit as the screens show it: session times in hours. */
const LimitItemSchema = z
  .object({
    type: z.object({
      name: z.enum(LIMITS_TYPE_NAME),
      code: z.literal(LIMIT_MAPPINGS.map(({ id }) => id)),
    }),
    currentValue: numeric.nullable(),
    details: z.object({
      defaultValue: figure,
      maxValue: figure,
      timeUnit: z.string().nullish(),
    }),
    requestedValue: numeric.nullish(),
    ...optionalFields({ requestedValidFrom: numeric }),
    updateStatus: z.enum(UPDATE_STATUSES).nullish(),
  })
  .transform((record) => {
    const { isTime, timeType } = limitOf(record.type.name);
    const extended = {
      isTimeUnit: Boolean(record.details.timeUnit),
      /** A higher value has been asked for and does not hold yet. */
      isPending: record.updateStatus === UPDATE_STATUSES.STATUS_LIMIT_INCREASE_ALREADY_REQUESTED,
      type: isTime ? ('session_time' as const) : ('deposit' as const),
      timeType,
    };
    if (!isTime) return { ...record, extended };

    const { details } = record;
    return {
      ...record,
      currentValue: inHours(record.currentValue),
      requestedValue: inHours(record.requestedValue),
      details: {
        ...details,
        defaultValue: inHours(details.defaultValue),
        maxValue: inHours(details.maxValue),
      },
      extended,
    };
  });

export type LimitItem = z.infer<typeof LimitItemSchema>;

/** The limit's name, or what tells of a higher value that waits. */
export const limitTextKey = ({ extended }: LimitItem, text: 'label' | 'delayedValue') =>
  `vm_common:account.limits.${extended.type}.${extended.timeType}.${text}`;

/** As the limit travels: session times in minutes. */
export function toSentValue({ type }: LimitItem, value: number | null | undefined): number {
  return limitOf(type.name).isTime ? toMinutes(value ?? 0) : (value ?? 0);
}

/** What a limit's field makes of a typed text: whole PLN or hours, and never 15 out of "1,5". */
export function toTypedText({ type }: LimitItem, text: string): string {
  return takeWholeNumber(limitOf(type.name).isTime ? text : joinGroups(text));
}

/** `isLimitsSet`: no limit is without a value. */
export const LimitsResponse = z
  .array(LimitItemSchema)
  .transform((data) => ({ data, isLimitsSet: data.every((limit) => Boolean(limit.currentValue)) }));

/** The same, of which an odd limit costs only itself. */
export const LimitsAnswer = recordByRecord(LimitsResponse);
