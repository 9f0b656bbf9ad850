import type { TextStyle } from 'react-native';
import type { Theme } from '@/ui/theme';

/** Names and scores stand level because each of their lines is this high. */
export const LINE_HEIGHT = 20;

/** Rows have fixed heights, so their texts follow the system's text size only as far as they fit. */
export const ONE_LINE = { numberOfLines: 1, maxFontSizeMultiplier: 1.15 } as const;

export function rowText(
  { colors, fontFamily, fontSizes }: Theme,
  size: keyof Theme['fontSizes'],
  fontWeight: TextStyle['fontWeight'] = '400',
): TextStyle {
  return {
    fontFamily: fontFamily.primary,
    fontSize: fontSizes[size],
    fontWeight,
    color: colors.white,
  };
}
