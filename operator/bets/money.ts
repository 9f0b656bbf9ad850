import { productOf, round2 } from '../frame/numbers';
import { statusOf } from '../offer/markets/market';
import { builderPrice } from '../slip/builder';
import { sumsOfSlip } from '../slip/calculate';
import { TAX_RATE } from '../slip/limits';
import { type Bet, type Leg, type LegStatus, picksOf, statusOfLeg } from './bet';

export type CashoutOffer =
  | { status: 'OFFER'; amount: number }
  | { status: 'NO_OFFER' | 'NOT_POSSIBLE'; amount?: undefined };

const CASHOUT_SHARE = 0.95;

/** The slip's sums for this bet, with each leg at the price that `priceOf` gives. */
export function sumsOfBet(bet: Bet, priceOf = (leg: Leg) => leg.price) {
  const { type, combinationTypes, unitStake, legs } = bet;
  return sumsOfSlip(
    { type: type === 'builder' ? 'accumulator-builder' : type, combinationTypes, stake: unitStake },
    legs.map((leg) => ({ ...leg, price: priceOf(leg) })),
  );
}

/** What the legs say so far. `amount` is the most that the bet can still pay. */
export function resultOf(bet: Bet): { status: LegStatus; amount: number } {
  const statuses = bet.legs.map(statusOfLeg);
  const amount = sumsOfBet(bet, settledPriceOf).total.paidOut;
  // A system outlives a lost leg as long as one of its bets does without that leg.
  if (amount === 0) return { status: 'LOSE', amount };
  if (statuses.includes('OPEN')) return { status: 'OPEN', amount };
  return { status: statuses.every((status) => status === 'VOID') ? 'VOID' : 'WIN', amount };
}

export function cashoutOfferOf(bet: Bet): CashoutOffer {
  if (bet.status !== 'OPEN' || bet.type === 'system' || bet.walletType !== 'REAL_MONEY')
    return { status: 'NOT_POSSIBLE' };
  const isSuspended = picksOf(bet).some(
    ({ status, event, market, selection }) =>
      status === 'OPEN' && statusOf(event, market, selection) !== 'OPEN',
  );
  if (isSuspended) return { status: 'NO_OFFER' };

  const gain = productOf(bet.legs.map((leg) => settledPriceOf(leg) / priceNowOf(leg)));
  const amount = round2(bet.total.stake * (1 - TAX_RATE) * gain * CASHOUT_SHARE);
  return { status: 'OFFER', amount: Math.min(amount, bet.total.paidOut) };
}

export function settledPriceOf(leg: Leg) {
  return { OPEN: leg.price, WIN: leg.price, VOID: 1, LOSE: 0 }[statusOfLeg(leg)];
}

/** The price of what is still to come. */
function priceNowOf({ picks }: Leg) {
  const open = picks.filter(({ status }) => status === 'OPEN');
  return open.length > 0 ? builderPrice(open) : 1;
}
