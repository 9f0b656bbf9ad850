import { z } from 'zod';
import { listOf, optionalFields } from '@/kit/data';
import { BetSlipErrors } from '../messages/schemas';
import { NumericOrZero, orEmpty } from '../totals/numeric';
import { ACTIVE_BOOSTER_TYPE } from '../vocabulary';

/** Only shown, so an odd one must not make a placed bet look like a lost one. */
const BetSlipTotal = orEmpty(
  z.object(
    optionalFields({
      totalStake: NumericOrZero,
      totalAmountWithoutBonus: NumericOrZero,
      totalAmountWithoutBonusAndMultiwin: NumericOrZero,
      maxTotalPrice: NumericOrZero,
      maxPotentialReturn: NumericOrZero,
      maxPotentialReturnAfterTax: NumericOrZero,
      hasBonus: z.boolean(),
    }),
  ),
).transform(({ maxPotentialReturn, ...total }) => ({
  ...total,
  maxPotentialReturnValue: maxPotentialReturn,
}));

/** The answer to a bet, placed or refused, with its totals lifted to the top. */
export const BetSlipPlaceResponse = z
  .object({
    errors: BetSlipErrors,
    ...optionalFields({
      entityId: z.string(),
      /** One for each ticket of a multiwin bet. */
      entityIds: z.array(z.string()),
      total: BetSlipTotal,
      bonusDetails: z.object(
        optionalFields({ activeBoosterType: listOf(z.enum(ACTIVE_BOOSTER_TYPE)) }),
      ),
      multiwin: z.boolean(),
      ticketCount: NumericOrZero,
    }),
  })
  .transform(({ total, ...reply }) => ({
    ...reply,
    ...total,
    entityId: reply.entityId || reply.entityIds?.[0],
  }));
export type BetSlipPlaceResponse = z.infer<typeof BetSlipPlaceResponse>;
