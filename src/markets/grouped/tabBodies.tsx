/*
 * Holds the bodies that a grouped card can show under its active tab. Each takes the lines of the
 * tab's market type and draws them either as a row per selection or as a row of cells per line.
 * Selection names are shortened by the tab's title in both forms.
 */
import { useMarketTypes } from '@/offer/market-types';
import type { MarketID } from '@/vocabulary';
import { sortBySpecifier } from '../lines/ordering';
import { useMarketLines } from '../lines/useMarketLines';
import { LineCells, LineRows, useOrderedSelectionIds } from '../selections/LineRows';
import { type GroupedMarketTab, nameUnderTab, orderUnderOverSelectionIds } from './groupTabs';

interface Props {
  tab: GroupedMarketTab;
}

/** Every selection of every line in a row of its own. */
export function GroupedMarketsMarketsList({ tab }: Props) {
  return useMarketLines(tab.marketTypeId).map(({ id }) => (
    <LineRows key={id} marketId={id} isInTable shorten={(name) => nameUnderTab(name, tab.title)} />
  ));
}

/** A row for each line, the lowest total or handicap first. */
export function GroupedMarketsInlineMarketsList({ tab }: Props) {
  return sortBySpecifier(useMarketLines(tab.marketTypeId), 'total', 'hcp').map(({ id }) => (
    <GroupedMarketsInlineSelectionRow key={id} marketId={id} tab={tab} />
  ));
}

/** A row for each line, in the feed's order. */
export function GroupedSelectionsList({ tab }: Props) {
  return useMarketLines(tab.marketTypeId).map(({ id }) => (
    <GroupedMarketsInlineSelectionRow key={id} marketId={id} tab={tab} />
  ));
}

/**
 * Serves tabs with and without a list of allowed selections; an empty list would hide everything.
 */
function GroupedMarketsInlineSelectionRow({ marketId, tab }: Props & { marketId: MarketID }) {
  const marketType = useMarketTypes().getMarketTypeById(tab.marketTypeId);
  const ids = useOrderedSelectionIds(marketId);
  if (!marketType) return null;
  // Ordering looks at the whole line before the tab cuts it. Only a line of exactly two selections
  // can be turned to under, over; one of six that the tab cuts to two keeps its order.
  const shown = orderUnderOverSelectionIds(marketType, ids).filter(
    (id) => tab.allowedSelectionIds?.includes(id) ?? true,
  );
  return (
    <LineCells
      marketId={marketId}
      selectionIds={shown}
      shorten={(name) => nameUnderTab(name, tab.title)}
    />
  );
}
