/*
 * Builds the event records of the notifications socket, from the whole item down to a single
 * market. The three levels are exported separately and call one another, so a market sent alone
 * looks the same as one inside its event.
 */
import type { OfferEvent } from '../event';
import { type Market, marketCountOf, statusOf } from '../markets/market';
import { fixtureOf } from './fixture';
import { marketLists, marketRecord, nameOf } from './marketRecord';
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
  // The lists are chosen by marketLists, so the markets of an outright end up in outrightMarkets
  // here as well.
  return marketLists(
    event,
    markets.map((market) => itemMarket(event, market)),
  );
}

export function itemMarket(event: OfferEvent, market: Market) {
  return {
    ...marketRecord(event, market),
    order: market.order,
    selections: market.selections.map((selection) => {
      // This feed is sent no RESULTED: such a selection goes out as CLOSED, and other states pass
      // unchanged. The price stays a number, unlike the text in the classic feed.
      const status = statusOf(event, market, selection);
      return {
        id: selection.id,
        name: nameOf(event, market, selection),
        price: selection.price,
        status: status === 'RESULTED' ? 'CLOSED' : status,
      };
    }),
  };
}
