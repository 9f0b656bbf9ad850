/*
 * Draws two letters in a tinted frame, all in one colour.
 */
import { G, Path, Rect } from 'react-native-svg';
import { INK } from '../iconProps';
import { createDrawing } from './createDrawing';

/**
 * One stroke from the middle of the stem; `H${x}` returns to it, so letters can be joined into one
 * path.
 */
const letterB = (x: number) => `M${x} 8h3.5a2 2 0 0 1 0 4H${x}V4h3a2 2 0 0 1 0 4`;

/** "BB" in a frame: the event offers the bet builder. */
export const BetBuilderOnListIcon = createDrawing({ ink: INK.yellow, size: [32, 16] }, (color) => (
  <G fill="none" stroke={color} strokeLinejoin="round">
    <Rect x={0.5} y={0.5} width={31} height={15} rx={4} fill={color} fillOpacity={0.15} />
    <Path d={letterB(9) + letterB(17.5)} strokeWidth={1.6} />
  </G>
));
