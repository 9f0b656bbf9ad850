import { shallowEqual } from 'fast-equals';
import { createStore, createWithEqFunction } from '@/kit/state';
import { initialState, type OfferAction, type OfferState } from './state';

/** The live offer. In memory only: every launch starts empty. */
export const store = createStore(() => initialState);

/** Applies the actions in order and tells the readers once. */
export function dispatch(...actions: OfferAction[]) {
  store.setState(
    actions.reduce((state, action) => action(state), store.getState()),
    true,
  );
}

const useStoreWithEq = createWithEqFunction(store);

/**
 * Renders the caller again when the selected value changes. A list with the same members counts as
 * unchanged.
 */
export function useAppSelector<T>(
  selector: (state: OfferState) => T,
  isEqual: (a: T, b: T) => boolean = shallowEqual,
): T {
  return useStoreWithEq(selector, isEqual);
}
