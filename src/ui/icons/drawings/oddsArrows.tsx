import { Path } from 'react-native-svg';
import { INK } from '../iconProps';
import { createDrawing } from './createDrawing';

const createArrow = (ink: string, outline: string) =>
  createDrawing({ ink, size: [14, 14] }, (color) => <Path d={outline} fill={color} />);

/** Which way a price went. Odds buttons draw theirs without a vector: `ChangeOddsArrow`. */
export const IncreaseArrowIcon = createArrow(INK.green, 'M7 3.5 11 10.5H3z');
export const DecreaseArrowIcon = createArrow(INK.red, 'M7 10.5 3 3.5h8z');
