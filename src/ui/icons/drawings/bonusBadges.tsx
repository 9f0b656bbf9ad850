/*
 * Draws bonus badges from rectangles, discs and live text, sharing one bolt and one lettering
 * style.
 */
import { Circle, Path, Rect, Text } from 'react-native-svg';
import { INK } from '../iconProps';
import { createDrawing } from './createDrawing';

/**
 * Centred on 12 in height, from 4.5 to 19.5. The badge below scales it by 0.8 and moves it by 3.4,
 * which puts the centre at 13, the middle of its band.
 */
const BOLT = 'M13.2 4.5 7 13.2h4.1l-.6 6.3 6.5-8.9h-4.3z';
const LETTERS = { fontFamily: 'Inter', fontWeight: '700', textAnchor: 'middle' } as const;

export const TaxFree = createDrawing({ ink: INK.yellow, size: [44, 26] }, (color) => (
  <>
    <Rect x={1} y={1} width={42} height={24} rx={5} fill="none" stroke={color} strokeWidth={1.5} />
    <Text {...LETTERS} x={22} y={12} fontSize={10} fill={color}>
      TAX
    </Text>
    <Text {...LETTERS} x={22} y={21.5} fontSize={10} fill={color}>
      FREE
    </Text>
  </>
));

/** The booster's sign: a bolt on a disc. */
export const ZozUrorira = createDrawing({ ink: INK.yellow }, (color) => (
  <>
    <Circle cx={12} cy={12} r={12} fill={color} />
    <Path d={BOLT} fill={INK.navy} />
  </>
));

/** The booster's badge, with its name. */
export const VedIdazeriZova = createDrawing({ ink: INK.yellow, size: [64, 26] }, (color) => (
  <>
    <Rect y={2} width={64} height={22} rx={5} fill={color} />
    <Path d={BOLT} fill={INK.navy} transform="translate(-1 3.4) scale(0.8)" />
    <Text {...LETTERS} x={37.5} y={16.3} fontSize={9} fill={INK.navy}>
      BOOSTER
    </Text>
  </>
));
