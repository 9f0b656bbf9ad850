import type { TextStyle } from 'react-native';
import type { Theme } from '@/ui/theme';

/**
 * Names and scores stand level because each of their lines is this high: a text's `lineHeight` is
 * this by the theme's `letterScale`, a box as high as lines is this by its `boxScale`.
 */
export const LINE_HEIGHT = 20;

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
