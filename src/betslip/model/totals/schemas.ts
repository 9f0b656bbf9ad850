import { z } from 'zod';
import { optionalFields } from '@/kit/data';
import { NumericOrZero, orEmpty } from './numeric';
import { describeWinTax } from './winTax';

export const BetSlipMultiwinTotal = z.object({
  totalStake: NumericOrZero,
  potentialReturnAfterTax: NumericOrZero,
});
export type BetSlipMultiwinTotal = z.infer<typeof BetSlipMultiwinTotal>;

export const BetSlipTotalWSBase = BetSlipMultiwinTotal.extend({
  totalPrice: NumericOrZero,
  potentialReturn: NumericOrZero,
  potentialReturnTax: NumericOrZero,
  potentialBonusAfterTax: NumericOrZero,
  maxTotalPrice: NumericOrZero,
  maxPotentialReturn: NumericOrZero,
  maxPotentialReturnTax: NumericOrZero,
  maxPotentialReturnAfterTax: NumericOrZero,
});

/** The server fills either the plain members or those named "max"; the slip reads the latter. */
export const BetSlipTotalWS = orEmpty(BetSlipTotalWSBase).transform((total) => ({
  ...total,
  ...describeWinTax(
    total.potentialReturn || total.maxPotentialReturn,
    total.potentialReturnTax || total.maxPotentialReturnTax,
  ),
  maxPotentialReturnAfterTax: total.potentialReturnAfterTax || total.maxPotentialReturnAfterTax,
  maxPotentialBonusAfterTax: total.potentialBonusAfterTax,
  maxTotalPrice: total.totalPrice || total.maxTotalPrice,
}));
export type BetSlipTotalWS = z.infer<typeof BetSlipTotalWS>;

/** The server's offer to play the slip as several smaller tickets, which saves win tax. */
export const BetSlipMultiwin = z.object({
  eligibleToReCalculate: z.boolean(),
  ...optionalFields({ stake: z.number(), ticketCount: z.number() }),
});
export type BetSlipMultiwin = z.infer<typeof BetSlipMultiwin>;
