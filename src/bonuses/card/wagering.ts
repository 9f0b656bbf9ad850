import { toDecimalText } from '@/kit/decimal';
import type { OfferItemBase } from '@/session/balance';

const round = (value: number, digits: number) => Number(toDecimalText(value, digits));

/** How far the customer has come with what they must wager. Amounts in PLN. */
export function getWagering({
  totalToWager,
  leftToWager,
}: Pick<OfferItemBase, 'totalToWager' | 'leftToWager'>) {
  const total = totalToWager ?? 0;
  const wagered = Math.max(round(total - (leftToWager ?? 0), 2), 0);
  // Rounded first: a division leaves a tail that would count as one more per cent.
  const percent = total > 0 ? Math.ceil(round((wagered / total) * 100, 6)) : 0;
  return { total, wagered, percent: Math.min(percent, 100) };
}
