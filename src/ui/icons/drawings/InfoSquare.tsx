import { G, Path, Rect } from 'react-native-svg';
import { INK } from '../iconProps';
import { createDrawing } from './createDrawing';

export const InfoSquare = createDrawing({ ink: INK.muted }, (color) => (
  <G fill="none" stroke={color} strokeWidth={1.75} strokeLinecap="round">
    <Rect x={3} y={3} width={18} height={18} rx={5} />
    <Path d="M12 11.5v5M12 7.75v.25" />
  </G>
));
