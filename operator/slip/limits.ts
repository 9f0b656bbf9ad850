/**
 * Holds the fixed numbers that slips are checked, taxed and rewarded by.
 */
export const BET_TYPES = ['single', 'accumulator', 'system', 'accumulator-builder'] as const;
export type BetType = (typeof BET_TYPES)[number];

type Limits = { minSelections: number; maxSelections: number; minUnitStake: number };

/**
 * The `Record` type makes the compiler ask for an entry here whenever a bet type is added above.
 */
export const LIMITS: Record<BetType, Limits> = {
  single: { minSelections: 1, maxSelections: 1, minUnitStake: 2 },
  accumulator: { minSelections: 2, maxSelections: 30, minUnitStake: 2 },
  system: { minSelections: 3, maxSelections: 12, minUnitStake: 0.1 },
  'accumulator-builder': { minSelections: 1, maxSelections: 30, minUnitStake: 2 },
};

export const BUILDER_LEGS = { minSelections: 2, maxSelections: 12 };
export const MIN_TOTAL_STAKE = 2;
export const MAX_UNIT_STAKE = 5000;
export const MAX_RETURN = 500_000;
export const MAX_TICKETS = 20;
/**
 * A share of the stake: 10.00 bears 1.20.
 */
export const TAX_RATE = 0.12;
export const UNTAXED_RETURN = 2280;
/**
 * Prices equal to `minPrice` qualify, here and for the booster.
 */
export const TAX_FREE = { minPrice: 1.5, selections: 3 };
export const BOOSTER = {
  minPrice: 1.35,
  selections: 5,
  withTaxFree: 7,
  topSelections: 12,
  step: 0.05,
};
