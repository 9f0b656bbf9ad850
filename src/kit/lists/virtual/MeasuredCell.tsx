import { createContext, use, useLayoutEffect, useRef } from 'react';
import { type LayoutChangeEvent, type LayoutRectangle, View } from 'react-native';
import { AnimatedCell, type CellProps } from './AnimatedCell';
import type { RowHeights } from './rowHeights';

/** A list creates its cells itself, so this can reach them only by context. */
export const RowHeightsContext = createContext<RowHeights | undefined>(undefined);

export function MeasuredCell({ index, style, children }: CellProps) {
  return (
    <View style={style} onLayout={useMeasuring(index)}>
      {children}
    </View>
  );
}

export function MeasuredAnimatedCell(props: CellProps) {
  return <AnimatedCell {...props} onLayout={useMeasuring(props.index)} />;
}

/** The browser gives no size at all to what lies on a covered screen. */
export const isHidden = ({ width, height }: Pick<LayoutRectangle, 'width' | 'height'>) =>
  width === 0 && height === 0;

function useMeasuring(index: number) {
  const rows = use(RowHeightsContext);
  const last = useRef<{ index: number; height?: number }>({ index });

  // A row that moves to another index gets no layout event, so its known height is reported here.
  useLayoutEffect(() => {
    last.current.index = index;
    if (last.current.height !== undefined) rows?.measured(index, last.current.height);
  }, [rows, index]);

  return ({ nativeEvent: { layout } }: LayoutChangeEvent) => {
    if (isHidden(layout)) return;
    last.current.height = layout.height;
    rows?.measured(last.current.index, layout.height);
  };
}
