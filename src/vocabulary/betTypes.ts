import { z } from 'zod';

/** The kinds of bet, which are also the ids of the slip's tabs and in the order of these. */
export const BetType = {
  SINGLE: 'single',
  COMBO: 'accumulator',
  /** The older bet builder. Only placed bets still have it. */
  BUILDER: 'builder',
  ACCUMULATOR_BUILDER: 'accumulator-builder',
  MULTIWIN: 'multiwin',
  SYSTEM: 'system',
} as const;
export type BetType = (typeof BetType)[keyof typeof BetType];

/** Placed bets and coupons spell it "ACCUMULATOR_BUILDER". */
export const AnyBetType = z
  .string()
  .transform((name) => name.toLowerCase().replaceAll('_', '-'))
  .pipe(z.enum(BetType));
