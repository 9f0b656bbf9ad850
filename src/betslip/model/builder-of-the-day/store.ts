import { deepEqual } from 'fast-equals';
import { createFedList } from '@/kit/fed-list';
import { createWithEqFunction } from '@/kit/state';
import { betSlipStatuses } from '../vocabulary';
import type { BetBuilderOfTheDayItem, BetBuilderOfTheDayList } from './schemas';

/** The ready-made bet builders of the home page. A card that did not change keeps its item. */
export const useBetBuilderOfTheDayStore = createFedList<BetBuilderOfTheDayItem>({
  keepUnchanged: (stored, next) => (deepEqual(stored, next) ? stored : next),
});

export const useBetBuilderOfTheDayStoreWithEq = createWithEqFunction(useBetBuilderOfTheDayStore);

/** Those that can be taken, in the operator's order. */
export function itemsOnOffer({ items, errors }: BetBuilderOfTheDayList) {
  const faulty = new Set(errors.map(({ itemId }) => itemId));
  return items
    .filter((item) => item.status === betSlipStatuses.OPEN && !faulty.has(item.itemId))
    .sort((one, other) => one.orderNumber - other.orderNumber);
}
