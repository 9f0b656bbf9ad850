import { formatStakeNumber } from '@/vocabulary';
import { betSlipCounterSelector, betSlipSelectionsSelector } from '../selections/selectors';
import type { BetSlipState, Combinations } from '../slip/state';
import { betSlipIsSystemSelector } from '../slip/tabs';

export const betSlipBankersCountSelector = (state: BetSlipState) =>
  betSlipSelectionsSelector(state).filter(({ banker }) => banker).length;

export const betSlipIsSystemActiveSelector = (state: BetSlipState) =>
  betSlipIsSystemSelector(state) && Object.keys(state.betSlipSystem.combinations).length > 0;

export const betSlipSelectedCombinationsSelector = (state: BetSlipState) =>
  state.betSlipSystem.selectedCombinations;

export const betSlipCombinationsListSelector = (state: BetSlipState) =>
  toList(state.betSlipSystem.combinations);

/** Of the slip's choice, or of one that is still being made. */
export const betSlipSelectedCombinationsListSelector = (
  state: BetSlipState,
  chosen = betSlipSelectedCombinationsSelector(state),
) => toList(chosen);

/** How many bets the systems make together. */
export const betSlipSelectedCombinationsCountSelector = (
  state: BetSlipState,
  chosen = betSlipSelectedCombinationsSelector(state),
) => Object.values(chosen).reduce((sum, bets) => sum + bets, 0);

/** What the line "3 + 1 banker" shows; false hides that part. */
export const betSlipTotalCombinationsSelector =
  (chosen?: Combinations) => (state: BetSlipState) => {
    const bets = betSlipSelectedCombinationsCountSelector(state, chosen);
    const bankers = betSlipBankersCountSelector(state);
    return {
      combinationsCount: bets || (bankers === 0 && ('-' as const)),
      bankersCount: bankers > 0 && bankers,
    };
  };

/** The chosen systems as the server knows them, each with what it costs. */
export function betSlipCalculateCombinationTypesSelector(state: BetSlipState) {
  const unitStake = formatStakeNumber(state.betSlipStake);
  return Object.entries(state.betSlipSystem.selectedCombinations).map(([key, combinations]) => ({
    type: betSlipGetCorrectCombinationType(state, key),
    unitStake,
    totalStake: formatStakeNumber(Number(unitStake) * combinations),
    combinations,
  }));
}

/** The server counts the bankers in: our 2/3 with one banker is its 3/4. */
function betSlipGetCorrectCombinationType(state: BetSlipState, key: string) {
  const bankers = betSlipBankersCountSelector(state);
  if (bankers === betSlipCounterSelector(state)) return key;
  return key.replace(/\d+/g, (count) => String(Number(count) + bankers));
}

const toList = (combinations: Combinations) =>
  Object.entries(combinations).map(([type, combinationNumber]) => ({ type, combinationNumber }));
