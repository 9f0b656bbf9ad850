import { z } from 'zod';
import { CURRENCY } from '@/app/format';
import { Numeric } from '../totals/numeric';

const BetSlipConfigCurrency = z.object({
  currency: z.string(),
  minimumUnitStake: z.string().nullish(),
  maximumUnitStake: z.string().nullish(),
  minimumTotalStake: z.string().nullish(),
  maximumTotalStake: z.string().nullish(),
  maximumPotentialReturn: z.string(),
  maximumPotentialReturnAfterTax: z.string(),
  stakeRounding: z.string(),
});

const Limits = z
  .object({
    minSelections: z.number(),
    maxSelections: z.number(),
    currencyConfig: z.record(z.string(), BetSlipConfigCurrency),
  })
  .nullable()
  .default(null);

const Bonus = z.object({
  type: z.string(),
  /** The lowest odds of a selection that counts for the bonus. */
  priceThreshold: z.string(),
  isEligibleForTaxFree: z.boolean(),
});

const BetSlipConfigBonusRange = Bonus.extend({
  ranges: z.array(z.unknown()),
  requireAllQualifiedSelection: z.boolean(),
});

const BetSlipConfigTaxFreeBonus = Bonus.extend({
  taxRate: z.string(),
  betTypes: z.array(z.string()),
  minimumQualifiedSelections: z.number(),
});

/** Both by bet type. */
const BetSlipConfigChannelBonuses = z.object({
  bonuses: z.record(z.string(), BetSlipConfigBonusRange.nullable()).nullish(),
  taxFreeBonuses: z.record(z.string(), BetSlipConfigTaxFreeBonus.nullable()).nullish(),
});

export const BetSlipConfig = z
  .object({
    accumulator: Limits,
    single: Limits,
    system: Limits,
    builder: Limits,
    acceptedBetTypes: z.array(z.string()),
    betBuilderSportIds: z.array(z.string()),
    predefinedStakes: z.array(Numeric.transform((id) => ({ id, title: `${id} ${CURRENCY.PLN}` }))),
    bonuses: z.record(z.string(), BetSlipConfigChannelBonuses.nullable()).nullable().default(null),
  })
  .transform((config) => ({ ...config, isBuilderConfigured: config.builder !== null }));
export type BetSlipConfig = z.infer<typeof BetSlipConfig>;

export const initialBetSlipConfig = BetSlipConfig.parse({
  acceptedBetTypes: ['single', 'accumulator', 'system'],
  betBuilderSportIds: [],
  predefinedStakes: [],
});
