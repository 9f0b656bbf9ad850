import { useIsInBottomSheet } from '../ui';
import { PlainList } from './PlainList';
import type { ListProps } from './types';
import { VirtualList } from './VirtualList';

// In a sheet the list takes a drag before the sheet does, and a press counts with the keyboard up.
const IN_SHEET = { nestedScrollEnabled: true, keyboardShouldPersistTaps: 'handled' } as const;

export function List<T>({ asFlatList, asBottomSheet, getItemLayout, ...props }: ListProps<T>) {
  const isInBottomSheet = useIsInBottomSheet();
  const sheetProps = (asBottomSheet ?? isInBottomSheet) ? IN_SHEET : undefined;
  return asFlatList ? (
    <VirtualList {...sheetProps} {...props} getItemLayout={getItemLayout} />
  ) : (
    <PlainList {...sheetProps} {...props} />
  );
}

export function HorizontalList<T>(props: ListProps<T>) {
  return <List showsHorizontalScrollIndicator={false} {...props} horizontal />;
}
