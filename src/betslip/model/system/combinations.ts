/*
 * Rebuilds the table of system bets after the events, the bankers or the choice change. Dropping a
 * system and flipping a banker each prepare their own change first, then pass through the same
 * recount, which keeps the stored choice a subset of the stored combinations.
 */
import { deepEqual } from 'fast-equals';
import { betSlipCounterSelector, betSlipSelectionSelector, slotsOf } from '../selections/selectors';
import { omit, withSlots } from '../selections/slots';
import type { BetSlipState } from '../slip/state';
import { calculateCombinations } from './calculateCombinations';
import { betSlipBankersCountSelector } from './selectors';

/** Counts the systems anew. A choice lives on by its size: 2/3 becomes 2/4 with a fourth event. */
export function betSlipUpdateCombinations(
  state: BetSlipState,
  chosen = state.betSlipSystem.selectedCombinations,
): BetSlipState {
  const combinations = calculateCombinations(
    betSlipCounterSelector(state),
    betSlipBankersCountSelector(state),
  );
  // The counts held in the choice are not read, only the part of each key before the slash.
  const sizes = Object.keys(chosen).map(sizeOf);
  const selectedCombinations = Object.fromEntries(
    Object.entries(combinations).filter(([key]) => sizes.includes(sizeOf(key))),
  );
  const betSlipSystem = { combinations, selectedCombinations };
  // An equal result hands back the same state object, so a comparison by reference sees no change.
  return deepEqual(betSlipSystem, state.betSlipSystem) ? state : { ...state, betSlipSystem };
}

export function removeSelectedCombination(state: BetSlipState, key: string) {
  const chosen = omit(state.betSlipSystem.selectedCombinations, key);
  return betSlipUpdateCombinations(state, chosen);
}

export function toggleSelectionBanker(state: BetSlipState, refId: string) {
  const selection = betSlipSelectionSelector(refId)(state);
  if (!selection) return betSlipUpdateCombinations(state);
  const { eventId, banker } = selection;
  const slots = { ...slotsOf(state, eventId), [refId]: { ...selection, banker: !banker } };
  // The recount reads bankers from the state, so the slots must go in first.
  return betSlipUpdateCombinations(withSlots(state, eventId, slots));
}

const sizeOf = (key: string) => key.split('/')[0];
