/*
 * Works out from the prices of an accumulator how far it is towards the booster and towards being
 * tax free, and gives both in the same record shape. The two are linked, as a tax-free slip needs
 * more selections for its booster.
 */
import { round2 } from '../frame/numbers';
import { BOOSTER, TAX_FREE } from './limits';

export type Bonuses = ReturnType<typeof bonusesOf>;

/** Where an accumulator of these prices stands with both bonuses. Percentages are multipliers. */
export function bonusesOf(prices: number[]) {
  const countFrom = (minPrice: number) => prices.filter((price) => price >= minPrice).length;
  const isTaxFree = countFrom(TAX_FREE.minPrice) >= TAX_FREE.selections;
  const qualified = countFrom(BOOSTER.minPrice);
  // Five prices of 1.40 are boosted, but five of 1.50 are tax free and so need seven for the
  // booster.
  const needed = isTaxFree ? BOOSTER.withTaxFree : BOOSTER.selections;
  const isBoosted = qualified >= needed;
  const isAtTop = qualified >= BOOSTER.topSelections;
  return {
    booster: {
      bonusGranted: isBoosted,
      bonusGrantedMax: isAtTop,
      bonusSelectionsThreshold: isBoosted ? needed : BOOSTER.selections,
      bonusQualifiedSelections: qualified,
      bonusPercentage: isBoosted ? multiplierFor(qualified) : 0,
      bonusNextPercentage: isAtTop ? 0 : multiplierFor(Math.max(qualified + 1, needed)),
      taxFreeThresholdSelections: BOOSTER.withTaxFree,
    },
    taxFree: {
      bonusGranted: isTaxFree,
      bonusGrantedMax: isTaxFree,
      bonusSelectionsThreshold: TAX_FREE.selections,
      bonusQualifiedSelections: countFrom(TAX_FREE.minPrice),
      bonusPercentage: 0,
      bonusNextPercentage: 0,
      taxFreeThresholdSelections: TAX_FREE.selections,
    },
  };
}

export function activeBoostersOf(bonuses: Bonuses | null) {
  return [
    ...(bonuses?.booster.bonusGranted ? ['BOOSTER'] : []),
    ...(bonuses?.taxFree.bonusGranted ? ['TAX_FREE'] : []),
  ];
}

function multiplierFor(selections: number) {
  // The first step comes with the fifth selection: 5 give 1.05, 12 give 1.4, and more than 12 stay
  // at 1.4.
  const steps = Math.min(selections, BOOSTER.topSelections) - BOOSTER.selections + 1;
  return round2(1 + steps * BOOSTER.step);
}
