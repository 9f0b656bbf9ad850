import type { OfferEvent } from '../offer/event';
import type { OfferPick } from '../offer/picks';
import type { BetType } from '../slip/limits';
import type { Sums } from '../slip/sums';

export type LegStatus = 'OPEN' | 'WIN' | 'LOSE' | 'VOID';
export type BetStatus = LegStatus | 'CANCEL' | 'TOTALLY_CASHED_OUT';

/** One selection of a bet. It keeps its pick, so it can still be named when the event has left. */
export type BetPick = OfferPick & { id: string; price: number; status: LegStatus };

/** One factor of the bet's price. A plain leg has one pick, and both have the same id. */
export type Leg = {
  id: string;
  event: OfferEvent;
  price: number;
  isBanker: boolean;
  isBuilder: boolean;
  picks: BetPick[];
};

export type Bet = {
  entityId: string;
  betId: string;
  customerId: number;
  placedMs: number;
  /** `builder` is the older bet builder: it can no longer be placed, but customers still have some. */
  type: BetType | 'builder';
  combinationTypes?: string[];
  walletType: keyof typeof WALLETS;
  /** Of one bet of a system; else the whole stake. */
  unitStake: number;
  /** As when it was placed. */
  total: Sums;
  legs: Leg[];
  status: BetStatus;
  /** Settled by a trader, whatever its legs say. */
  isManual: boolean;
  /** Absent while it is open. */
  payment?: { amount: number; atMs: number };
  autoCashoutTarget?: number;
};

export const WALLETS = {
  REAL_MONEY: 'MAIN_CUSTOMER_ACCOUNT_BALANCE',
  BONUS: 'TURNOVER_BONUS',
  FREE_BET: 'TURNOVER_BALANCE_FREEBET',
} as const;

export function picksOf(bet: Bet) {
  return bet.legs.flatMap((leg) => leg.picks);
}

export function isOn(bet: Bet, event: OfferEvent) {
  return bet.legs.some((leg) => leg.event === event);
}

/** A builder's price holds for all its picks together, so one void pick voids it. */
export function statusOfLeg({ picks }: Leg): LegStatus {
  const has = (status: LegStatus) => picks.some((pick) => pick.status === status);
  return (['LOSE', 'OPEN', 'VOID'] as const).find(has) ?? 'WIN';
}
