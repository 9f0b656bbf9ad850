/*
 * Validates the server's list of ready-made bet builders. A reply carries the items and, apart
 * from them, the errors, which point back to an item by its itemId. Both reply types share one
 * shape and replace the list as a whole.
 */
import { z } from 'zod';
import { listOf, optionalFields } from '@/kit/data';
import { Numeric } from '../totals/numeric';

export const BetBuilderOfTheDayResponses = {
  SET: 'R_CALCULATION_BUILDER_MINIMAL',
  UPDATE: 'R_CALCULATION_BUILDER_MINIMAL_UPDATE',
} as const;

const BetBuilderOfTheDaySelection = z.object({
  marketId: z.string(),
  marketName: z.string(),
  selectionId: z.string(),
  selectionName: z.string(),
});

export const BetBuilderOfTheDayItem = z
  .object({
    itemId: z.string(),
    eventId: z.string(),
    totalPrice: Numeric,
    status: z.string(),
    orderNumber: z.number(),
    startEventDate: z.string(),
    competitor1: z.string(),
    competitor2: z.string(),
    selections: z.array(BetBuilderOfTheDaySelection),
    sportNodeId: z.string(),
    competitionPath: z.string(),
  })
  .transform((item) => ({ ...item, id: item.itemId }));
/**
 * Inferred after the transform, so it has the id that is copied from itemId.
 */
export type BetBuilderOfTheDayItem = z.infer<typeof BetBuilderOfTheDayItem>;

/**
 * The itemId is required because it ties the error to its item; code and message may be missing.
 */
const BetBuilderOfTheDayError = z.object({
  itemId: z.string(),
  ...optionalFields({ code: Numeric, message: z.string() }),
});
export type BetBuilderOfTheDayError = z.infer<typeof BetBuilderOfTheDayError>;

/** Either reply is the whole list. */
export const BetBuilderOfTheDayList = z.object({
  type: z.enum(BetBuilderOfTheDayResponses),
  items: listOf(BetBuilderOfTheDayItem),
  errors: listOf(BetBuilderOfTheDayError),
});
export type BetBuilderOfTheDayList = z.infer<typeof BetBuilderOfTheDayList>;
