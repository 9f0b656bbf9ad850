import { productOf, round2, sumOf, times } from '../frame/numbers';
import type { Bonuses } from './bonuses';
import { MAX_RETURN, MAX_TICKETS, TAX_RATE, UNTAXED_RETURN } from './limits';

export type Sums = {
  stake: number;
  price: number;
  /** The return before it is capped. */
  uncapped: number;
  /** The return before the win tax. */
  gross: number;
  tax: number;
  paidOut: number;
  bonusGross: number;
  bonusPaidOut: number;
};

/** One bet on all these prices. Amounts are rounded after each step, the price is not. */
export function sumsOf(stake: number, prices: number[], bonuses: Bonuses | null): Sums {
  const price = productOf(prices);
  const base = round2(stake * (1 - TAX_RATE) * price);
  const taxFree = bonuses?.taxFree.bonusGranted ? round2(stake * price - base) : 0;
  const boost = bonuses?.booster.bonusGranted ? bonuses.booster.bonusPercentage - 1 : 0;
  const bonusGross = round2(taxFree + round2((base + taxFree) * boost));
  const uncapped = round2(base + bonusGross);
  const gross = Math.min(uncapped, MAX_RETURN);
  const tax = gross > UNTAXED_RETURN ? round2(gross * TAX_RATE) : 0;
  const paidOut = round2(gross - tax);
  const bonusPaidOut = gross > 0 ? round2((bonusGross * paidOut) / uncapped) : 0;
  return { stake, price, uncapped, gross, tax, paidOut, bonusGross, bonusPaidOut };
}

export function addUp(bets: Sums[]): Sums {
  const total = (member: keyof Sums) => round2(sumOf(bets, (bet) => bet[member]));
  return {
    stake: total('stake'),
    price: total('price'),
    uncapped: total('uncapped'),
    gross: total('gross'),
    tax: total('tax'),
    paidOut: total('paidOut'),
    bonusGross: total('bonusGross'),
    bonusPaidOut: total('bonusPaidOut'),
  };
}

/** The offer to split a taxed bet into tickets that each stay untaxed. */
export function splitOffer({ stake, gross, tax }: Sums) {
  const ticketCount = Math.ceil(gross / UNTAXED_RETURN);
  if (tax === 0 || ticketCount > MAX_TICKETS) return null;
  // Rounded down: a ticket that is rounded up could be taxed again.
  const ticketStake = Math.floor(round2((stake * 100) / ticketCount)) / 100;
  return { eligibleToReCalculate: true, saveAmount: tax, stake: ticketStake, ticketCount };
}

export function allTickets(ticket: Sums, count: number): Sums {
  return { ...addUp(times(count, () => ticket)), price: ticket.price };
}
