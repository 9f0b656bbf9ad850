import { useId, useState } from 'react';
import { Defs, LinearGradient, Rect, Stop, Svg } from 'react-native-svg';
import { Box } from '@/kit/ui';

interface Props {
  from: string;
  to: string;
  /** With 0 the ground fades out there, and shows what lies under it. */
  fromOpacity?: number;
  toOpacity?: number;
  towards: 'right' | 'bottom';
  /** The share of the way at which `to` is reached. */
  end?: number;
}

/**
 * The ground of its parent. Measured, because Android does not stretch an SVG again when its size
 * changes.
 */
export function GradientFill(props: Props) {
  const { from, to, fromOpacity = 1, toOpacity = 1, towards, end = 1 } = props;
  const [{ width, height }, setSize] = useState({ width: 0, height: 0 });
  const id = `gradient-${useId().replace(/\W/g, '')}`;
  const [x2, y2] = towards === 'right' ? [1, 0] : [0, 1];

  return (
    <Box
      aria-hidden
      className="absolute inset-0"
      onLayout={(event) => setSize(event.nativeEvent.layout)}
    >
      {width > 0 && (
        <Svg width={width} height={height}>
          <Defs>
            <LinearGradient id={id} x1={0} y1={0} x2={x2} y2={y2}>
              <Stop offset={0} stopColor={from} stopOpacity={fromOpacity} />
              <Stop offset={end} stopColor={to} stopOpacity={toOpacity} />
            </LinearGradient>
          </Defs>
          <Rect width={width} height={height} fill={`url(#${id})`} />
        </Svg>
      )}
    </Box>
  );
}
