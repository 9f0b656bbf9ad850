import type { Language } from '@/app/i18n';
import type { BetSlipAvailableMarket } from '@/betslip/model';
import { groupBy } from '@/kit/data';
import type { MarketType } from '@/offer/market-types';
import type { FixturePlayer } from '@/offer/records';
import type { MarketTypeID, OddsSource } from '@/vocabulary';
import { filterBetBuilderMarkets } from '../lines/betBuilderLines';
import { containsText, isOnOffer, type Line, matchesSearch } from '../lines/line';
import { scorersOf } from '../lines/scorers';
import { playerIdsOf } from '../top-player/offer/playerOffer';
import { cardTitle } from './cardTitle';
import { parseGroupedMarkets, STRATEGY, type Strategy, strategyOf } from './strategyOf';

export interface MarketRow {
  marketType: MarketType;
  strategy: Strategy;
  /** The types of the group that this row renders, also those without markets. */
  members: MarketTypeID[];
  isOpen: boolean;
  isPinned: boolean;
  /** Leaves out suspended lines, as its list does. */
  isOutrightList: boolean;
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
  /** Those that the event names. */
  players: readonly FixturePlayer[];
  /** Without it all rows start open. */
  initOpenMarketsNumber?: number;
}

/** The rows of an event's markets list: which, in what order, rendered how, open or closed. */
export function marketRows(input: RowsInput): MarketRow[] {
  const { getMarketTypeById, betBuilderOffer, isOutrightList = false } = input;
  const isBetBuilder = betBuilderOffer !== undefined;
  const ids = renderedTypeIds(input);
  const openCount = openCountOf(input, ids);

  const rows = ids.flatMap((id, position) => {
    const marketType = getMarketTypeById(id);
    if (!marketType) return [];
    return {
      marketType,
      strategy: strategyOf(marketType, isBetBuilder),
      members: parseGroupedMarkets(marketType),
      isOpen: position < openCount,
      isPinned: isPinned(input, id),
      isOutrightList,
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
  const { betBuilderOffer, initOpenMarketsNumber } = input;
  if (!initOpenMarketsNumber) return Infinity;
  if (betBuilderOffer) return initOpenMarketsNumber;
  return initOpenMarketsNumber + listedIds.filter((id) => isPinned(input, id)).length;
}

/**
 * The types that the list of all markets shows: those that the dictionary knows, and player markets
 * only if there are players in them.
 */
export function renderedTypeIds(input: RowsInput): MarketTypeID[] {
  const canRender = (line: Line) => {
    const type = input.getMarketTypeById(line.marketType);
    if (!type) return false;
    const strategy = strategyOf(type, input.betBuilderOffer !== undefined);
    if (strategy === STRATEGY.GOAL_SCORER) return scorersOf(line, input.players).size > 0;
    const isInBlock = strategy === STRATEGY.TOP_PLAYER;
    return !isInBlock || (input.players.length > 0 && playerIdsOf(line).length > 0);
  };
  return listedTypeIds({ ...input, lines: input.lines.filter(canRender) });
}

/** Pinned types first, in the order of pinning; then the others in the order of their markets. */
export function listedTypeIds(input: RowsInput): MarketTypeID[] {
  const { filterMarketTypes, betBuilderOffer } = input;
  const onOffer = input.lines.filter(
    (line) =>
      isOnOffer(line, input.downSources, input.isOutrightList) &&
      (!filterMarketTypes?.length || filterMarketTypes.includes(line.marketType)),
  );
  const found = foundTypeIds(input, onOffer);
  const pinned = found
    .filter((id) => isPinned(input, id))
    .sort((a, b) => pinPlaceOf(input, a) - pinPlaceOf(input, b));
  const ordered = [...new Set([...pinned, ...found])];
  if (!betBuilderOffer) return ordered;
  const buildable = typesOf(filterBetBuilderMarkets(onOffer, betBuilderOffer));
  return ordered.filter((id) => buildable.has(id));
}

/** By the names of their lines, and by the title of their card. */
function foundTypeIds(input: RowsInput, lines: readonly Line[]): MarketTypeID[] {
  const { searchText, language, getMarketTypeById, betBuilderOffer } = input;
  if (!searchText.trim()) return [...typesOf(lines)];

  const byType = groupBy(lines, ({ marketType }) => marketType);
  function titleOf(id: MarketTypeID, own: readonly Line[]) {
    const type = getMarketTypeById(id);
    if (!type) return undefined;
    const members = parseGroupedMarkets(type).filter((member) => byType.has(member));
    const marketType = getMarketTypeById(members[0] ?? id) ?? type;
    const strategy = strategyOf(type, betBuilderOffer !== undefined);
    return cardTitle({ marketType, strategy, lines: own, members }, input);
  }
  return [...byType]
    .filter(
      ([id, own]) =>
        own.some((line) => matchesSearch(line, searchText, language)) ||
        containsText(titleOf(id, own) ?? '', searchText),
    )
    .map(([id]) => id);
}

const typesOf = (lines: readonly Line[]) => new Set(lines.map((line) => line.marketType));

/** Where the first pin of the type or of its group stands among the pins. */
function pinPlaceOf({ pinnedMarketTypes, getMarketTypeById }: RowsInput, id: MarketTypeID) {
  const type = getMarketTypeById(id);
  const pinnable = type ? [id, ...parseGroupedMarkets(type)] : [id];
  return pinnedMarketTypes.findIndex((pinnedId) => pinnable.includes(pinnedId));
}

const isPinned = (input: RowsInput, id: MarketTypeID) => pinPlaceOf(input, id) >= 0;

/** The first member that is listed, so that a group outlives the markets of its first one. */
function isGroupOwner({ marketType, members }: MarketRow, listedIds: ReadonlySet<MarketTypeID>) {
  return members.length === 0 || members.find((id) => listedIds.has(id)) === marketType._id;
}
