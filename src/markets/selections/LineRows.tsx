import { type ReactNode, useState } from 'react';
import { View } from 'react-native';
import { useEvent } from '@/offer/event';
import { useAppSelector } from '@/offer/store';
import type { MarketID, SelectionID } from '@/vocabulary';
import { selectionsOrderedByTypeId } from '../lines/selectors';
import { useLineNames } from '../lines/useNaming';
import { NearRows } from './NearRows';
import { SelectionRow } from './SelectionRow';
import { useRowStyles } from './useRowStyles';

/**
 * By price they stand as they did when the caller mounted: a row must not change places under a
 * finger. What comes later stands last.
 */
export function useOrderedSelectionIds(marketId: MarketID, byPrice = false) {
  const { eventId } = useEvent();
  const ids = useAppSelector((state) =>
    selectionsOrderedByTypeId(state, eventId, marketId, byPrice),
  );
  const [placed, setPlaced] = useState(ids);
  if (!byPrice) return ids;
  const missing = ids.filter((id) => !placed.includes(id));
  if (missing.length > 0) setPlaced([...placed, ...missing]);
  return placed.filter((id) => ids.includes(id));
}

interface LineRowsProps {
  marketId: MarketID;
  /** The favourite first. */
  byPrice?: boolean;
  isInTable?: boolean;
  isMarginZero?: boolean;
  /** Shortens what is shown, for a place that says the rest. A screen reader gets the whole name. */
  shorten?: (name: string) => string;
}

/** All selections of a line, one under the other. */
export function LineRows({ marketId, byPrice, shorten, ...row }: LineRowsProps) {
  const selectionIds = useOrderedSelectionIds(marketId, byPrice);
  const { selectionNameOf } = useLineNames(marketId);
  return (
    <NearRows>
      {selectionIds.map((selectionId) => (
        <SelectionRow
          key={selectionId}
          marketId={marketId}
          selectionId={selectionId}
          {...namesOf(selectionNameOf(selectionId), shorten)}
          {...row}
        />
      ))}
    </NearRows>
  );
}

interface LineCellsProps extends Pick<LineRowsProps, 'marketId' | 'shorten'> {
  selectionIds: readonly SelectionID[];
}

/** Selections of a line, side by side. */
export function LineCells({ marketId, selectionIds, shorten }: LineCellsProps) {
  const { selectionNameOf } = useLineNames(marketId);
  if (selectionIds.length === 0) return null;
  return (
    <SelectionCells>
      {selectionIds.map((id) => (
        <SelectionRow
          key={id}
          isCell
          marketId={marketId}
          selectionId={id}
          {...namesOf(selectionNameOf(id), shorten)}
        />
      ))}
    </SelectionCells>
  );
}

const namesOf = (name: string, shorten: LineRowsProps['shorten']) => ({
  name: shorten?.(name) ?? name,
  spokenName: name,
});

export function SelectionCells({ children }: { children: ReactNode }) {
  return <View style={useRowStyles().cells}>{children}</View>;
}
