import { useBetSlipStore } from '../slip/store';
import { betSlipIsMultiwinTabSelectedSelector } from '../slip/tabs';

/** What stands in the footer's fields, which reach the slip only after a pause in the typing. */
export interface Typed {
  stake?: string;
  ticketsCount?: string;
}

const AMOUNT = /^\d+\.?\d{0,2}$/;
const COUNT = /^\d+$/;

/**
 * Writes the fields to the slip, or answers false when one holds no plain number. The slip would
 * keep its earlier value for an empty field, and read "1e3" as a thousand.
 */
export function takeOver({ stake, ticketsCount }: Typed) {
  const slip = useBetSlipStore.getState();
  const count = betSlipIsMultiwinTabSelectedSelector(slip) ? ticketsCount : undefined;
  if (!isAbsentOr(AMOUNT, stake) || !isAbsentOr(COUNT, count)) return false;
  if (stake !== undefined) slip.changeStake(stake);
  if (count !== undefined) slip.changeMultiwinTicketsCount(count);
  return true;
}

const isAbsentOr = (form: RegExp, text?: string) => text === undefined || form.test(text);
