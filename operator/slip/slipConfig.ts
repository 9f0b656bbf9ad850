/*
 * Builds the settings of the slip from the limits, so that the app is told the same numbers that
 * the checks use. `CONFIG` is put together once, when the module loads, and `slipConfig` varies
 * its form for each reply.
 */
import type { Forms } from '../frame/forms';
import { SPORTS } from '../offer/catalogue/sports';
import {
  type BetType,
  BOOSTER,
  BUILDER_LEGS,
  LIMITS,
  MAX_RETURN,
  MAX_UNIT_STAKE,
  MIN_TOTAL_STAKE,
  TAX_FREE,
  TAX_RATE,
} from './limits';

/**
 * `limitsOf` can be called here although it stands further down, because function declarations are
 * hoisted. In `builder` the spread of `BUILDER_LEGS` comes last, so its selection limits win over
 * those of the bet type.
 */
const CONFIG = {
  acceptedBetTypes: ['single', 'accumulator', 'system'],
  betBuilderSportIds: [SPORTS.football.id],
  predefinedStakes: [5, 10, 20, 50, 100],
  single: limitsOf('single'),
  accumulator: limitsOf('accumulator'),
  system: limitsOf('system'),
  builder: { ...limitsOf('accumulator-builder'), ...BUILDER_LEGS },
  bonuses: {
    MOBILE: {
      bonuses: {
        ACCUMULATOR: {
          type: 'BOOSTER',
          ranges: [],
          requireAllQualifiedSelection: false,
          priceThreshold: BOOSTER.minPrice.toFixed(2),
          isEligibleForTaxFree: true,
        },
      },
      taxFreeBonuses: {
        ACCUMULATOR: {
          type: 'TAX_FREE',
          taxRate: TAX_RATE.toFixed(2),
          betTypes: ['ACCUMULATOR'],
          minimumQualifiedSelections: TAX_FREE.selections,
          priceThreshold: TAX_FREE.minPrice.toFixed(2),
          isEligibleForTaxFree: true,
        },
      },
    },
  },
};

/** The limits as the app reads them. Without `builder` nobody could build a bet. */
export function slipConfig(forms: Forms) {
  // Each stake is sent either as a number or as text, 5 or "5.00".
  return {
    ...forms.leanOrNull(CONFIG, ['single', 'accumulator', 'system', 'bonuses']),
    predefinedStakes: CONFIG.predefinedStakes.map((stake) =>
      forms.pick<number | string>('stakes', [stake, stake.toFixed(2)]),
    ),
  };
}

function limitsOf(type: BetType) {
  // Takes the minimum stake out, since it belongs under the currency; the selection limits stay at
  // the top level.
  const { minUnitStake, ...selections } = LIMITS[type];
  // Amounts are texts with two decimals. The maximum after tax is the cap less the win tax:
  // 500,000 at 12 percent leaves "440000.00". `minimumTotalStake` is undefined outside a system,
  // and JSON drops such a member.
  const PLN = {
    currency: 'PLN',
    minimumUnitStake: minUnitStake.toFixed(2),
    maximumUnitStake: MAX_UNIT_STAKE.toFixed(2),
    minimumTotalStake: type === 'system' ? MIN_TOTAL_STAKE.toFixed(2) : undefined,
    maximumPotentialReturn: MAX_RETURN.toFixed(2),
    maximumPotentialReturnAfterTax: (MAX_RETURN * (1 - TAX_RATE)).toFixed(2),
    stakeRounding: '0.01',
  };
  return { ...selections, currencyConfig: { PLN } };
}
