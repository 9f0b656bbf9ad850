import { type ReactElement, use, useState } from 'react';
import { View, type ScrollViewProps } from 'react-native';
import { reportsMoves } from '@/platform/lists';
import { ScrollArea } from '../scroll-area/ScrollArea';
import { toElement } from '../toElement';
import type { ItemLayout, ListPart } from '../types';
import { useSheetScrolling } from '../useSheetScrolling';
import {
  AnimatedCell,
  type CellMotion,
  CellMotionScope,
  ScrollNoticeContext,
} from './AnimatedCell';
import { isHidden, MeasuredAnimatedCell, MeasuredCell, RowHeightsContext } from './MeasuredCell';
import { createRowHeights } from './rowHeights';

/** In screens: the visible one and two on each side. React Native's own default is 21. */
const WINDOW_SIZE = 5;

/** What both virtual lists take beside the props of React Native's lists. */
export interface ListBaseProps<T, Data> {
  /** Rows slide to their new places. Decide it once: switching it remounts the list. */
  animatedCells?: boolean | CellMotion<T>;
  /** Found out by the list itself unless given. */
  asBottomSheet?: boolean;
  /** For rows of about one height: the list has its whole length before they render. Read once. */
  estimatedItemHeight?: number;
  /** Offsets count from the first row: the list adds its header. */
  getItemLayout?: (data: Data, index: number) => ItemLayout;
  ListHeaderComponent?: ListPart | null;
  horizontal?: boolean | null;
}

/** The props that make React Native's `FlatList` or `SectionList` one of ours, and its contexts. */
export function useListBase<T, Data>({
  animatedCells,
  asBottomSheet,
  estimatedItemHeight,
  getItemLayout,
  ListHeaderComponent,
  horizontal,
}: ListBaseProps<T, Data>) {
  const [rows] = useState(() => createRowHeights(estimatedItemHeight));
  const [headerLength, setHeaderLength] = useState(0);
  const header = ListHeaderComponent ? toElement(ListHeaderComponent) : undefined;

  // React Native's list learns where its rows lie from layout events. Where a row that only moves
  // sends none, as in a browser, the rows are measured here.
  const measuresRows =
    !getItemLayout && !horizontal && (estimatedItemHeight !== undefined || !reportsMoves);
  const layoutOf = measuresRows ? rows.getItemLayout : getItemLayout;
  const cells = measuresRows ? MEASURED_CELLS : CELLS;

  const baseProps = {
    ...useSheetScrolling(asBottomSheet),
    horizontal,
    windowSize: WINDOW_SIZE,
    // Android's default detaches rows out of view, which breaks sticky and moving ones.
    removeClippedSubviews: false,
    renderScrollComponent: horizontal ? undefined : renderScrollArea,
    CellRendererComponent: animatedCells ? cells.animated : cells.still,
    ListHeaderComponent:
      header && layoutOf ? (
        <View
          onLayout={({ nativeEvent: { layout } }) => {
            if (!isHidden(layout)) setHeaderLength(horizontal ? layout.width : layout.height);
          }}
        >
          {header}
        </View>
      ) : (
        header
      ),
    getItemLayout:
      layoutOf &&
      ((data: Data, index: number) => {
        const layout = layoutOf(data, index);
        return header ? { ...layout, offset: layout.offset + headerLength } : layout;
      }),
  };

  const withContexts = (list: ReactElement) => (
    <RowHeightsContext value={rows}>
      <CellMotionScope motion={animatedCells}>{list}</CellMotionScope>
    </RowHeightsContext>
  );

  return { baseProps, withContexts };
}

const CELLS = { still: undefined, animated: AnimatedCell };
const MEASURED_CELLS = { still: MeasuredCell, animated: MeasuredAnimatedCell };

// So that `MountWhenNear` and `useIsNear` work in header, rows and footer.
function renderScrollArea(props: ScrollViewProps) {
  return <ListScrollArea {...props} />;
}

function ListScrollArea({ onScroll, ...props }: ScrollViewProps) {
  const noteScroll = use(ScrollNoticeContext);
  const scroll: typeof onScroll = (event) => {
    // The browser tells the end of a scroll late, perhaps only when the list lies covered at place 0.
    if (isHidden(event.nativeEvent.layoutMeasurement)) return;
    noteScroll?.();
    onScroll?.(event);
  };
  return <ScrollArea {...props} onScroll={scroll} />;
}
