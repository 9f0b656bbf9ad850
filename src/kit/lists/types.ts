import type { ComponentType, ReactElement, Ref } from 'react';
import type { ScrollViewProps } from 'react-native';

export type ListPart = ComponentType | ReactElement;

export interface ItemLayout {
  length: number;
  offset: number;
  index: number;
}

export interface ListHandle {
  /** `viewPosition` 0 puts the item at the start, 0.5 in the middle, 1 at the end. */
  scrollToIndex(target: { index: number; animated?: boolean; viewPosition?: number }): void;
  scrollToOffset(target: { offset: number; animated?: boolean }): void;
  scrollToEnd(options?: { animated?: boolean }): void;
}

export interface ListProps<T> extends Omit<ScrollViewProps, 'children'> {
  data: readonly T[];
  renderItem: (info: { item: T; index: number }) => ReactElement | null;
  keyExtractor?: (item: T, index: number) => string;
  /** Renders only the items near the visible area. Without it all render. */
  asFlatList?: boolean;
  asBottomSheet?: boolean;
  ItemSeparatorComponent?: ComponentType;
  ListEmptyComponent?: ListPart;
  getItemLayout?: (data: unknown, index: number) => ItemLayout;
  ref?: Ref<ListHandle>;
}
