import type { TextStyle } from 'react-native';
import { Colors } from './colors';

export const FontSize = { xs: 8, sm: 10, md: 12, lg: 14, xl: 16, xxl: 18 } as const;

export const FontFamily = { Inter: 'Inter' } as const;

function createFonts(ink: { color?: string }) {
  const base = { fontFamily: FontFamily.Inter, ...ink };
  return {
    titleLarge: {
      color: Colors.white,
      ...base,
      fontSize: FontSize.xxl,
      fontWeight: '600',
      lineHeight: 26,
    },
    titleMedium: { ...base, fontSize: FontSize.xl },
    titleSmall: { ...base, fontSize: FontSize.md, fontWeight: '400', lineHeight: 20 },
    bodyLarge: { ...base, fontSize: FontSize.xl, fontWeight: '500' },
    bodyMedium: { ...base, fontSize: FontSize.md, lineHeight: 20 },
    bodySmall: { ...base, fontSize: FontSize.sm, lineHeight: 12 },
    default: { ...base, fontSize: FontSize.lg, fontWeight: '400', lineHeight: 20 },
  } satisfies Record<string, TextStyle>;
}

/** The font roles without a theme; only `titleLarge` brings a colour. */
export const Fonts = createFonts({});

export const getFontsInColor = (color: string) => createFonts({ color });
