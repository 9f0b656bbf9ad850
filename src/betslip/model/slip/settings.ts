/*
 * Reads and changes the standing settings of the slip, the accepted odds and the wallet, without
 * touching the rest of the state.
 */
import { BETSLIP_ACCEPT_ODDS_CHANGES } from '@/vocabulary';
import type { BetSlipSettings, BetSlipState } from './state';

export const betSlipAcceptedOddsSelector = (state: BetSlipState) =>
  state.betSlipSettings.betSlipAcceptedOdds;

export const betSlipIsAllOddsAcceptedSelector = (state: BetSlipState) =>
  betSlipAcceptedOddsSelector(state) === BETSLIP_ACCEPT_ODDS_CHANGES.ALL;

export function changeSettings<Key extends keyof BetSlipSettings>(
  state: BetSlipState,
  key: Key,
  value: BetSlipSettings[Key],
): BetSlipState {
  // An unchanged value hands back the same object, so comparing by identity shows no change.
  if (state.betSlipSettings[key] === value) return state;
  return { ...state, betSlipSettings: { ...state.betSlipSettings, [key]: value } };
}
