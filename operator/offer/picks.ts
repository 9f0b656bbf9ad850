import { SECOND_LEG, SHOWCASE } from './catalogue/plans';
import type { OfferEvent } from './event';
import { type Market, type MarketSelection, nameIn } from './markets/market';
import type { Change, Offer } from './offer';

export type PickIds = { eventId: string; marketId: string; selectionId: string };
/** One selection with the market and the event that it belongs to. */
export type OfferPick = { event: OfferEvent; market: Market; selection: MarketSelection };

export function findPick(offer: Offer, ids: PickIds): OfferPick | undefined {
  const event = offer.event(ids.eventId);
  const market = event?.markets.find(({ id }) => id === ids.marketId);
  const selection = market?.selections.find(({ id }) => id === ids.selectionId);
  return event && market && selection && { event, market, selection };
}

export function idsOf({ event, market, selection }: OfferPick): PickIds {
  return { eventId: event.id, marketId: market.id, selectionId: selection.id };
}

/** Where a name travels as one text, it is in the house's language. */
export function namesOf({ event, market, selection }: OfferPick) {
  return {
    marketName: nameIn(event, market).pl,
    selectionName: nameIn(event, market, selection).pl,
  };
}

/** A pick for the home page's tips, which are only given before the kick-off. */
export function tip(offer: Offer, plan: number, market: string, selectionId: string): OfferPick[] {
  const event = offer.eventOfPlan(plan);
  if (event?.status !== 'NOTSTARTED') return [];
  const pick = findPick(offer, {
    eventId: event.id,
    marketId: `${event.id}#${market}`,
    selectionId,
  });
  return pick ? [pick] : [];
}

/** A leg of a ready-made bet: the number of a plan, the market without its event, the selection. */
export type Leg = [plan: number, market: string, selectionId: string];

/** The picks of a ready-made bet: all of them, or none. */
export function tipsOf(offer: Offer, legs: Leg[]): OfferPick[] {
  const picks = legs.flatMap((leg) => tip(offer, ...leg));
  return picks.length === legs.length ? picks : [];
}

/** The football matches that tips are about, by the number of their plan. */
const TIPPED = new Set([SHOWCASE, SECOND_LEG, 1003, 1009, 1012]);

export function touchesTips({ event }: Change) {
  return TIPPED.has(event.plan.number);
}
