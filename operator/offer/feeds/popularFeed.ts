/*
 * Sends the ranked events as one ordered list, then a separate reply for each aspect of an event
 * that a change touches. Replies are built from the event as it stands at the change, and nothing
 * sent earlier is kept for comparison. An event whose plan gives no rank, or rank 0, stays out of
 * both the list and the updates.
 */
import type { Area } from '../../frame/area';
import type { Frame } from '../../frame/frame';
import { withdrawal } from '../../frame/sockets/socket';
import type { OfferEvent } from '../event';
import { marginZeroMarketOf, type Market, marketCountOf } from '../markets/market';
import { changesMarketCount, changesMarkets, changesMatch, createOffer } from '../offer';
import { fullFixtureOf } from '../wire/fixture';
import { itemMarket } from '../wire/item';
import { fullMatchInfoOf } from '../wire/matchInfo';
import { POPULAR_PATH } from './paths';
import { ASKED, subscription } from './subscription';

/** The home page's popular events, each with its main market. */
export function popularFeed(frame: Frame): Area {
  const offer = frame.shared(createOffer);
  // `filter` makes a new array, so sorting it leaves the offer's own order alone.
  const popularEvents = () =>
    offer
      .events()
      .filter(rankOf)
      .sort((a, b) => rankOf(a) - rankOf(b));

  const popular = subscription(ASKED, (_, reply) => {
    reply('R_SET_POPULAR_OFFER', { events: popularEvents().map(popularOf) });
    return offer.onChange((change) => {
      const { type, event } = change;
      if (!rankOf(event)) return;
      const eventId = event.id;
      if (type === 'joined') {
        // The place among the popular events now in the offer, not the rank: if ranks 2, 5 and 7
        // are present, the event of rank 5 gets order 2.
        const order = popularEvents().indexOf(event) + 1;
        reply('R_ACTIVATE_POPULAR_OFFER', { order, event: popularOf(event) });
      }
      if (type === 'left') reply('R_DEACTIVATE_POPULAR_OFFER', { eventId });
      // These conditions do not exclude each other, so one change can send several replies.
      if (type === 'kicked-off' || changesMarketCount(change))
        reply('R_EVENT_UPDATE', {
          eventId,
          event: { fixture: fullFixtureOf(event), mn: marketCountOf(event) },
        });
      if (changesMatch(change))
        reply('R_MATCH_INFO_UPDATE', { eventId, matchInfo: fullMatchInfoOf(event) });
      if (changesMarkets(change, mainMarketOnly))
        reply('R_MARKETS_UPDATE', { eventId, markets: popularMarkets(event) });
    });
  });

  const questions = { Q_POPULAR_OFFER: popular, Q_UNSUBSCRIBE: withdrawal() };
  return { sockets: [{ path: POPULAR_PATH, questions }] };
}

function rankOf(event: OfferEvent) {
  return event.plan.popularRank ?? 0;
}

/**
 * With no markets this gives an empty list, so `popularMarkets` needs no check of its own.
 */
function mainMarketOnly(event: OfferEvent) {
  return event.markets.slice(0, 1);
}

function popularOf(event: OfferEvent) {
  const marginZero = marginZeroMarketOf(event);
  return {
    id: event.id,
    version: event.version,
    mn: marketCountOf(event),
    fixture: fullFixtureOf(event),
    matchInfo: fullMatchInfoOf(event),
    markets: popularMarkets(event),
    marginZeroMarket: marginZero ? popularMarket(event, marginZero) : null,
  };
}

function popularMarkets(event: OfferEvent) {
  return mainMarketOnly(event).map((market) => popularMarket(event, market));
}

function popularMarket(event: OfferEvent, market: Market) {
  // This feed has no use for the dictionary: its markets bring their names.
  const record = itemMarket({ ...event, hasMarketNames: true }, market);
  // The default turns an undefined `marginZeroMarket` into an explicit null.
  const { id, marketType, name, marginZeroMarket = null, selections } = record;
  return { id, marketType, name, marginZeroMarket, selections };
}
