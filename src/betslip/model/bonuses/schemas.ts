import { z } from 'zod';
import { formatBoosterPercentage } from '@/vocabulary';
import { NumericOrZero, orEmpty } from '../totals/numeric';

export const BetSlipBoosterBase = z.object({
  bonusGranted: z.boolean().default(false),
  bonusGrantedMax: z.boolean().default(false),
  bonusSelectionsThreshold: NumericOrZero,
  bonusQualifiedSelections: NumericOrZero,
  bonusPercentage: NumericOrZero,
  bonusNextPercentage: NumericOrZero,
  taxFreeThresholdSelections: NumericOrZero,
});

/** How far the slip is from a bonus. The server's multipliers become percentages: 1.05 is 5. */
export const BetSlipBooster = orEmpty(BetSlipBoosterBase).transform((booster) => {
  const bonusNeeded = booster.bonusSelectionsThreshold - booster.bonusQualifiedSelections;
  return {
    ...booster,
    bonusNeeded,
    bonusNeedOneMore: bonusNeeded <= 1,
    bonusPercentage: formatBoosterPercentage(booster.bonusPercentage),
    bonusNextPercentage: formatBoosterPercentage(booster.bonusNextPercentage),
  };
});
export type BetSlipBooster = z.infer<typeof BetSlipBooster>;

export const NO_BOOSTER = BetSlipBooster.parse({});

/** Null is a bonus that does not apply; one that is left out is shown, with nothing reached. */
const Bonus = BetSlipBooster.nullable().default(NO_BOOSTER);

export const BetSlipBonuses = z.object({ booster: Bonus, taxFree: Bonus });
export type BetSlipBonuses = z.infer<typeof BetSlipBonuses>;
