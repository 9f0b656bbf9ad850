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

export function touchesTips({ event }: Change) {
  return event.plan.number === SHOWCASE || event.plan.number === SECOND_LEG;
}
