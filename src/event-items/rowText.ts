import type { TextStyle } from 'react-native';
import type { Theme } from '@/ui/theme';

/** Names and scores stand level because each of their lines is this high. */
export const LINE_HEIGHT = 20;

/**
 * Rows have fixed heights, so their texts do not follow the system's text size. A cap would not do:
 * on Android `maxFontSizeMultiplier` holds the letters back, but not the `lineHeight`.
 */
export const ONE_LINE = { numberOfLines: 1, allowFontScaling: false } as const;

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
