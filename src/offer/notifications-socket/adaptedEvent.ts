/*
 * Zod schemas that check an event or a list of markets from the socket and return it in the shape
 * of the offer store's records. Selections are adapted within markets and markets within the
 * event, so one parse does it all. The list of markets is also used alone, for updates that carry
 * nothing else.
 */
import { z } from 'zod';
import { listOf } from '@/kit/data';
import { MARKET_STATES, SELECTION_STATUSES } from '@/vocabulary';
import { MarketRecord, SelectionRecord, WireEvent } from '../records/eventItem';
import { LooseFixture } from '../records/fixture';
import { LooseMatchInfo } from '../records/matchInfo';

// This socket leaves out fields that the offer store's readers rely on; they are filled in here.

const AdaptedSelection = SelectionRecord.extend({ status: z.string().nullish() })
  .loose()
  .transform((selection) => ({
    ...selection,
    isActive: selection.isActive ?? selection.status === SELECTION_STATUSES.OPEN,
    segments: selection.segments ?? { DEFAULT: { price: String(selection.price ?? '') } },
  }));

/**
 * The fields are loosened to nullish first; otherwise the check would refuse a market before the
 * transform could fill its gaps.
 */
const AdaptedMarket = MarketRecord.extend({
  state: MarketRecord.shape.state.nullish(),
  oddsSource: z
    .object({ providerId: z.string().nullish(), subProviderId: z.string().nullish() })
    .nullish(),
  selections: z.array(AdaptedSelection).nullish(),
})
  .loose()
  .transform((market): MarketRecord => {
    // Both ids or neither: a source with just one of them is replaced by the blank pair.
    const { providerId, subProviderId } = market.oddsSource ?? {};
    return {
      ...market,
      state: market.state ?? MARKET_STATES.OPEN,
      oddsSource:
        providerId && subProviderId
          ? { providerId, subProviderId }
          : { providerId: '', subProviderId: '' },
      selections: market.selections ?? [],
    };
  });

/**
 * A null or missing list becomes an empty one, so readers can go through it without a check.
 */
export const AdaptedMarkets = listOf(AdaptedMarket)
  .nullish()
  .transform((markets) => markets ?? []);

export const AdaptedEvent = WireEvent.extend({
  fixture: LooseFixture,
  matchInfo: LooseMatchInfo.nullish(),
  markets: AdaptedMarkets,
  outrightMarkets: AdaptedMarkets,
}).loose();
