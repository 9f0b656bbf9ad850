import type { OfferEvent } from '../offer/event';
import type { Offer } from '../offer/offer';
import { findPick, type OfferPick, type PickIds } from '../offer/picks';
import { bonusesOf } from './bonuses';
import { builderPrice } from './builder';
import { type BetType, LIMITS } from './limits';
import { slipErrors } from './slipErrors';
import { addUp, sumsOf } from './sums';
import { systemBets } from './systems';

/** A slip as the calculation question and the placing both describe it. */
export type Slip = {
  type: BetType;
  selections: (PickIds & { banker?: boolean; betbuilder?: boolean })[];
  combinationTypes?: string[];
  /** Of one bet of a system, or of one of several tickets. */
  stake: number;
};

/** One factor of a bet's price: a plain selection, or the whole bet builder of an event. */
export type Entry = {
  event: OfferEvent;
  picks: OfferPick[];
  isBuilder: boolean;
  isBanker: boolean;
  price: number;
};

export type Calculation = ReturnType<typeof calculate>;

export function calculate(offer: Offer, slip: Slip) {
  const entries = entriesOf(offer, slip);
  const { bonuses, bets, total } = sumsOfSlip(slip, entries);
  return { entries, bonuses, bets, total, errors: slipErrors(slip, entries, bets, total) };
}

/** `bets` are the single bets of a system; every other slip is one bet. */
export function sumsOfSlip(slip: Omit<Slip, 'selections'>, entries: Entry[]) {
  const prices = entries.map(({ price }) => price);
  const isPlainAccumulator =
    slip.type === 'accumulator' && !entries.some((entry) => entry.isBuilder);
  const bonuses = isPlainAccumulator ? bonusesOf(prices) : null;
  const bets = betsOf(slip, entries).map((bet) => sumsOf(slip.stake, bet, bonuses));
  return { bonuses, bets, total: addUp(bets) };
}

/** Selections that the offer does not have are left out. */
function entriesOf(offer: Offer, slip: Slip) {
  const entries: Entry[] = [];
  for (const asked of slip.selections) {
    const pick = findPick(offer, asked);
    if (!pick) continue;
    const { event, selection } = pick;
    const { betbuilder: isBuilder = false, banker: isBanker = false } = asked;
    const builder = isBuilder && entries.find((entry) => entry.isBuilder && entry.event === event);
    if (builder) {
      builder.picks.push(pick);
      builder.price = builderPrice(builder.picks);
    } else entries.push({ event, picks: [pick], isBuilder, isBanker, price: selection.price });
  }
  return entries;
}

function betsOf(
  { type, combinationTypes = [] }: Omit<Slip, 'selections'>,
  entries: Entry[],
): number[][] {
  if (type !== 'system') return entries.length > 0 ? [entries.map(({ price }) => price)] : [];
  // Beyond the limit the bets would run into millions.
  if (entries.length > LIMITS.system.maxSelections) return [];
  return combinationTypes.flatMap((combination) => systemBets(combination, entries));
}
