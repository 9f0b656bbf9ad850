import { CURRENCY, getCurrencyFormat } from '@/app/format';
import type { Translate } from '@/app/i18n';
import { type LimitItem, limitTextKey, toSentValue } from './limitRecords';
import { type LimitName, MINUTES_PER_HOUR, toMinutes, UPDATE_STATUSES } from './limits';
import type { LimitRequest } from './limitsForm';

const TEXTS = 'vm_common:account.limits.';
const TOO_HIGH = 'vm_common:kpx.profile.limits.errors.valueHigherThanAvailableMaxValueForLimit.';

// A delayed change, or one that a limit had already, is as good as saved.
const REFUSALS: unknown[] = [
  UPDATE_STATUSES.VALUE_HIGHER_THAN_AVAILABLE_MAX_VALUE_FOR_LIMIT,
  UPDATE_STATUSES.CHANGE_RESTRICTED_BY_RULES,
  UPDATE_STATUSES.VALUE_LOWER_THAN_AVAILABLE_MIN_VALUE_FOR_LIMIT,
  UPDATE_STATUSES.VALUE_CHANGE_FOR_LIMIT_ALREADY_REQUESTED,
];

/** "1 godzina 30 minut" or "5 000 PLN". A number stays on one line with its unit. */
export function limitValueText(value: number, isTimeUnit: boolean, t: Translate): string {
  if (!isTimeUnit)
    return `${getCurrencyFormat(value, { minimumFractionDigits: 0 })}\u00A0${CURRENCY.PLN}`;

  const allMinutes = toMinutes(value);
  const hours = Math.floor(allMinutes / MINUTES_PER_HOUR);
  const minutes = allMinutes % MINUTES_PER_HOUR;
  const inUnit = (count: number, unit: string) =>
    `${count}\u00A0${t(`${TEXTS}session_time.unit.${unit}`, { count })}`;
  if (hours === 0) return inUnit(minutes, 'minute');
  return minutes === 0
    ? inUnit(hours, 'hour')
    : `${inUnit(hours, 'hour')} ${inUnit(minutes, 'minute')}`;
}

/** Which limits of those that were sent have not been taken; nothing when all have. */
export function refusalText(
  answer: LimitItem[],
  sent: LimitRequest[],
  t: Translate,
): string | undefined {
  const texts = answer.flatMap((limit) => {
    const { type, updateStatus, extended } = limit;
    const { maxValue } = limit.details;
    const isTooHigh =
      updateStatus === UPDATE_STATUSES.VALUE_HIGHER_THAN_AVAILABLE_MAX_VALUE_FOR_LIMIT;
    if (isTooHigh && maxValue) {
      const max = limitValueText(maxValue, extended.isTimeUnit, t);
      return t(TOO_HIGH + camelCase(type.name), { max });
    }
    const change = sent.find((one) => one.type === type.code);
    // The pending increase can come from an earlier request. Then the lower limit that was sent now
    // has not been accepted.
    const isOtherWaiting =
      extended.isPending && toSentValue(limit, limit.requestedValue) !== change?.value;
    const isRefused = isOtherWaiting || REFUSALS.includes(updateStatus);
    const name = t(limitTextKey(limit, 'label'));
    return change && isRefused ? t(`${TEXTS}refused`, { name }) : [];
  });
  return texts.join('\n') || undefined;
}

function camelCase(name: LimitName) {
  return name.toLowerCase().replace(/_(.)/g, (_, letter: string) => letter.toUpperCase());
}
