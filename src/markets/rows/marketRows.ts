import type { Language } from '@/app/i18n';
import type { BetSlipAvailableMarket } from '@/betslip/model';
import type { MarketType } from '@/offer/market-types';
import { isDownFeedSource } from '@/offer/store';
import type { MarketTypeID, OddsSource } from '@/vocabulary';
import { filterBetBuilderMarkets } from '../lines/betBuilderLines';
import { isVisible, type Line, matchesSearch } from '../lines/line';
import { parseGroupedMarkets, STRATEGY, type Strategy, strategyOf } from './strategyOf';

export interface MarketRow {
  marketType: MarketType;
  strategy: Strategy;
  /** The types of the group that this row draws, also those without markets. */
  members: MarketTypeID[];
  isOpen: boolean;
  isPinned: boolean;
}

export interface RowsInput {
  lines: readonly Line[];
  getMarketTypeById: (id: MarketTypeID) => MarketType | undefined;
  downSources: readonly OddsSource[];
  /** The types of the filter tab; none narrows nothing. */
  filterMarketTypes?: readonly MarketTypeID[] | null;
  searchText: string;
  language: Language;
  pinnedMarketTypes: readonly MarketTypeID[];
  /** Given in bet-builder mode. */
  betBuilderOffer?: readonly BetSlipAvailableMarket[];
  isOutrightList?: boolean;
  /** Without it all rows start open. */
  initOpenMarketsNumber?: number;
}

/** The rows of an event's markets list: which, in what order, drawn how, open or closed. */
export function marketRows(input: RowsInput): MarketRow[] {
  const { getMarketTypeById, pinnedMarketTypes, betBuilderOffer } = input;
  const isBetBuilder = betBuilderOffer !== undefined;
  const ids = listedTypeIds(input);
  const openCount = openCountOf(input, ids);

  const rows = ids.flatMap((id, position) => {
    const marketType = getMarketTypeById(id);
    if (!marketType) return [];
    return {
      marketType,
      strategy: strategyOf(marketType, isBetBuilder),
      members: parseGroupedMarkets(marketType),
      isOpen: position < openCount,
      isPinned: pinnedMarketTypes.includes(id),
    };
  });

  // All player markets share one block, and all members of a group one row.
  const topPlayerRow = rows.find(({ strategy }) => strategy === STRATEGY.TOP_PLAYER);
  const withRow = new Set(rows.map(({ marketType }) => marketType._id));
  return rows.filter((row) =>
    row.strategy === STRATEGY.TOP_PLAYER ? row === topPlayerRow : isGroupOwner(row, withRow),
  );
}

/** How many rows start open. The pinned ones, which lead, come on top of the number asked for. */
export function openCountOf(input: RowsInput, listedIds: readonly MarketTypeID[]): number {
  const { pinnedMarketTypes, betBuilderOffer, initOpenMarketsNumber } = input;
  if (!initOpenMarketsNumber) return Infinity;
  if (betBuilderOffer) return initOpenMarketsNumber;
  return initOpenMarketsNumber + listedIds.filter((id) => pinnedMarketTypes.includes(id)).length;
}

/** Pinned types first, in the order of pinning; then the others in the order of their markets. */
export function listedTypeIds(input: RowsInput): MarketTypeID[] {
  const { filterMarketTypes, searchText, language, betBuilderOffer } = input;
  const onOffer = input.lines.filter(
    (line) =>
      isVisible(line, input.isOutrightList) &&
      !isDownFeedSource(input.downSources, line.oddsSource) &&
      (!filterMarketTypes?.length || filterMarketTypes.includes(line.marketType)),
  );
  const found = typesOf(onOffer.filter((line) => matchesSearch(line, searchText, language)));
  const ordered = new Set([...input.pinnedMarketTypes.filter((id) => found.has(id)), ...found]);
  if (!betBuilderOffer) return [...ordered];
  const buildable = typesOf(filterBetBuilderMarkets(onOffer, betBuilderOffer));
  return [...ordered].filter((id) => buildable.has(id));
}

const typesOf = (lines: readonly Line[]) => new Set(lines.map((line) => line.marketType));

/** The first member that is listed, so that a group outlives the markets of its first one. */
function isGroupOwner({ marketType, members }: MarketRow, listedIds: ReadonlySet<MarketTypeID>) {
  return members.length === 0 || members.find((id) => listedIds.has(id)) === marketType._id;
}
