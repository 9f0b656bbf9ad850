import { useImperativeHandle, useRef, type Ref } from 'react';
import { FlatList, type FlatListProps } from 'react-native';
import type { ListHandle } from '../types';
import { useListBase, type ListBaseProps } from './useListBase';

export interface VirtualListProps<T>
  extends
    ListBaseProps<T, unknown>,
    Omit<FlatListProps<T>, keyof ListBaseProps<T, unknown> | 'data'> {
  data: readonly T[];
  /** Of every row, its separator included (the width in a horizontal list). Spares measuring. */
  itemHeight?: number;
  ref?: Ref<ListHandle>;
}

/** Keeps only the rows within a few screens of the visible area mounted. */
export function VirtualList<T>({
  ref,
  itemHeight,
  getItemLayout,
  animatedCells,
  asBottomSheet,
  estimatedItemHeight,
  ListHeaderComponent,
  horizontal,
  ...props
}: VirtualListProps<T>) {
  const list = useRef<FlatList<T>>(null);
  const { baseProps, withContexts } = useListBase({
    animatedCells,
    asBottomSheet,
    estimatedItemHeight,
    ListHeaderComponent,
    horizontal,
    getItemLayout: itemHeight === undefined ? getItemLayout : getFixedLayout(itemHeight),
  });

  useImperativeHandle(ref, () => ({
    scrollToIndex(target) {
      if (target.index >= 0 && target.index < props.data.length)
        list.current?.scrollToIndex(target);
    },
    scrollToOffset: (target) => list.current?.scrollToOffset(target),
    scrollToEnd: (options) => list.current?.scrollToEnd(options),
  }));

  return withContexts(
    <FlatList
      {...baseProps}
      // Without fixed heights the place of a row that has never rendered can only be estimated.
      onScrollToIndexFailed={({ index, averageItemLength }) =>
        list.current?.scrollToOffset({ offset: index * averageItemLength })
      }
      {...props}
      ref={list}
    />,
  );
}

function getFixedLayout(length: number) {
  return (_data: unknown, index: number) => ({ length, offset: length * index, index });
}
