/*
 * Sorts the selections of totals lines into unders and overs for the tabs of a player's card. Each
 * source of the side is tried just when the one before it gave none, and a selection without any
 * is left out of both tabs.
 */
import { ownValue } from '@/kit/data';
import type { MarketType } from '@/offer/market-types';
import type { Line, LineSelection } from '../lines/line';

export const TOTALS_TABS = ['under', 'over'] as const;
export type Side = (typeof TOTALS_TABS)[number];

const OVER = /over|powyżej|powyzej|ponad/i;
const UNDER = /under|poniżej|ponizej/i;

export const isTotalsGroupableMarket = (line: Line) => line.id.includes('#total=');

/** The feed has no field for it. The dictionary is asked first, then the kind, then the name. */
export function getSelectionSide(selection: LineSelection, type: MarketType): Side | undefined {
  const entry = ownValue(type.selections, selection.id);
  return (
    sideByName(entry?.name, entry?.lc) ??
    sideByKind(selection) ??
    sideByName(selection.name?.name, selection.name?.localizedName)
  );
}

/** For each line that has one, its selection on that side. */
export function rowsOfSide(lines: readonly Line[], side: Side, type: MarketType) {
  return lines.flatMap(({ id: marketId, selections }) => {
    // The first match is taken, so a line gives at most one row to a tab.
    const selection = selections.find((one) => getSelectionSide(one, type) === side);
    return selection ? { marketId, selectionId: selection.id } : [];
  });
}

function sideByName(name?: string | null, translations?: object | null): Side | undefined {
  // The name and all its translations are searched as one text, so a side named in a single
  // language is enough.
  const text = [name, ...Object.values(translations ?? {})].join(' ');
  if (OVER.test(text)) return 'over';
  return UNDER.test(text) ? 'under' : undefined;
}

function sideByKind({ typeId, ordinal }: LineSelection): Side | undefined {
  // Tested before the unders, so ordinal 0 makes an over even of kind 13.
  if (typeId === '12' || ordinal === 0) return 'over';
  return typeId === '13' || ordinal === 1 ? 'under' : undefined;
}
