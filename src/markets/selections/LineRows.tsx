import type { ReactNode } from 'react';
import { View } from 'react-native';
import { useEvent } from '@/offer/event';
import { useAppSelector } from '@/offer/store';
import type { MarketID, SelectionID } from '@/vocabulary';
import { selectionsOrderedByTypeId } from '../lines/selectors';
import { useLineNames } from '../lines/useNaming';
import { NearRows } from './NearRows';
import { SelectionRow } from './SelectionRow';
import { useRowStyles } from './useRowStyles';

/** A price redraws the caller only when it changes the order. */
export function useOrderedSelectionIds(marketId: MarketID, byPrice = false) {
  const { eventId } = useEvent();
  return useAppSelector((state) => selectionsOrderedByTypeId(state, eventId, marketId, byPrice));
}

interface LineRowsProps {
  marketId: MarketID;
  /** The favourite first. */
  byPrice?: boolean;
  isInTable?: boolean;
  isMarginZero?: boolean;
}

/** All selections of a line, one under the other. */
export function LineRows({ marketId, byPrice, isInTable, isMarginZero }: LineRowsProps) {
  const selectionIds = useOrderedSelectionIds(marketId, byPrice);
  const { selectionNameOf } = useLineNames(marketId);
  return (
    <NearRows>
      {selectionIds.map((selectionId) => (
        <SelectionRow
          key={selectionId}
          marketId={marketId}
          selectionId={selectionId}
          name={selectionNameOf(selectionId)}
          isInTable={isInTable}
          isMarginZero={isMarginZero}
        />
      ))}
    </NearRows>
  );
}

interface LineCellsProps {
  marketId: MarketID;
  selectionIds: readonly SelectionID[];
}

/** Selections of a line, side by side. */
export function LineCells({ marketId, selectionIds }: LineCellsProps) {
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
          name={selectionNameOf(id)}
        />
      ))}
    </SelectionCells>
  );
}

export function SelectionCells({ children }: { children: ReactNode }) {
  return <View style={useRowStyles().cells}>{children}</View>;
}
