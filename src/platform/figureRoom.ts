import type { TextStyle, ViewStyle } from 'react-native';

/**
 * For a box in which figures shrink where they have no room. On Android the text needs only
 * `adjustsFontSizeToFit`. A browser needs this, and a box that does not get its width from the text.
 */
export const FIGURE_ROOM: ViewStyle = {};

/** Keeps a figure within its box, of which `reserved` pixels are for something else. */
export const fitFigure = (
  _figure: string,
  _fontSize: number,
  _reserved: number,
): TextStyle | undefined => undefined;
