/*
 * Draws either all items or only those near the visible area. `getItemLayout` is taken out so that
 * it reaches the virtual list alone.
 */
import { PlainList } from './PlainList';
import type { ListProps } from './types';
import { VirtualList } from './virtual/VirtualList';

export function List<T>({ asFlatList, getItemLayout, ...props }: ListProps<T>) {
  return asFlatList ? (
    <VirtualList {...props} getItemLayout={getItemLayout} />
  ) : (
    <PlainList {...props} />
  );
}

export function HorizontalList<T>(props: ListProps<T>) {
  // Callers can override the indicator, but not `horizontal`, which comes after their props.
  return <List showsHorizontalScrollIndicator={false} {...props} horizontal />;
}
