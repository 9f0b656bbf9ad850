import { z } from 'zod';
import { BetSlipErrors } from '../messages/schemas';
import { NumericOrZero, orEmpty } from '../totals/numeric';
import { describeWinTax } from '../totals/winTax';
import { ACTIVE_BOOSTER_TYPE } from '../vocabulary';

const BetSlipTotal = orEmpty(
  z.object({
    totalStake: NumericOrZero,
    totalAmountWithoutBonus: NumericOrZero,
    totalAmountWithoutBonusAndMultiwin: NumericOrZero,
    minPotentialReturnAfterTax: NumericOrZero,
    maxTotalPrice: NumericOrZero,
    maxPotentialReturn: NumericOrZero,
    maxPotentialReturnTax: NumericOrZero,
    maxPotentialReturnAfterTax: NumericOrZero,
    maxPotentialBonusAfterTax: NumericOrZero,
    hasBonus: z.boolean().default(false),
  }),
).transform((total) => ({
  ...total,
  ...describeWinTax(total.maxPotentialReturn, total.maxPotentialReturnTax),
  maxPotentialReturnValue: total.maxPotentialReturn,
}));

/** The answer to a bet, placed or refused, with its totals lifted to the top. */
export const BetSlipPlaceResponse = z
  .object({
    entityId: z.string().optional(),
    /** One for each ticket of a multiwin bet. */
    entityIds: z.array(z.string()).optional(),
    errors: BetSlipErrors,
    total: BetSlipTotal,
    bonusDetails: z
      .object({ activeBoosterType: z.array(z.enum(ACTIVE_BOOSTER_TYPE)).optional() })
      .default({}),
    multiwin: z.boolean().default(false),
    ticketCount: NumericOrZero,
  })
  .transform(({ total, ...reply }) => ({
    ...reply,
    ...total,
    entityId: reply.entityId || reply.entityIds?.[0],
  }));
export type BetSlipPlaceResponse = z.infer<typeof BetSlipPlaceResponse>;
