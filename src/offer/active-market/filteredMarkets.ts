/*
 * Reduces the markets of a list of events to the choices for one sport. The events may be of
 * several sports, as the sport's base types alone decide which markets count.
 */
import type { BaseMarketsClass } from '../configuration/BaseMarketsClass';
import type { EventItem, MarketRecord } from '../records/eventItem';

export const totalOf = (market: MarketRecord) => market.specifierValues?.total || undefined;

/** One sample market of each base type of the sport, and of each of its total lines. */
export function filteredMarkets(
  sportId: string,
  items: readonly EventItem[],
  baseMarkets: BaseMarketsClass,
): MarketRecord[] {
  const baseTypes = new Set(baseMarkets.getBaseMarketIdsBySportId(sportId));
  const samples = new Map<string, MarketRecord>();
  for (const market of items.flatMap(({ event }) => event.markets)) {
    const line = `${market.marketType}#${totalOf(market) ?? ''}`;
    if (baseTypes.has(market.marketType) && !samples.has(line)) samples.set(line, market);
  }
  // Totals are compared as numbers, so 2.5 comes before 10.5. A market without a total counts as
  // 0, and the last comparison puts it ahead of a real total of 0.
  return [...samples.values()].sort(
    (a, b) =>
      (a.orderNumber ?? 0) - (b.orderNumber ?? 0) ||
      (Number(totalOf(a)) || 0) - (Number(totalOf(b)) || 0) ||
      Number(Boolean(totalOf(a))) - Number(Boolean(totalOf(b))),
  );
}
