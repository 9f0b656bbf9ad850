import { z } from 'zod';
import { CURRENCY } from '@/app/format';
import { listOf, optionalFields, recordOf } from '@/kit/data';
import { Numeric } from '../totals/numeric';

/** By bet type. */
const Bonuses = recordOf(
  z
    .object({
      /** The lowest odds of a selection that counts for the bonus. */
      priceThreshold: z.string(),
    })
    .nullable(),
);

/** The part of the operator's settings that the slip reads. */
export const BetSlipConfig = z
  .object(
    optionalFields({
      builder: z.looseObject({}),
      betBuilderSportIds: listOf(z.string()),
      predefinedStakes: listOf(Numeric.transform((id) => ({ id, title: `${id} ${CURRENCY.PLN}` }))),
      /** By channel. */
      bonuses: recordOf(
        z.object(optionalFields({ bonuses: Bonuses, taxFreeBonuses: Bonuses })).nullable(),
      ),
    }),
  )
  .transform(({ builder, betBuilderSportIds = [], predefinedStakes = [], bonuses }) => ({
    isBuilderConfigured: builder !== undefined,
    betBuilderSportIds,
    predefinedStakes,
    bonuses,
  }));

export const initialBetSlipConfig = BetSlipConfig.parse({});
