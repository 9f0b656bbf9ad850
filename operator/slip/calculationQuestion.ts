/*
 * Describes the form of a calculation question in two stages. The schema members check each value
 * by itself, and `checkQuestion` then checks what depends on several members at once, so it needs
 * a question that has already been parsed.
 */
import { z } from 'zod';
import { demand } from '../frame/exactForm';
import { subscriptionId } from '../frame/sockets/socket';
import { amountText, combinationType, currency, walletType } from './forms';
import { BET_TYPES } from './limits';

export type CalculationQuestion = z.output<z.ZodObject<typeof CALCULATION_QUESTION>>;

const pickIds = z.strictObject({
  eventId: z.string(),
  marketId: z.string(),
  selectionId: z.string(),
});
const flag = z.boolean().optional();

export const CALCULATION_QUESTION = {
  subscriptionId,
  type: z.string(),
  bet: z.strictObject({
    type: z.enum(BET_TYPES),
    combinationTypes: z.array(combinationType).optional(),
    availableSelectionsEventId: z.string().optional(),
    selections: z.array(pickIds.extend({ banker: flag, betbuilder: flag })).min(1),
  }),
  isMultiwin: z.literal(true).optional(),
  /** As the customer typed it, so perhaps no count at all. */
  ticketCount: z.number().nullable().optional(),
  additionalMarginSelections: z.array(pickIds).min(1).optional(),
  walletType,
  currency,
  stake: amountText,
};

/** The members that are only there when their case applies. */
export function checkQuestion({
  bet,
  isMultiwin,
  ticketCount,
  walletType: wallet,
}: CalculationQuestion) {
  const isSystem = bet.type === 'system';
  const builders = bet.selections
    .filter(({ betbuilder }) => betbuilder)
    .map(({ eventId }) => eventId);
  // `in` asks whether the member is there, whatever its value. An empty list therefore passes
  // here.
  demand(
    isSystem === 'combinationTypes' in bet,
    'combinationTypes goes with a system, and only there',
  );
  demand(
    bet.selections.every((selection) => isSystem === 'banker' in selection),
    'banker goes with every selection of a system, and only there',
  );
  // `>` and `in` bind tighter than `===`, so this compares two booleans: whether the slip has a
  // builder, and whether this selection carries the flag.
  demand(
    bet.selections.every((selection) => builders.length > 0 === 'betbuilder' in selection),
    'betbuilder goes with every selection of a slip with a builder, and only there',
  );
  // An event counts only if one of its selections has `betbuilder` set to true.
  demand(
    !bet.availableSelectionsEventId || builders.includes(bet.availableSelectionsEventId),
    'availableSelectionsEventId names an event with a builder',
  );
  // A `ticketCount` of null counts as given, so a ticket question with an unusable count still
  // passes.
  demand(!isMultiwin === (ticketCount === undefined), 'isMultiwin and ticketCount go together');
  // Rules out systems, so the code for tickets can treat the slip as one bet.
  demand(
    !isMultiwin || (wallet === 'REAL_MONEY' && !isSystem),
    'tickets are real money and no system',
  );
}
