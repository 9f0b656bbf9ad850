import { get } from 'react-hook-form';
import {
  FIELDS_INPUT_NAME,
  findLimitFaults,
  type LimitItem,
  type LimitName,
  type LimitRequest,
  type LimitsFormValues,
  toLimitRequests,
  toSentValue,
  UPDATE_STATUSES,
} from '@/limit-rules';

/** Where the platform says nothing, nothing stands in the way of a change. */
const isChangeable = ({ updateStatus }: LimitItem) =>
  (updateStatus ?? UPDATE_STATUSES.OK) === UPDATE_STATUSES.OK;

export const currentText = ({ currentValue }: LimitItem) => valueText(currentValue ?? 0);

/** What the account platform suggests, if anything. A limit that cannot be changed now keeps its value. */
export const defaultText = (limit: LimitItem) =>
  isChangeable(limit) && limit.details.defaultValue
    ? valueText(limit.details.defaultValue)
    : currentText(limit);

/** 100 minutes are 1.666… hours. Two decimals are enough to find the same minutes again. */
const valueText = (value: number) => String(Math.round(value * 100) / 100);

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

/** An open form's values once fresh limits have come: what was typed stays, and the rest follows. */
export function followLimits(
  values: LimitsFormValues,
  before: LimitItem[],
  now: LimitItem[],
): LimitsFormValues {
  return toFormValues(now, (limit) => {
    const text: string = get(values, FIELDS_INPUT_NAME[limit.type.name]);
    return text === textIn(before, limit) ? currentText(limit) : text;
  });
}

/** Whether a limit has changed under the text that was typed for it, so that no field shows it. */
export const isOvertaken = (limit: LimitItem, opened: LimitItem[], values: LimitsFormValues) =>
  ![textIn(opened, limit), get(values, FIELDS_INPUT_NAME[limit.type.name])].includes(
    currentText(limit),
  );

function textIn(limits: LimitItem[], { type }: LimitItem) {
  const limit = limits.find((one) => one.type.code === type.code);
  return limit ? currentText(limit) : '';
}

/** What there is to save: nothing while a changed limit is wrong, else the changed ones. */
export function changesOf(limits: LimitItem[], values: LimitsFormValues): LimitRequest[] {
  return faultsOf(limits, values).length > 0 ? [] : findChanges(limits, values);
}

export function faultsOf(limits: LimitItem[], values: LimitsFormValues) {
  const changed = findChanges(limits, values).map(({ type }) => type);
  return findLimitFaults(values, (name) =>
    limits.some(({ type }) => type.name === name && changed.includes(type.code)),
  );
}

function findChanges(limits: LimitItem[], values: LimitsFormValues) {
  return toLimitRequests(values).filter(({ type, value }) => {
    const limit = limits.find((one) => one.type.code === type);
    return (
      limit !== undefined && isChangeable(limit) && toSentValue(limit, limit.currentValue) !== value
    );
  });
}
