/*
 * Holds what the feeds share about markets: the common members, the names, and the choice between
 * the two market lists. Each feed adds its own members to the result.
 */
import type { OfferEvent } from '../event';
import { type Market, type MarketSelection, nameIn } from '../markets/market';
import { MARGIN_ZERO_TYPE } from '../markets/marketType';
import { nameRecord } from '../words';

/** What a market has in every feed. The one without margin names the regular one. */
export function marketRecord(event: OfferEvent, market: Market) {
  // The reference to the regular market is the id of the event's first market, so the order of
  // event.markets matters.
  const record = {
    id: market.id,
    marketType: market.type.id,
    name: nameOf(event, market),
    specifierValues: market.specifiers,
    ...(market.type.id === MARGIN_ZERO_TYPE && { marginZeroMarket: event.markets[0]?.id }),
  };
  // Specifiers that hold something must stay; only an empty object may be left out.
  return Object.keys(market.specifiers).length > 0
    ? record
    : event.forms.lean(record, ['specifierValues']);
}

export function nameOf(event: OfferEvent, market: Market, selection?: MarketSelection) {
  return event.hasMarketNames ? nameRecord(nameIn(event, market, selection)) : undefined;
}

/**
 * Records go into exactly one of the two lists. Only for events that are not outrights may the
 * empty list be missing.
 */
export function marketLists<T>(event: OfferEvent, records: T[]) {
  return event.plan.kind === 'outright'
    ? { markets: [], outrightMarkets: records }
    : event.forms.lean({ markets: records, outrightMarkets: [] }, ['outrightMarkets']);
}
