import type { MarketType } from '@/offer/market-types';
import type { EventRecord } from '@/offer/records';
import { type MarketTypeID, RENDERING_STRATEGY } from '@/vocabulary';

/** Two markets may name each other as linked: the dictionary says which has no margin. */
export function marginZeroMarketType(
  event: Pick<EventRecord, 'hasMarginZeroMarket' | 'markets'>,
  getMarketTypeById: (id: MarketTypeID) => MarketType | undefined,
): MarketTypeID | undefined {
  if (!event.hasMarginZeroMarket) return undefined;
  return event.markets.find(
    ({ marginZeroMarket, marketType }) =>
      typeof marginZeroMarket === 'string' &&
      getMarketTypeById(marketType)?.properties.renderingStrategy ===
        RENDERING_STRATEGY.MARGIN_ZERO,
  )?.marketType;
}
