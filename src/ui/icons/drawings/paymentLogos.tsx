/*
 * Draws payment marks as live text with a few shapes. `color` tints the main lettering of the
 * logos, but the frame and the check mark of the phone; the accents keep fixed colours.
 */
import { Circle, Path, Rect, Text } from 'react-native-svg';
import { INK } from '../iconProps';
import { createDrawing } from './createDrawing';

/**
 * With a middle anchor, `x` is the centre of a word. A prop written after the spread overrides it.
 */
const LETTERS = { fontFamily: 'Inter', fontWeight: '700', textAnchor: 'middle' } as const;
const BLIK_RED = '#E2273D';

/**
 * The two parts meet at x = 57, one ending and one starting there, so they stay joined whatever
 * width the font gives them.
 */
export const Przelewy24Logo = createDrawing({ ink: INK.white, size: [72, 24] }, (color) => (
  <>
    <Text {...LETTERS} textAnchor="end" x={57} y={16.5} fontSize={12.5} fill={color}>
      Przelewy
    </Text>
    <Text {...LETTERS} textAnchor="start" x={57} y={16.5} fontSize={12.5} fill="#FF5A64">
      24
    </Text>
  </>
));

export const BlikLogo = createDrawing({ ink: INK.white, size: [46, 24] }, (color) => (
  <>
    <Rect x={0.5} y={0.5} width={45} height={23} rx={5} fill="#000" stroke="#3A4A55" />
    <Text {...LETTERS} x={23} y={17} fontSize={14} fill={color}>
      blik
    </Text>
    <Circle cx={17} cy={7} r={2.2} fill={BLIK_RED} />
  </>
));

/**
 * Half of the stroke lies outside the radius: 5 + 1.5 = 6.5, so the ring spans 0.5 to 13.5.
 */
export const TpayLogo = createDrawing({ ink: INK.white, size: [50, 24] }, (color) => (
  <>
    <Circle cx={7} cy={12} r={5} fill="none" stroke="#2C9BFF" strokeWidth={3} />
    <Text {...LETTERS} x={31} y={17} fontSize={15} fill={color}>
      tpay
    </Text>
  </>
));

/** A phone on which a payment waits for its "yes". */
export const ConfirmBlik = createDrawing({ ink: INK.yellow, size: [69, 85] }, (color) => (
  <>
    <Rect x={12.5} y={2} width={44} height={81} rx={8} fill="none" stroke={color} strokeWidth={3} />
    <Path d="M29 10h11" stroke={color} strokeWidth={3} strokeLinecap="round" />
    <Text {...LETTERS} x={34.5} y={38} fontSize={15} fill={INK.white}>
      blik
    </Text>
    <Circle cx={28.2} cy={27.4} r={2.3} fill={BLIK_RED} />
    <Circle cx={34.5} cy={59} r={11} fill={INK.green} />
    <Path
      d="M29.5 59.3l3.6 3.6 6.6-7"
      fill="none"
      stroke={INK.navy}
      strokeWidth={2.6}
      strokeLinecap="round"
      strokeLinejoin="round"
    />
  </>
));
