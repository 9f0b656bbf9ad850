import { Breakpoints } from '@/kit/breakpoints';
import { Colors, FantasyColors, type ThemeColors } from './colors';
import { FontFamily, FontSize, getFontsInColor } from './fonts';

const MEASURES = {
  spacing: { xxs: 2, xs: 4, sm: 8, md: 16, lg: 24, xl: 32, xxl: 40 },
  fontSizes: FontSize,
  fontFamily: { primary: FontFamily.Inter },
  breakpoints: Breakpoints,
  radius: { none: 0, sm: 4, md: 8, lg: 12, full: 9999 },
} as const;

export const themeNames = ['dark', 'fantasy'] as const;

export type ThemeName = (typeof themeNames)[number];
export type Theme = ReturnType<typeof createTheme>;

export const themes: Record<ThemeName, Theme> = {
  dark: createTheme('dark', Colors),
  fantasy: createTheme('fantasy', FantasyColors),
};

export function findThemeName(name: string): ThemeName | undefined {
  return themeNames.find((known) => known === name);
}

function createTheme(name: string, colors: ThemeColors) {
  return { name, ...MEASURES, fonts: getFontsInColor(colors.white), colors };
}
