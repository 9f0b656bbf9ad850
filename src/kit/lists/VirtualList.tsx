import { useImperativeHandle, useRef } from 'react';
import { FlatList } from 'react-native';
import type { ListProps } from './types';

export function VirtualList<T>({ ref, ...props }: ListProps<T>) {
  const list = useRef<FlatList<T>>(null);

  useImperativeHandle(ref, () => ({
    scrollToIndex(target) {
      if (target.index >= 0 && target.index < props.data.length)
        list.current?.scrollToIndex(target);
    },
  }));

  return (
    <FlatList
      {...props}
      ref={list}
      // Without `getItemLayout` the place of an item that was never drawn can only be estimated.
      onScrollToIndexFailed={({ index, averageItemLength }) =>
        list.current?.scrollToOffset({ offset: index * averageItemLength })
      }
    />
  );
}
