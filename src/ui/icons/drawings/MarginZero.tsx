import { Circle, G, Path, Rect } from 'react-native-svg';
import { INK } from '../iconProps';
import { createDrawing } from './createDrawing';

/** "0%" on a yellow tile. */
export const MarginZero = createDrawing({ ink: INK.yellow }, (color) => (
  <>
    <Rect width={24} height={24} rx={5} fill={color} />
    <G fill="none" stroke={INK.navy} strokeLinecap="round">
      <Rect x={4} y={6.5} width={6.5} height={11} rx={3.25} strokeWidth={2.4} />
      <Path d="M20 8l-5.5 8" strokeWidth={1.6} />
    </G>
    <Circle cx={14.9} cy={9} r={1.6} fill={INK.navy} />
    <Circle cx={19.6} cy={15} r={1.6} fill={INK.navy} />
  </>
));
