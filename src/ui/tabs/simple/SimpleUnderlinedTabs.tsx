import { List, type ListProps } from '@/kit/lists';

/** A plain row of text tabs. The screen renders each as a `SimpleUnderlinedTabItem`. */
export function SimpleUnderlinedTabs<T>({ contentContainerStyle, ...list }: ListProps<T>) {
  if (list.data.length === 0) return null;
  return (
    <List
      asFlatList
      horizontal
      role="tablist"
      {...list}
      contentContainerStyle={[{ gap: 24 }, contentContainerStyle]}
    />
  );
}
