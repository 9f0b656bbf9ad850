/*
 * Turns an offer event into the record and the update messages of the older socket. The full
 * record joins the market counts, the shared match info and fixture, and one record per market;
 * the updates are built with the same helpers, so a part that is sent again has the shape it had
 * in the record. Nothing is stored here: the values are read from the event at the moment of the
 * call.
 */
import { isLive, type OfferEvent } from '../event';
import { listedMarkets, marginZeroMarketOf, type Market, marketCountOf } from '../markets/market';
import { type Change, changesMarketCount, FEED } from '../offer';
import { fixtureOf } from './fixture';
import { marketLists, marketRecord, nameOf } from './marketRecord';
import { matchInfoOf } from './matchInfo';

/** An event of the older offer socket. */
export function classicOf(event: OfferEvent, markets = listedMarkets(event)) {
  const record = {
    id: event.id,
    version: event.version,
    isBettable: event.status !== 'ENDED',
    ...countersOf(event),
    mappings: { BRUF: '' },
    hasMarginZeroMarket: marginZeroMarketOf(event) !== undefined,
    matchInfo: matchInfoOf(event),
    fixture: fixtureOf(event),
    ...marketLists(
      event,
      markets.map((market) => classicMarket(event, market)),
    ),
  };
  return event.forms.lean(record, ['mappings']);
}

/** The updates that bring a classic event up to date, for a subscriber who sees those markets. */
export function classicUpdates(change: Change, sees: (market: Market) => boolean): object[] {
  const { event } = change;
  const matchInfo = () => ({ type: 'match-info-updated', matchInfo: matchInfoOf(event) });
  const counters = () => ({ type: 'client-market-count-updated', ...countersOf(event) });
  switch (change.type) {
    case 'prices-moved': {
      // The filter runs before the mapping, so a subscriber gets no prices of markets outside his
      // view. If none is left, no message goes out rather than one with an empty list.
      const updatedMarkets = change.markets
        .filter(sees)
        .map((market) => classicMarket(event, market));
      return updatedMarkets.length > 0 ? [{ type: 'markets-updated', updatedMarkets }] : [];
    }
    case 'states-changed':
      // One message per visible market, in the order of the change. The counters follow even if
      // the subscriber sees none of these markets, because they count for the event and not for
      // his view.
      return [
        ...change.markets.filter(sees).map(({ id, state }) => ({
          type: 'market-state-updated',
          marketId: id,
          marketState: state,
        })),
        ...(changesMarketCount(change) ? [counters()] : []),
      ];
    case 'kicked-off': {
      // Only the members that tell of the start are sent again, not the whole fixture. The
      // counters must go along, since the count moves from mnp to mnl when the event turns live.
      const { isLive: nowLive, startTime, expectedResultingTime } = fixtureOf(event);
      const fixture = { isLive: nowLive, startTime, expectedResultingTime };
      return [{ type: 'fixture-updated', fixture }, matchInfo(), counters()];
    }
    case 'match-progressed':
      return [matchInfo()];
    case 'ended':
      return [matchInfo(), { type: 'bettable-updated', bettable: false }];
    default:
      return [];
  }
}

function countersOf(event: OfferEvent) {
  // With 12 markets, an event that is not live gives mn 12, mnl 0, mnp 12, and a live one mn 12,
  // mnl 12, mnp 0.
  const mn = marketCountOf(event);
  return { mn, mnl: isLive(event) ? mn : 0, mnp: isLive(event) ? 0 : mn };
}

function classicMarket(event: OfferEvent, market: Market) {
  return {
    ...marketRecord(event, market),
    state: market.state,
    orderNumber: market.order,
    oddsSource: FEED,
    selections: market.selections.map((selection) => {
      // An open selection has its price without asking the forms; a closed one may lose it. The
      // price is text with two decimals here, so 1.5 becomes "1.50", and the same text goes into
      // the segments below.
      const hasPrice = !selection.isClosed || event.forms.pick('a closed price', [true, false]);
      const price = hasPrice ? selection.price.toFixed(2) : undefined;
      const record = {
        id: selection.id,
        typeId: selection.id,
        name: nameOf(event, market, selection),
        price,
        isActive: !selection.isClosed,
        isPlayer: selection.id.startsWith('sr:player:'),
        segments: { DEFAULT: { price } },
      };
      return event.forms.lean(record, ['typeId', 'segments']);
    }),
  };
}
