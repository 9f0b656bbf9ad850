/*
 * Describes the server's replies about the price of a slip, as zod schemas with the types inferred
 * from them. Figures holds what a full reply and an update share; each adds its own type literal
 * and list of selections. The subscriptionId in them is what applyReply compares with the slip
 * before changing anything.
 */
import { z } from 'zod';
import { optionalFields, recordByRecord } from '@/kit/data';
import { BetSlipAvailableSelections } from '../bet-builder/schemas';
import { BetSlipBonuses, BetSlipBooster } from '../bonuses/schemas';
import { BetSlipErrors } from '../messages/schemas';
import {
  BetSlipAdditionalMarginSelections,
  BetSlipSelections,
  BetSlipSelectionUpdate,
} from '../selections/schemas';
import { BetSlipMultiwin, BetSlipMultiwinTotal, BetSlipTotalWS } from '../totals/schemas';

/**
 * Serves both as the type inside the question and as the key under which useCalculation sends and
 * withdraws it.
 */
export const betSlipCalculateQuestion = 'Q_CALCULATE';

export const calculationResponses = {
  CALCULATE: 'R_CALCULATE',
  CALCULATE_UPDATE: 'R_CALCULATE_UPDATE',
  MARGIN_SELECTIONS_UPDATE: 'R_MARGIN_SELECTIONS_UPDATE',
} as const;

/**
 * For multiwinTotal, nullish keeps missing and null apart, since withFigures keeps the stored
 * totals for the first and clears them for the second.
 */
const Figures = z.object({
  subscriptionId: z.string(),
  errors: BetSlipErrors,
  total: BetSlipTotalWS,
  multiwinTotal: BetSlipMultiwinTotal.nullish(),
  additionalMarginSelections: BetSlipAdditionalMarginSelections,
  ...optionalFields({
    bonusDetails: BetSlipBooster,
    bonuses: BetSlipBonuses,
    multiwin: BetSlipMultiwin,
  }),
});
export type Figures = z.infer<typeof Figures>;

/** The answer to a question: the whole slip, priced. */
export const Calculation = Figures.extend({
  type: z.literal(calculationResponses.CALCULATE),
  selections: BetSlipSelections,
  ...optionalFields({ availableSelections: recordByRecord(BetSlipAvailableSelections) }),
});
export type Calculation = z.infer<typeof Calculation>;

/** Sent unasked whenever a price or a status moves. */
export const CalculationUpdate = Figures.extend({
  type: z.literal(calculationResponses.CALCULATE_UPDATE),
  selections: z.array(BetSlipSelectionUpdate),
});
export type CalculationUpdate = z.infer<typeof CalculationUpdate>;

/**
 * Carries no totals or errors, so it does not extend Figures.
 */
export const MarginSelectionsUpdate = z.object({
  type: z.literal(calculationResponses.MARGIN_SELECTIONS_UPDATE),
  subscriptionId: z.string(),
  selections: BetSlipAdditionalMarginSelections,
});
