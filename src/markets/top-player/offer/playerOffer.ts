import type { MarketType } from '@/offer/market-types';
import type { MarketTypeID, OddsSource } from '@/vocabulary';
import { isOnOffer, type Line } from '../../lines/line';

export type StatsTabId = NonNullable<MarketType['properties']['advancedPlayerTab']>;

type LinesByTab = ReadonlyMap<StatsTabId, readonly Line[]>;

/** An event's player markets. Everything in it keeps the event's order of markets. */
export interface PlayerOffer {
  lines: readonly Line[];
  byPlayer: ReadonlyMap<string, LinesByTab>;
  /** For each tab, the type of its first market. */
  typeByTab: ReadonlyMap<StatsTabId, MarketTypeID>;
}

export function playerOffer(
  eventLines: readonly Line[],
  tabOf: (line: Line) => StatsTabId | null | undefined,
  downSources: readonly OddsSource[],
): PlayerOffer {
  const lines: Line[] = [];
  const byPlayer = new Map<string, Map<StatsTabId, Line[]>>();
  const typeByTab = new Map<StatsTabId, MarketTypeID>();

  for (const line of eventLines) {
    const tabId = tabOf(line);
    const playerIds = playerIdsOf(line);
    if (!tabId || playerIds.length === 0 || !isOnOffer(line, downSources)) continue;

    lines.push(line);
    if (!typeByTab.has(tabId)) typeByTab.set(tabId, line.marketType);
    for (const playerId of playerIds) {
      const tabs = byPlayer.get(playerId) ?? new Map<StatsTabId, Line[]>();
      byPlayer.set(playerId, tabs.set(tabId, [...(tabs.get(tabId) ?? []), line]));
    }
  }
  return { lines, byPlayer, typeByTab };
}

/** A market is about the one player that it names, or else about those that it lists. */
export function playerIdsOf({ specifierValues, selections }: Line): string[] {
  if (specifierValues?.player) return [specifierValues.player];
  return selections.filter(({ isPlayer }) => isPlayer).map(({ id }) => id);
}
