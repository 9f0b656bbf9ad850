import { z } from 'zod';
import { listOf } from '@/kit/data';
import { LooseFixture, LooseMatchInfo } from '@/offer/records';
import { AnyBetType } from '@/vocabulary';
import { BetStatus } from './vocabulary';

// A customer must see a bet also when a corner of it is odd: only its id is required, and a member
// that does not fit counts as missing.
const maybe = <S extends z.ZodType>(schema: S) => schema.nullish().catch(undefined);
const record = <S extends z.ZodRawShape>(shape: S) => maybe(z.object(shape));
const list = <S extends z.ZodType>(element: S) => z.array(element).catch([]);
/** The records that belong to the legs, found by the legs' ids. An odd one is left out alone. */
const records = <S extends z.ZodRawShape>(shape: S) => listOf(z.object(shape)).catch([]);

const text = maybe(z.string());
const flag = maybe(z.boolean());
const status = maybe(z.enum(BetStatus));
/** Money, odds and counts come as text or as a number. Read them with `parseFigure`. */
const figure = maybe(z.union([z.string(), z.number()]));
const Id = z.union([z.string(), z.number().transform(String)]);
const id = Id.catch('');
const labels = maybe(z.record(z.string(), text));
const cashoutAmount = record({ returnAmountAfterTax: figure });

const InnerLeg = z.object({
  refid: id,
  eventId: id,
  marketId: id,
  selectionId: id,
  sportId: maybe(Id),
  price: figure,
  banker: flag,
  marginZero: flag,
  marginZeroMarketId: text,
});
export type InnerLeg = z.infer<typeof InnerLeg>;

/** A builder inside an accumulator is one leg with `selections` of its own; other legs have none. */
const Leg = InnerLeg.extend({ selections: list(InnerLeg) });
export type Leg = z.infer<typeof Leg>;

export const CashoutOffer = z.object({
  cashoutStatus: text,
  offer: record({ cashoutAmount, cashoutStake: figure, remainingStake: figure }),
});
export type CashoutOffer = z.infer<typeof CashoutOffer>;

const Bet = z.object({
  id: figure,
  betType: maybe(AnyBetType),
  betStatus: status,
  combinationTypes: list(
    z.object({ type: text, typeInfo: record({ combinations: figure, folds: figure }) }),
  ),
  maxCombinationPrice: figure,
  total: record({
    totalStake: figure,
    maxPotentialReturnAfterTax: figure,
    minPotentialReturnAfterTax: figure,
    /** A multiplier: 1.10 is a bonus of 10 %. */
    bonusPercentage: figure,
    maxPotentialBonusAfterTax: figure,
  }),
  settlement: record({
    selectionState: records({ refId: id, status }),
    statistics: record({ betLegs: record({ openCount: figure }) }),
  }),
  state: record({ betLegs: records({ betLegId: id, status }) }),
  cashoutOffer: maybe(CashoutOffer),
  cashout: record({ cashout: record({ cashoutAmount }) }),
  autoCashoutConfigured: record({
    autoCashoutConfigStatus: text,
    config: record({ targetAmount: figure }),
  }),
});

export const MyBetSlip = z.object({
  entityId: Id,
  placeTime: text,
  validationNumber: maybe(Id),
  walletType: text,
  currency: text,
  settlement: record({ status }),
  manualSettlement: record({ status, settlementAmount: figure }),
  bonusDetails: record({ activeBoosterType: list(z.string()) }),
  selections: list(Leg),
  localizedLabels: records({
    refId: id,
    eventLabels: labels,
    marketLabels: labels,
    selectionLabels: labels,
  }),
  events: records({
    eventId: id,
    startTime: text,
    fantasy: flag,
    fixture: maybe(LooseFixture),
    matchInfo: maybe(LooseMatchInfo),
  }),
  bet: Bet.catch(() => Bet.parse({})),
});
export type MyBetSlip = z.infer<typeof MyBetSlip>;

/** By event id. Unlike a bet's own `events`, these follow the match. */
export type MyBetEvents = Readonly<
  Record<string, Pick<MyBetSlip['events'][number], 'fixture' | 'matchInfo'>>
>;
