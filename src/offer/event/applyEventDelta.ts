/*
 * Folds a delta into an event and returns a new record, leaving the one passed in untouched. Each
 * update is turned into a partial record by `changesOf`, and that is laid over the result so far,
 * so later updates see what earlier ones did. Markets go through `merge`, which hands back the
 * stored objects and lists when nothing in them differs, so that readers can compare by identity.
 */
import { DELTA_UPDATES_TYPES as UPDATE } from '@/vocabulary';
import type { EventDelta, EventUpdate } from '../records/eventDelta';
import type { EventRecord, MarketRecord } from '../records/eventItem';
import { keepIfSame, keepMarket } from '../records/keepUnchanged';

/** Deltas count in the order of their arrival; versions are not compared. */
export function applyEventDelta(event: EventRecord, { version, updates }: EventDelta): EventRecord {
  const next = { ...event, version };
  for (const update of updates) Object.assign(next, changesOf(next, update));
  return next;
}

function changesOf(event: EventRecord, update: EventUpdate): Partial<EventRecord> {
  switch (update.type) {
    case UPDATE.MARKETS_UPDATED:
      return withMarkets(event, update.updatedMarkets);
    case UPDATE.MARKET_STATE_UPDATED:
      return withMarketFields(event, update.marketId, { state: update.marketState });
    case UPDATE.RESULT_UPDATED:
      return withMarketFields(event, update.marketId, { marketType: update.marketType });
    case UPDATE.MATCH_INFO_UPDATED:
      return { matchInfo: update.matchInfo };
    case UPDATE.FIXTURE_UPDATED:
      // An update may carry only some members of the fixture; the others stay as they were.
      return { fixture: keepIfSame(event.fixture, { ...event.fixture, ...update.fixture }) };
    case UPDATE.CLIENT_MARKET_COUNT_UPDATED:
      // The three counters are replaced together: one that the update leaves out becomes
      // undefined.
      return { mn: update.mn, mnl: update.mnl, mnp: update.mnp };
    case UPDATE.MAPPINGS_UPDATED:
      return { mappings: update.mappings };
    case UPDATE.BETTABLE_UPDATED:
      return { isBettable: update.bettable };
  }
}

/** A market is changed in the list where it lives, or an outright's prices would stand still. */
function withMarkets(
  { fixture, markets, outrightMarkets }: EventRecord,
  updated: MarketRecord[],
): Partial<EventRecord> {
  // A new market's id is in neither list yet, so here the fixture decides where it goes.
  if (fixture?.isOutright && markets.length === 0) {
    return { outrightMarkets: merge(outrightMarkets ?? [], updated) };
  }
  if (!outrightMarkets?.length) return { markets: merge(markets, updated) };
  // With both lists in use, an id already among the outrights stays there, and an unknown one
  // joins `markets`.
  const isOutright = ({ id }: MarketRecord) => outrightMarkets.some((market) => market.id === id);
  return {
    markets: merge(
      markets,
      updated.filter((market) => !isOutright(market)),
    ),
    outrightMarkets: merge(outrightMarkets, updated.filter(isOutright)),
  };
}

function merge(stored: MarketRecord[], updated: MarketRecord[]): MarketRecord[] {
  const replaced = updated.length === 1 && replaceInPlace(stored, updated[0]!);
  if (replaced) return replaced;

  // A copy, because `splice` takes out each market that has been matched; what remains was not
  // updated.
  const others = stored.slice();
  const merged = updated
    .map((market) => {
      const index = others.findIndex(({ id }) => id === market.id);
      const [old] = index < 0 ? [] : others.splice(index, 1);
      return old ? keepMarket(old, market) : market;
    })
    .concat(others)
    .sort((a, b) => orderOf(a) - orderOf(b));
  // A longer list never passes as the stored one: its extra place compares with undefined.
  return merged.every((market, index) => market === stored[index]) ? stored : merged;
}

/** Most deltas move the prices of one market, which keeps its place: that needs no sorting. */
function replaceInPlace(stored: MarketRecord[], market: MarketRecord): MarketRecord[] | undefined {
  let place = -1;
  let orderBefore = -Infinity;
  for (let index = 0; index < stored.length; index++) {
    const isReplaced = stored[index]!.id === market.id;
    const order = orderOf(isReplaced ? market : stored[index]!);
    // Orders must rise strictly. With stored orders 10, 20, 30, an update that moves the second to
    // 35 meets 30 <= 35 and is left to the sort in `merge`. Ties go there too.
    if (order <= orderBefore) return undefined;
    orderBefore = order;
    if (isReplaced) place = index;
  }
  const old = stored[place];
  if (!old) return undefined;
  const kept = keepMarket(old, market);
  if (kept === old) return stored;
  const markets = stored.slice();
  markets[place] = kept;
  return markets;
}

const orderOf = (market: MarketRecord) => market.orderNumber ?? 0;

function withMarketFields(
  event: EventRecord,
  id: string,
  fields: Partial<MarketRecord>,
): Partial<EventRecord> {
  // The first list that holds the id is the one changed.
  for (const list of ['markets', 'outrightMarkets'] as const) {
    const markets = event[list] ?? [];
    const old = markets.find((market) => market.id === id);
    if (!old) continue;
    const next = keepIfSame(old, { ...old, ...fields });
    return next === old
      ? {}
      : { [list]: markets.map((market) => (market === old ? next : market)) };
  }
  return {};
}
