import type { OfferEvent } from '../event';
import { type Market, marketCountOf, nameIn, statusOf } from '../markets/market';
import { nameRecord } from '../words';
import { fixtureOf } from './fixture';
import { marketLists, marketRecord } from './marketRecord';
import { matchInfoOf } from './matchInfo';

/** An event of the offer notifications socket. */
export function itemOf(event: OfferEvent, markets: Market[]) {
  return {
    id: event.id,
    mn: marketCountOf(event),
    isFeedUp: event.isFeedUp,
    fixture: fixtureOf(event),
    matchInfo: matchInfoOf(event),
    ...itemMarkets(event, markets),
  };
}

export function itemMarkets(event: OfferEvent, markets: Market[]) {
  return marketLists(
    event,
    markets.map((market) => itemMarket(event, market)),
  );
}

export function itemMarket(event: OfferEvent, market: Market) {
  const status = statusOf(event, market);
  return {
    ...marketRecord(event, market),
    order: market.order,
    selections: market.selections.map((selection) => ({
      id: selection.id,
      name: nameRecord(nameIn(event, market, selection)),
      price: selection.price,
      status: status === 'RESULTED' ? 'CLOSED' : status,
    })),
  };
}
