import { deepEqual } from 'fast-equals';
import { createFedList } from '@/kit/fed-list';
import { createStore, createWithEqFunction } from '@/kit/state';
import { betSlipStatuses } from '../vocabulary';
import type {
  BetBuilderOfTheDayError,
  BetBuilderOfTheDayItem,
  BetBuilderOfTheDayList,
} from './schemas';

/** The ready-made bet builders of the home page. A card that did not change keeps its item. */
export const useBetBuilderOfTheDayStore = createFedList<BetBuilderOfTheDayItem>({
  keepUnchanged: (stored, next) => (deepEqual(stored, next) ? stored : next),
});

export const useBetBuilderOfTheDayStoreWithEq = createWithEqFunction(useBetBuilderOfTheDayStore);

/** Why the server could not price some items of the last list. They are not shown. @public */
export const useBetBuilderOfTheDayErrorsStore = createStore<{
  errors: readonly BetBuilderOfTheDayError[];
}>(() => ({ errors: [] }));

/** Shows those that can be taken, in the operator's order. */
export function setBetBuildersOfTheDay({ items, errors }: BetBuilderOfTheDayList) {
  const faulty = new Set(errors.map(({ itemId }) => itemId));
  const onOffer = items
    .filter((item) => item.status === betSlipStatuses.OPEN && !faulty.has(item.itemId))
    .sort((one, other) => one.orderNumber - other.orderNumber);
  useBetBuilderOfTheDayStore.getState().setItems(onOffer);
  useBetBuilderOfTheDayErrorsStore.setState({ errors });
}
