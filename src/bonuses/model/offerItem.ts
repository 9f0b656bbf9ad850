import type { OfferItemBase } from '@/session/balance';
import { EVENT_TYPES, OfferType, SLIP_BET_TYPES } from './vocabulary';

/** An offer as the app lists it. */
export interface OfferItem extends OfferItemBase {
  isBonus: boolean;
  /** In PLN. */
  offerValue: number;
  /** Which bets count, by name: "Single, System". */
  betSlipEventTypes?: string;
  /** Which events count, by name: "Prematch, Live". */
  betSlipTypes?: string;
  /** The ids of the sports that count: "1, 5". */
  betSlipEventSports?: string;
}

const BET_BUILDER = 4;

export function transformOfferItem(record: OfferItemBase, isBonus: boolean): OfferItem {
  const { offerValue, bonusValue } = record;
  const conditions = record.betSlipConditions ?? undefined;
  return {
    ...record,
    isBonus,
    offerValue: offerValue ?? bonusValue ?? 0,
    betSlipEventTypes: conditions?.slipBetTypes?.map(nameIn(SLIP_BET_TYPES)).join(', '),
    betSlipTypes:
      conditions &&
      joinOnce(
        [
          ...(conditions.outcomeOneInEventTypes ?? []),
          ...(conditions.outcomeAllInEventTypes ?? []),
          ...(conditions.betBuilderRequired ? [BET_BUILDER] : []),
        ].map(nameIn(EVENT_TYPES)),
      ),
    betSlipEventSports:
      conditions &&
      joinOnce(
        [
          ...(conditions.remoteOutcomeAllInCategoryIds ?? []),
          ...(conditions.remoteOutcomeOneInCategoryIds ?? []),
        ].flatMap(({ categoryLvl1 }) => categoryLvl1 || []),
      ),
  };
}

/** A pushed offer comes from no list that would tell its kind. */
export const transformPushedOffer = (record: OfferItemBase) =>
  transformOfferItem(record, record.offerType !== OfferType.FREE_BET);

const nameIn = (names: Record<number, string>) => (code: number) => names[code] ?? String(code);

const joinOnce = (words: string[]) => [...new Set(words)].join(', ');
