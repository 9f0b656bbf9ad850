import { isEventClosed } from '@/offer/event';
import type { MarketType } from '@/offer/market-types';
import type { EventRecord } from '@/offer/records';
import { type MarketTypeID, RENDERING_STRATEGY } from '@/vocabulary';

/**
 * The market that an event's card shows; a closed event has no card. Two markets may name each other
 * as linked: the dictionary says which has no margin.
 */
export function marginZeroMarketType(
  event: EventRecord,
  getMarketTypeById: (id: MarketTypeID) => MarketType | undefined,
): MarketTypeID | undefined {
  if (!event.hasMarginZeroMarket || isEventClosed(event)) return undefined;
  return event.markets.find(
    ({ marginZeroMarket, marketType }) =>
      typeof marginZeroMarket === 'string' &&
      getMarketTypeById(marketType)?.properties.renderingStrategy ===
        RENDERING_STRATEGY.MARGIN_ZERO,
  )?.marketType;
}
