import { G, Path } from 'react-native-svg';
import { INK } from '../iconProps';
import { createDrawing } from './createDrawing';

/** A solid box. The gaps between its halves are the ribbon. */
export const GiftFilled = createDrawing({ ink: INK.yellow }, (color) => (
  <G fill={color}>
    <Path d="M3.5 7H11v5H2V8.5A1.5 1.5 0 0 1 3.5 7zM13 7h7.5A1.5 1.5 0 0 1 22 8.5V12h-9zM3.5 14H11v8H5.5a2 2 0 0 1-2-2zM13 14h7.5v6a2 2 0 0 1-2 2H13z" />
    <Path
      d="M12 7C10.8 3.6 9.3 2 7.7 2.2 5.5 2.5 5.5 7 8.5 7zM12 7c1.2-3.4 2.7-5 4.3-4.8C18.5 2.5 18.5 7 15.5 7z"
      fill="none"
      stroke={color}
      strokeWidth={2}
      strokeLinejoin="round"
    />
  </G>
));
