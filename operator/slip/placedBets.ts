/*
 * Keeps placed bets in memory and numbers them as they come in. Each call of `createPlacedBets`
 * has its own list and leg counter, and `add` combines what the customer requested with the sums
 * and entries of the calculation.
 */
import { timeText } from '../frame/clock';
import type { Frame } from '../frame/frame';
import { idsOf, type PickIds } from '../offer/picks';
import type { Calculation } from './calculate';
import type { PlaceRequest } from './placeRequest';

export type PlacedBet = {
  entityId: string;
  betId: string;
  validationNumber: string;
  customerId: number;
  placeTime: string;
  type: PlaceRequest['bet']['type'];
  combinationTypes?: string[];
  walletType: PlaceRequest['walletType'];
  stake: number;
  totalPrice: number;
  potentialReturnAfterTax: number;
  /** A bet builder is one leg with several selections. */
  legs: { id: string; price: number; banker: boolean; selections: PickIds[] }[];
};

export function createPlacedBets({ clock }: Frame) {
  const bets: PlacedBet[] = [];
  let legCount = 0;

  /** Books one ticket, and returns its `entityId`. */
  function add(
    customerId: number,
    { bet, walletType }: PlaceRequest,
    { entries, total }: Calculation,
  ) {
    // Ids follow from the length of the list before the push, so the first bet gets 50001, 60001
    // and V50001. Removing a bet from the list would make later ids repeat.
    const entityId = String(50_001 + bets.length);
    bets.push({
      entityId,
      betId: String(60_001 + bets.length),
      validationNumber: `V${entityId}`,
      customerId,
      placeTime: timeText(clock.now()),
      type: bet.type,
      combinationTypes: bet.combinationTypes?.map(({ type }) => type),
      walletType,
      stake: total.stake,
      totalPrice: total.price,
      potentialReturnAfterTax: total.paidOut,
      legs: entries.map(({ price, isBanker, picks }) => ({
        id: String(70_001 + legCount++),
        price,
        banker: isBanker,
        selections: picks.map(idsOf),
      })),
    });
    return entityId;
  }

  // `all` hands out the list itself, not a copy, so a caller that changes it changes the numbering
  // too.
  return { all: () => bets, add };
}
