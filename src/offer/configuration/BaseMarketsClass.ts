import { z } from 'zod';
import type { MarketTypeID } from '@/vocabulary';
import type { MarketType } from '../market-types/schemas';

export const BaseMarket = z.object({
  /** A market type, despite the name. */
  marketId: z.string(),
  sportId: z.string(),
  active: z.boolean(),
  orderNumber: z.number(),
});
export type BaseMarket = z.infer<typeof BaseMarket>;

type MarketTypeLookup = (id: MarketTypeID) => MarketType | undefined;

/** The market types that the event rows of each sport can show, in order. */
export class BaseMarketsClass {
  readonly baseMarkets: readonly BaseMarket[];

  constructor(records: readonly BaseMarket[]) {
    this.baseMarkets = records
      .filter(({ active }) => active)
      .sort((a, b) => a.orderNumber - b.orderNumber);
  }

  getBaseMarketIdsBySportId(sportId: string): MarketTypeID[] {
    return this.baseMarkets.filter((base) => base.sportId === sportId).map((base) => base.marketId);
  }

  getBaseMarketsWithFullData(sportId: string, getMarketTypeById: MarketTypeLookup): MarketType[] {
    // A type may be a base market of several sports.
    return [...new Set(this.baseMarkets.map((base) => base.marketId))]
      .flatMap((id) => getMarketTypeById(id) ?? [])
      .filter((type) => type.sportId === sportId);
  }

  getBaseMarketByActiveMarketId(
    sportId: string,
    id: MarketTypeID,
    getMarketTypeById: MarketTypeLookup,
  ): MarketType | null {
    return (
      this.getBaseMarketsWithFullData(sportId, getMarketTypeById).find((type) => type._id === id) ??
      null
    );
  }
}
