import { useState } from 'react';
import { View, type ScrollViewProps } from 'react-native';
import { ScrollArea } from '../scroll-area/ScrollArea';
import { toElement } from '../toElement';
import type { ItemLayout, ListPart } from '../types';
import { useSheetScrolling } from '../useSheetScrolling';
import { AnimatedCell, type CellMotion } from './AnimatedCell';

/** In screens: the visible one and two on each side. React Native's own default is 21. */
const WINDOW_SIZE = 5;

/** What both virtual lists take beside the props of React Native's lists. */
export interface ListBaseProps<T, Data> {
  /** Rows slide to their new places. Decide it once: switching it remounts the list. */
  animatedCells?: boolean | CellMotion<T>;
  /** Found out by the list itself unless given. */
  asBottomSheet?: boolean;
  /** Offsets count from the first row: the list adds its header. */
  getItemLayout?: (data: Data, index: number) => ItemLayout;
  ListHeaderComponent?: ListPart | null;
  horizontal?: boolean | null;
}

/** The props that make React Native's `FlatList` or `SectionList` one of ours. */
export function useListBase<T, Data>({
  animatedCells,
  asBottomSheet,
  getItemLayout,
  ListHeaderComponent,
  horizontal,
}: ListBaseProps<T, Data>) {
  const [headerLength, setHeaderLength] = useState(0);
  const header = ListHeaderComponent ? toElement(ListHeaderComponent) : undefined;

  return {
    ...useSheetScrolling(asBottomSheet),
    horizontal,
    windowSize: WINDOW_SIZE,
    // Android's default detaches rows out of view, which breaks sticky and moving ones.
    removeClippedSubviews: false,
    renderScrollComponent: horizontal ? undefined : renderScrollArea,
    CellRendererComponent: animatedCells ? AnimatedCell : undefined,
    ListHeaderComponent:
      header && getItemLayout ? (
        <View
          onLayout={({ nativeEvent: { layout } }) =>
            setHeaderLength(horizontal ? layout.width : layout.height)
          }
        >
          {header}
        </View>
      ) : (
        header
      ),
    getItemLayout:
      getItemLayout &&
      ((data: Data, index: number) => {
        const layout = getItemLayout(data, index);
        return header ? { ...layout, offset: layout.offset + headerLength } : layout;
      }),
  };
}

// So that `MountWhenNear` and `useIsNear` work in header, rows and footer.
function renderScrollArea(props: ScrollViewProps) {
  return <ScrollArea {...props} />;
}
