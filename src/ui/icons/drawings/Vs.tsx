import { G, Path } from 'react-native-svg';
import { INK } from '../iconProps';
import { createDrawing } from './createDrawing';

/** "VS", split by a bolt of lightning. */
export const Vs = createDrawing({ ink: INK.white, size: [27, 43] }, (color) => (
  <>
    <Path d="M20.5 0L11.4 22.5l2 .3L6.5 43l9.1-22.5-2-.3z" fill={INK.yellow} />
    <G fill="none" stroke={color} strokeWidth={2.6} strokeLinecap="round" strokeLinejoin="round">
      <Path d="M2.4 12.5l1.8 11.5 7-11.5" />
      <Path d="M25.4 20.6c-2-1.9-6.8-1.5-6.8 1.3 0 3.2 5.8 2.2 5.4 5.7-.4 3.3-6 3.7-8 1.5" />
    </G>
  </>
));
