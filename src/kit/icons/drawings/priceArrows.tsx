import { Path } from 'react-native-svg';
import { INK } from '../iconProps';
import { createDrawing } from './createDrawing';

// One bare path each: these come and go with every change of a price.
export const IncreaseArrowIcon = createDrawing({ ink: INK.green }, (color) => (
  <Path d="M12 6l7 11H5z" fill={color} />
));

export const DecreaseArrowIcon = createDrawing({ ink: INK.red }, (color) => (
  <Path d="M12 18L5 7h14z" fill={color} />
));
