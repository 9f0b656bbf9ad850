/*
 * Turns a bet request and the answer to it into the flat parameters of a tracking event. Amounts
 * of the answer come before those of the request.
 */
import { ownValue } from '@/kit/data';
import type { BetType } from '@/vocabulary';

type Amount = number | string | null;

export interface TrackedBetRequest {
  walletType?: string | null;
  bet: { type?: string; unitStake?: Amount; totalPrice?: Amount };
  selections: readonly unknown[];
}

export interface TrackedBetAnswer {
  entityId?: string | number | null;
  totalStake?: Amount;
  maxTotalPrice?: Amount;
  maxPotentialReturnValue?: Amount;
  hasBonus?: boolean | null;
  errors?: readonly { errorCode?: string | number | null }[] | null;
}

const BET_TYPE_NAMES: Record<BetType, string> = {
  single: 'solo',
  accumulator: 'ako',
  system: 'system',
  builder: 'builder',
  'accumulator-builder': 'accumulator-builder',
  multiwin: 'multiwin',
};

/**
 * The codes are texts, and a number would lose the zeros of "00000000". An errorCode may be a
 * number, so it must become a text before it is looked up.
 */
export const TRACKED_PLACE_ERRORS: ReadonlySet<string> = new Set(
  `00000000 60010000 60010001 60020000 60020001 60030000 60040000 60040001 60050000 60060000
   70030051 70030052 70030053 70030054 70030055 70030057 70030058 70030079 70060000 70060001
   70060002 70040013 800010046 800010001`.split(/\s+/),
);

export function betParams(
  { bet, selections, walletType }: TrackedBetRequest,
  answer: TrackedBetAnswer,
  mainBalance = 0,
) {
  const type = bet.type ?? 'single';
  const stake = ifPositive(answer.totalStake) ?? ifPositive(bet.unitStake);
  // With no totalStake, a unitStake of "10" and a main balance of 5, the stake is 10 and the funds
  // are BONUS. An unknown stake counts as 0 here, and a FREE_BET wallet overrides either result.
  const ownFunds = (stake ?? 0) > mainBalance ? 'BONUS' : 'REAL_MONEY';
  const funds = walletType === 'FREE_BET' ? 'FREE_BET' : ownFunds;
  return {
    bet_type: ownValue(BET_TYPE_NAMES, type),
    bet_stake: stake,
    bet_odds: ifPositive(answer.maxTotalPrice) ?? ifPositive(bet.totalPrice),
    bet_id: answer.entityId || undefined,
    bet_possible_win: ifPositive(answer.maxPotentialReturnValue),
    bet_promotion: funds,
    funds_source: funds,
    selections: type === 'single' ? '1' : String(selections.length),
    bonus: answer.hasBonus ? 'yes' : 'no',
  };
}

function ifPositive(amount: Amount | undefined): number | undefined {
  // Null becomes 0 and an unreadable text NaN; neither is above 0, so both are left out like a
  // zero or negative amount.
  return Number(amount) > 0 ? Number(amount) : undefined;
}
