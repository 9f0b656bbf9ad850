/*
 * Prices the legs of a bet builder and tells which selections may be combined in one. `canJoin`
 * holds the rule for a single market, used both to judge given legs and to list what can still be
 * added.
 */
import { productOf, round2 } from '../frame/numbers';
import { SPORTS } from '../offer/catalogue/sports';
import type { OfferEvent } from '../offer/event';
import { type Market, statusOf } from '../offer/markets/market';
import { MARGIN_ZERO_TYPE } from '../offer/markets/marketType';
import { LOWEST_PRICE } from '../offer/markets/prices';
import type { OfferPick } from '../offer/picks';

const DISCOUNT = 0.9;

/** A lone leg has nothing to be related to, and keeps its price. */
export function builderPrice(legs: OfferPick[]) {
  // Legs at 2.1 and 1.9 multiply to 3.99, and the discount makes that 3.59.
  const product = productOf(legs.map(({ selection }) => selection.price));
  return legs.length === 1 ? product : Math.max(round2(product * DISCOUNT), LOWEST_PRICE);
}

export function goTogether(legs: OfferPick[]) {
  // Markets are compared as objects, so two legs of the same market shrink the set and are
  // refused.
  const markets = new Set(legs.map(({ market }) => market));
  return (
    markets.size === legs.length &&
    legs.every(({ event, market, selection }) => canJoin(event, market) && !selection.type.isNoLeg)
  );
}

/** What can still join a builder that holds these legs. */
export function availableSelections(event: OfferEvent, legs: OfferPick[] = []) {
  const markets = event.markets
    .filter((market) => canJoin(event, market) && statusOf(event, market) === 'OPEN')
    .filter((market) => legs.every((leg) => leg.market !== market))
    .map(({ type, selections, specifiers }) => ({
      id: Number(type.id),
      outcomes: selections.filter((one) => !one.type.isNoLeg).map(({ id }) => id),
      specifiers:
        Object.entries(specifiers)
          .map((pair) => pair.join('='))
          .join('|') || null,
    }));
  return { eventId: event.id, markets };
}

/**
 * Restricts builders to football matches, and keeps one market type out even there.
 */
function canJoin({ plan, sport }: OfferEvent, { type }: Market) {
  return plan.kind === 'match' && sport === SPORTS.football && type.id !== MARGIN_ZERO_TYPE;
}
