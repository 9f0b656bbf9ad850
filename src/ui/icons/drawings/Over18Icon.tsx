import { Circle, G, Path } from 'react-native-svg';
import { INK } from '../iconProps';
import { createDrawing } from './createDrawing';

/** "18+" in a ring. */
export const Over18Icon = createDrawing({ ink: INK.white }, (color) => (
  <G fill="none" stroke={color} strokeWidth={1.4} strokeLinecap="round" strokeLinejoin="round">
    <Circle cx={12} cy={12} r={11} />
    <Path d="M4.8 9.6l1.9-1.4v7.6M16.2 12h3.6M18 10.2v3.6" />
    <Circle cx={11.7} cy={9.9} r={1.75} />
    <Circle cx={11.7} cy={13.75} r={2.1} />
  </G>
));
