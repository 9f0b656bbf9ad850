import { betSlipSelectionSelector } from '../selections/selectors';
import { removeWithLink } from '../selections/toggle';
import { betSlipClear, finishChange } from './finishChange';
import type { BetSlipState } from './state';

/** Starts the next slip with whatever was picked while the bet was on its way. */
export function clearPlacedBet(state: BetSlipState, placed: readonly string[], subId: string) {
  const { betSlipSelections, betSlipBuilders, betSlipLinkedSelections } = placed
    .filter((refId) => betSlipSelectionSelector(refId)(state) !== undefined)
    .reduce(removeWithLink, state);
  const spared = { betSlipSelections, betSlipBuilders, betSlipLinkedSelections };
  return finishChange({ ...betSlipClear(state), ...spared }, subId);
}
