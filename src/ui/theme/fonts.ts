/*
 * Builds the text styles from one table of base sizes, a letter scale and an optional colour.
 * Sizes and line heights take the same scale and so keep their proportion: at 1.3 the `md` size of
 * 12 becomes 15.6, and a line height of 20 becomes 26.
 */
import type { TextStyle } from 'react-native';
import { Colors } from './colors';

export const FontSize = { xs: 8, sm: 10, md: 12, lg: 14, xl: 16, xxl: 18 } as const;

export type FontSizes = Record<keyof typeof FontSize, number>;

export const FontFamily = { Inter: 'Inter' } as const;

export function getFontSizes(letterScale: number): FontSizes {
  const sizes = Object.entries(FontSize).map(([name, size]) => [name, size * letterScale]);
  return Object.fromEntries(sizes) as FontSizes;
}

function createFonts(ink: { color?: string }, letterScale: number) {
  const sizes = getFontSizes(letterScale);
  const lineHeight = 20 * letterScale;
  // Goes into each role. `titleLarge` writes its white before this spread, so a colour in `ink`
  // replaces it, and an empty `ink` leaves it. A `color` key that holds undefined would wipe the
  // white out.
  const base = { fontFamily: FontFamily.Inter, ...ink };
  return {
    titleLarge: {
      color: Colors.white,
      ...base,
      fontSize: sizes.xxl,
      fontWeight: '600',
      lineHeight: 26 * letterScale,
    },
    titleMedium: { ...base, fontSize: sizes.xl },
    titleSmall: { ...base, fontSize: sizes.md, fontWeight: '400', lineHeight },
    bodyLarge: { ...base, fontSize: sizes.xl, fontWeight: '500' },
    bodyMedium: { ...base, fontSize: sizes.md, lineHeight },
    bodySmall: { ...base, fontSize: sizes.sm, lineHeight: 12 * letterScale },
    default: { ...base, fontSize: sizes.lg, fontWeight: '400', lineHeight },
  } satisfies Record<string, TextStyle>;
}

/** The font roles without a theme, at the usual text size; only `titleLarge` brings a colour. */
export const Fonts = createFonts({}, 1);

export const getFontsInColor = (color: string, letterScale: number) =>
  createFonts({ color }, letterScale);
