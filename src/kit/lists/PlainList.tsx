import {
  Fragment,
  useImperativeHandle,
  useRef,
  type ComponentType,
  type ReactElement,
  isValidElement,
} from 'react';
import { ScrollView, View, type LayoutChangeEvent } from 'react-native';
import type { ListHandle, ListProps } from './types';

export function PlainList<T>({
  data,
  renderItem,
  keyExtractor,
  ItemSeparatorComponent: Separator,
  ListEmptyComponent,
  horizontal,
  onLayout,
  ref,
  ...props
}: ListProps<T>) {
  const scrollView = useRef<ScrollView>(null);
  const items = useRef<(View | null)[]>([]);
  const visibleLength = useRef(0);

  const scrollToIndex: ListHandle['scrollToIndex'] = ({
    index,
    animated = true,
    viewPosition = 0,
  }) => {
    items.current[index]?.measure((x, y, width, height) => {
      const [start, length] = horizontal ? [x, width] : [y, height];
      const offset = Math.max(0, start - (visibleLength.current - length) * viewPosition);
      scrollView.current?.scrollTo({ [horizontal ? 'x' : 'y']: offset, animated });
    });
  };
  useImperativeHandle(ref, () => ({ scrollToIndex }));

  function noteVisibleLength(event: LayoutChangeEvent) {
    visibleLength.current = event.nativeEvent.layout[horizontal ? 'width' : 'height'];
    onLayout?.(event);
  }

  return (
    <ScrollView {...props} ref={scrollView} horizontal={horizontal} onLayout={noteVisibleLength}>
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

function toElement(Content: ComponentType | ReactElement) {
  return isValidElement(Content) ? Content : <Content />;
}
