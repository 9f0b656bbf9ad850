import { z } from 'zod';

export const BetSlipAvailableMarket = z.object({
  /** A market type. */
  id: z.number(),
  /** The ids of the market's selections that may become legs. */
  outcomes: z.array(z.string()),
  /** The market's line, such as "total=2.5"; several pieces are joined by "|" or "#". */
  specifiers: z.string().nullable(),
});
export type BetSlipAvailableMarket = z.infer<typeof BetSlipAvailableMarket>;

export const BetSlipAvailableSelection = z.object({
  eventId: z.string(),
  markets: z.array(BetSlipAvailableMarket),
});
export type BetSlipAvailableSelection = z.infer<typeof BetSlipAvailableSelection>;

export const BetSlipAvailableSelections = z.union([
  z.array(BetSlipAvailableSelection),
  BetSlipAvailableSelection.transform((only) => [only]),
]);
