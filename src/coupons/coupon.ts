import { z } from 'zod';

export const CHAT_MAIN_CHANNEL = 'general';
export const CHAT_COUPONS_CHANNEL = 'coupons';

export const CHAT_BET_TYPE = {
  SINGLE: 'SINGLE',
  ACCUMULATOR: 'ACCUMULATOR',
  SYSTEM: 'SYSTEM',
  BET_BUILDER: 'BETBUILDER',
  ACCBETBUILDER: 'AKO BUILDER',
  MULTIWIN: 'MULTIWIN',
} as const;

export const CHAT_BET_STATUS = {
  OPEN: 4,
  WIN: 1,
  LOSE: 2,
  TOTALLY_CASHED_OUT: 5,
  VOID: 25,
  CANCEL: 24,
} as const;

/** The chat shows a cashed-out position as won, and a cancelled one as void. */
export const CHAT_POSITION_STATUS = {
  OPEN: 1,
  WIN: 2,
  LOSE: 3,
  VOID: 7,
  TOTALLY_CASHED_OUT: 2,
  CANCEL: 7,
} as const;

/** A bet that is shared from My bets numbers its void, cancelled and cashed-out legs differently. */
export const MY_BET_SELECTION_TO_CHAT_POSITION_STATUS_MAP = {
  ...CHAT_POSITION_STATUS,
  VOID: 5,
  CANCEL: 6,
  TOTALLY_CASHED_OUT: 7,
} as const;

const BetBuilderLeg = z.object({
  /** The market's name. */
  periodName: z.string(),
  outcomeGroupTitle: z.string(),
  outcomeTitle: z.string(),
  argument: z.string(),
  status: z.number(),
  stakeId: z.string(),
});

const Position = z.object({
  positionId: z.number().positive(),
  status: z.number(),
  /** The odds. */
  factorValue: z.string(),
  eventId: z.string().min(1),
  eventDate: z.string(),
  eventTitle: z.string().min(1),
  outcomeId: z.string(),
  /** The market's name. */
  outcomeGroupTitle: z.string(),
  /** The selection's name. */
  outcomeTitle: z.string(),
  blockTitle: z.string().min(1),
  additionalValue: z.string(),
  sportTypeTitle: z.string(),
  sportTypeId: z.string(),
  iconUrl: z.string(),
  betBuilderStakes: z.array(BetBuilderLeg).min(1).optional(),
});

/** A bet as the chat shows it. Other customers send its `barcode` back to copy it. */
export const SharedBetDataSchema = z.object({
  fantasy: z.boolean().default(false),
  status: z.enum(CHAT_BET_STATUS),
  totalFactor: z.string(),
  orderDate: z.string(),
  barcode: z.string(),
  potentialWin: z.string().nullable(),
  currency: z.string(),
  betType: z.enum(CHAT_BET_TYPE),
  positions: z.array(Position).min(1),
});
export type SharedBetData = z.infer<typeof SharedBetDataSchema>;

type Unchecked<T> = { [Member in keyof T]?: T[Member] | null };
export type PositionDraft = Unchecked<z.infer<typeof Position>>;

/** A coupon before its check: any member may be missing. */
export type CouponDraft = Unchecked<Omit<SharedBetData, 'positions'>> & {
  positions: PositionDraft[];
};
