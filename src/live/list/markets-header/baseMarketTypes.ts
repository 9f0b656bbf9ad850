import type { Language } from '@/app/i18n';
import { getActiveMarket, getActiveMarketName, getSelectionLabel } from '@/event-items';
import type { MarketType, MarketTypes } from '@/offer/market-types';
import type { MarketTypeID, SelectionID } from '@/vocabulary';
import type { PlacedEvents } from '../../event-place/events';
import { selectionOrderOf } from '../../event-place/selectors';

/** A market that the list can show. Types that are called the same count as one. */
export interface BaseMarketType {
  marketName: string;
  /** Those of the dictionary, which hold where the market has no lines. */
  selectionNames: string[];
  marketOrder: number;
  marketTypeIds: Set<MarketTypeID>;
  selectionIdsByType: Map<MarketTypeID, SelectionID[]>;
  /** The names of the selections, by line. Empty for a market without lines. */
  totals: Map<string, string[]>;
}

interface TypeInfo {
  language: Language;
  marketName: string;
  normalizedName: string;
  selectionIds: SelectionID[];
  selectionNames: string[];
}

// Reading a name's template costs far more than all else here, and hundreds of events share a type.
const typeInfos = new WeakMap<MarketType, TypeInfo>();

/** The form in which the names of markets are compared. */
export const normalizeString = (text: string) => text.toLowerCase().replace(/\s/g, '-');

export function baseMarketTypesOf(
  events: PlacedEvents,
  dictionary: MarketTypes | undefined,
  language: Language,
): BaseMarketType[] {
  const byName = new Map<string, BaseMarketType>();

  for (const { markets } of events.values()) {
    for (const market of markets?.values() ?? []) {
      const { marketId, marketTypeId, marketOrder, specifierValues } = market;
      if (!marketId || !marketTypeId || !marketOrder) continue;
      const type = dictionary?.get(marketTypeId);
      const info = type && getMarketTypeInfo(type, language);
      if (!info?.marketName) continue;

      const record: BaseMarketType = byName.get(info.normalizedName) ?? {
        marketName: info.marketName,
        selectionNames: info.selectionNames,
        marketOrder,
        marketTypeIds: new Set(),
        selectionIdsByType: new Map(),
        totals: new Map(),
      };
      record.marketTypeIds.add(marketTypeId);
      record.selectionIdsByType.set(marketTypeId, info.selectionIds);
      byName.set(info.normalizedName, record);

      const total = specifierValues?.total;
      if (!total) continue;
      // A missing name keeps its place, or the next one would stand over the wrong button.
      const known = record.totals.get(total);
      const names = selectionOrderOf(market, info.selectionIds).map(
        (id, at) =>
          market.selections?.data.get(id)?.selectionName ||
          known?.[at] ||
          (type && getSelectionLabel(type, id, specifierValues, language)) ||
          total,
      );
      record.totals.set(total, names);
    }
  }
  return [...byName.values()].sort((a, b) => a.marketOrder - b.marketOrder);
}

function getMarketTypeInfo(type: MarketType, language: Language): TypeInfo {
  const known = typeInfos.get(type);
  if (known?.language === language) return known;

  const marketName = getActiveMarketName(type, language);
  const info = {
    language,
    marketName,
    normalizedName: normalizeString(marketName),
    selectionIds: Object.keys(type.selections),
    selectionNames: getActiveMarket(type, language),
  };
  typeInfos.set(type, info);
  return info;
}
