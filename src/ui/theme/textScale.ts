/** Texts follow the phone's text size up to here, and so do the boxes around them. */
const LARGEST = 1.3;

export interface TextScales {
  /** What every written font size and line height is multiplied by. */
  letterScale: number;
  /** What the height or width of a box is multiplied by, where its content does not give it. */
  boxScale: number;
}

/**
 * Where the system enlarges each text by itself, the app only takes back what is too much, and does
 * so in the sizes: a `maxFontSizeMultiplier` would hold back the letters, but not the line heights.
 *
 * From version 14 on, Android enlarges large letters less than small ones. So texts of the usual
 * sizes come out up to 5 % larger than this says, and headings smaller: leave boxes some padding.
 */
export function getTextScales(textScale: number, isScaledBySystem: boolean): TextScales {
  const shown = Math.min(textScale, LARGEST);
  return {
    letterScale: isScaledBySystem ? shown / textScale : shown,
    boxScale: Math.max(shown, 1),
  };
}
