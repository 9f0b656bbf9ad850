/*
 * Draws every item in a `ScrollView`, so a place can be measured where a virtual list might have
 * to estimate it. Item wrappers are kept by index and the layout event supplies the visible
 * length; `scrollToIndex` combines both into an offset.
 */
import { Fragment, useImperativeHandle, useRef } from 'react';
import { ScrollView, View, type LayoutChangeEvent } from 'react-native';
import { toElement } from './toElement';
import type { ListHandle, ListProps } from './types';
import { useSheetScrolling } from './useSheetScrolling';

export function PlainList<T>({
  data,
  renderItem,
  keyExtractor,
  ItemSeparatorComponent: Separator,
  ListEmptyComponent,
  horizontal,
  asBottomSheet,
  onLayout,
  ref,
  ...props
}: ListProps<T>) {
  const sheetScrolling = useSheetScrolling(asBottomSheet);
  const scrollView = useRef<ScrollView>(null);
  const items = useRef<(View | null)[]>([]);
  const visibleLength = useRef(0);

  const scrollToOffset: ListHandle['scrollToOffset'] = ({ offset, animated = true }) =>
    scrollView.current?.scrollTo({ [horizontal ? 'x' : 'y']: offset, animated });

  const scrollToIndex: ListHandle['scrollToIndex'] = ({
    index,
    animated = true,
    viewPosition = 0,
  }) => {
    // An index without a mounted wrapper is ignored. The `Fragment` adds no view, so x and y are
    // relative to the scroll content and can serve as offsets.
    items.current[index]?.measure((x, y, width, height) => {
      const [start, length] = horizontal ? [x, width] : [y, height];
      // With 600 visible, an item of 100 at 1000 and `viewPosition` 0.5, this gives 1000 - 500 *
      // 0.5 = 750. Items near the start would give a negative offset, hence the floor of 0.
      const offset = Math.max(0, start - (visibleLength.current - length) * viewPosition);
      scrollToOffset({ offset, animated });
    });
  };
  useImperativeHandle(ref, () => ({
    scrollToIndex,
    scrollToOffset,
    scrollToEnd: (options) => scrollView.current?.scrollToEnd(options),
  }));

  function noteVisibleLength(event: LayoutChangeEvent) {
    // Kept in a ref, as only scrolling reads it and a resize needs no render.
    visibleLength.current = event.nativeEvent.layout[horizontal ? 'width' : 'height'];
    onLayout?.(event);
  }

  return (
    <ScrollView
      {...sheetScrolling}
      {...props}
      ref={scrollView}
      horizontal={horizontal}
      onLayout={noteVisibleLength}
    >
      {data.length === 0 && ListEmptyComponent && toElement(ListEmptyComponent)}
      {data.map((item, index) => (
        <Fragment key={keyExtractor?.(item, index) ?? index}>
          {index > 0 && Separator && <Separator />}
          <View
            collapsable={false}
            className={horizontal ? 'flex-row' : undefined}
            ref={(view) => {
              items.current[index] = view;
            }}
          >
            {renderItem({ item, index })}
          </View>
        </Fragment>
      ))}
    </ScrollView>
  );
}
