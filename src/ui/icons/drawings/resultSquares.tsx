/*
 * Builds result icons from one template: a filled square in the caller's colour, with a navy sign
 * on it.
 */
import { Path, Rect } from 'react-native-svg';
import { INK } from '../iconProps';
import { createDrawing } from './createDrawing';

/**
 * `sign` is stroked and never filled, so open paths will do.
 */
const createSquare = (ink: string, sign: string) =>
  createDrawing({ ink }, (color) => (
    <>
      <Rect x={2} y={2} width={20} height={20} rx={5} fill={color} />
      <Path
        d={sign}
        fill="none"
        stroke={INK.navy}
        strokeWidth={2}
        strokeLinecap="round"
        strokeLinejoin="round"
      />
    </>
  ));

/**
 * Pairs after the first `m` are relative lines: from 7.5,12.3 to 10.5,15.3, then up to 16.5,9.
 */
export const CheckSquareIcon = createSquare(INK.green, 'm7.5 12.3 3 3 6-6.3');
export const CloseSquareIcon = createSquare(INK.red, 'm8.5 8.5 7 7m0-7-7 7');
export const ReturnedSquareIcon = createSquare(
  INK.orange,
  'M10 7 7 10l3 3m-3-3h6.5a3.25 3.25 0 0 1 0 6.5H11',
);
/** An arrow into a tray. */
export const TotallyCashedOutIcon = createSquare(
  INK.green,
  'M12 6.5v7m-3-3 3 3 3-3M7 14.5V17h10v-2.5',
);
