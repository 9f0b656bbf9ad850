import { Selection } from '@/event-items';
import { groupBy } from '@/kit/data';
import { sortSelectionsByPrice } from '@/offer/names';
import type { EventRecord, MarketRecord } from '@/offer/records';
import { bettableFeedSelector, eventItemSelector, type OfferState } from '@/offer/store';
import { type EventID, type MarketID, type MarketTypeID, type SelectionID } from '@/vocabulary';
import { isOnOffer, isVisible, type Line } from './line';
import { oncePerObject } from './oncePerObject';

// Every button's selector runs at every price, so they all share one index of the event.

const NONE: readonly never[] = [];

const indexOf = oncePerObject(({ markets, outrightMarkets }: EventRecord) => {
  const all = outrightMarkets?.length ? [...markets, ...outrightMarkets] : markets;
  return {
    all,
    byId: new Map(all.map((market) => [market.id, market])),
    byType: groupBy(all, ({ marketType }) => marketType),
  };
});

function indexSelector(state: OfferState, eventId: EventID) {
  const item = eventItemSelector(state, eventId);
  return item && indexOf(item.event);
}

const marketSelector = (state: OfferState, eventId: EventID, marketId: MarketID) =>
  indexSelector(state, eventId)?.byId.get(marketId);

/** One line, visible or not. Compare with `isSameLine`. */
export const lineSelector = (
  state: OfferState,
  eventId: EventID,
  marketId: MarketID,
): Line | undefined => marketSelector(state, eventId, marketId);

/** Everything that a list may show, also what is closed. Compare with `isSameLayout`. */
export function eventLinesSelector(
  state: OfferState,
  eventId: EventID,
  isOutrightList: boolean,
): readonly Line[] {
  const lines = isOutrightList
    ? eventItemSelector(state, eventId)?.event.outrightMarkets
    : indexSelector(state, eventId)?.all;
  return lines ?? NONE;
}

/** Whether a list of outrights has something to show of this one. */
export const hasOutrightOfferSelector = (state: OfferState, eventId: EventID) =>
  eventLinesSelector(state, eventId, true).some((line) =>
    isOnOffer(line, bettableFeedSelector(state), true),
  );

/** The visible lines of one type. Compare with `isSameLayout`. */
export function marketsByMarketGroupSelector(
  state: OfferState,
  eventId: EventID,
  marketTypeId: MarketTypeID,
  isOutrightList = false,
): readonly Line[] {
  const lines = indexSelector(state, eventId)?.byType.get(marketTypeId) ?? NONE;
  return lines.filter((line) => isVisible(line, isOutrightList));
}

const idsByTypeId = oncePerObject(({ selections }: MarketRecord) =>
  [...selections].sort((a, b) => Number(a.typeId) - Number(b.typeId) || 0).map(({ id }) => id),
);

const idsByPrice = oncePerObject(({ selections }: MarketRecord) =>
  sortSelectionsByPrice(selections).map(({ id }) => id),
);

export function selectionsOrderedByTypeId(
  state: OfferState,
  eventId: EventID,
  marketId: MarketID,
  byPrice = false,
): readonly SelectionID[] {
  const market = marketSelector(state, eventId, marketId);
  if (!market) return NONE;
  return byPrice ? idsByPrice(market) : idsByTypeId(market);
}

export interface SelectionIds {
  marketId: MarketID;
  selectionId: SelectionID;
}

/** What an odds button needs. A selection that has gone is locked. */
export function selectionDataById(state: OfferState, eventId: EventID, ids: SelectionIds) {
  const market = marketSelector(state, eventId, ids.marketId);
  const selection = new Selection(findSelection(market, ids.selectionId));
  return {
    selectionOdds: selection.odds ?? 0,
    isLocked: selection.isLocked(market),
    marketTypeId: market?.marketType ?? '',
    linkedMarketId: market?.marginZeroMarket,
  };
}

const findSelection = (market: MarketRecord | undefined, selectionId: SelectionID) =>
  market?.selections.find(({ id }) => id === selectionId);
