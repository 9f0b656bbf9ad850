/*
 * Derives from the slip's state which bonuses apply, which are granted and which get a row. A
 * reply comes in two shapes, a pair of bonuses or the details of a single one, and the pair goes
 * first when both are there. The row selector builds on the others: it starts from the bonuses
 * that apply and takes away those that tax free makes redundant or that have nothing to show.
 */
import type { BetSlipState } from '../slip/state';
import { hasUsableTotals } from '../totals/selectors';
import { BetSlipBonusType } from '../vocabulary';
import { type BetSlipBooster, NO_BOOSTER } from './schemas';

/**
 * The lists of keys are filtered from this one, so its order is also the order of the rows.
 */
const DISPLAY_ORDER = [BetSlipBonusType.TAX_FREE, BetSlipBonusType.BOOSTER];

/** A reply without `bonuses` describes one bonus only, which then answers for either key. */
export const betSlipBonusForTypeSelector =
  (type: BetSlipBonusType) =>
  ({ betSlipBonuses, betSlipBonusDetails }: BetSlipState): BetSlipBooster =>
    betSlipBonuses ? (betSlipBonuses[type] ?? NO_BOOSTER) : betSlipBonusDetails;

const betSlipBonusGrantedForTypeSelector = (type: BetSlipBonusType) => (state: BetSlipState) =>
  betSlipBonusForTypeSelector(type)(state).bonusGranted;

export function betSlipActiveBonusKeysSelector(state: BetSlipState): BetSlipBonusType[] {
  const { betSlipBonuses: bonuses, betSlipBonusDetails: booster } = state;
  if (bonuses) return DISPLAY_ORDER.filter((type) => bonuses[type] !== null);
  // A single bonus with a threshold of 0 that is not granted means there is no bonus at all.
  const applies = booster.bonusGranted || booster.bonusSelectionsThreshold !== 0;
  return applies ? [BetSlipBonusType.BOOSTER] : [];
}

export const betSlipGrantedBonusKeysSelector = (state: BetSlipState) =>
  betSlipActiveBonusKeysSelector(state).filter((type) =>
    betSlipBonusGrantedForTypeSelector(type)(state),
  );

/**
 * Reads the pair only: a reply with a single bonus cannot grant tax free, even if that bonus is
 * granted.
 */
const betSlipTaxFreeGrantedSelector = (state: BetSlipState) =>
  state.betSlipBonuses?.taxFree?.bonusGranted ?? false;

export const betSlipTaxFreeGrantedMaxSelector = (state: BetSlipState) =>
  state.betSlipBonuses?.taxFree?.bonusGrantedMax ?? false;

/** The booster's progress would only repeat that of tax free. */
export function betSlipBoosterHiddenByTaxFreeSelector({ betSlipBonuses }: BetSlipState) {
  const { booster, taxFree } = betSlipBonuses ?? {};
  // Once either bonus is granted they no longer tell the same story, so the booster is not hidden
  // here.
  if (!booster || !taxFree || booster.bonusGranted || taxFree.bonusGranted) return false;
  // Equal progress hides the booster only when it has begun: 2 and 2 do, 0 and 0 do not.
  return (
    booster.bonusQualifiedSelections !== 0 &&
    booster.bonusQualifiedSelections === taxFree.bonusQualifiedSelections
  );
}

/** The bonuses that have a row under the selections. Granted tax free tells of the booster too. */
export function betSlipBonusRowsSelector(state: BetSlipState): BetSlipBonusType[] {
  if (!hasUsableTotals(state)) return [];
  const isTaxFreeAlone =
    betSlipTaxFreeGrantedSelector(state) || betSlipBoosterHiddenByTaxFreeSelector(state);
  return betSlipActiveBonusKeysSelector(state).filter((type) => {
    const { bonusGranted, bonusSelectionsThreshold } = betSlipBonusForTypeSelector(type)(state);
    if (isTaxFreeAlone && type !== BetSlipBonusType.TAX_FREE) return false;
    // A bonus that was left out of the pair counts as active but has a threshold of 0, so it gets
    // no row.
    return bonusGranted || bonusSelectionsThreshold !== 0;
  });
}
