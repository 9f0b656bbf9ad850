import type { TextStyle, ViewStyle } from 'react-native';
import type * as Phone from './figureRoom';

/** As parts of the font size, in the app's font with digits of one width. */
const WIDTHS = { digit: 0.65, point: 0.28 };

// The types are the phone's, and know neither style.
export const FIGURE_ROOM = { containerType: 'inline-size' } as ViewStyle;

// Left to the style sheet: to measure hundreds of prices would cost a long list many layouts.
export const fitFigure: typeof Phone.fitFigure = (figure, fontSize, reserved) => {
  const width = (figure.length - 1) * WIDTHS.digit + WIDTHS.point;
  const fitting = `(100cqi - ${reserved}px) / ${width.toFixed(2)}`;
  return { fontSize: `min(${fontSize}px, ${fitting})` } as unknown as TextStyle;
};
