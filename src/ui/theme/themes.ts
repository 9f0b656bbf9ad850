import { Breakpoints } from '@/kit/breakpoints';
import { getTextScale, isTextScaledBySystem } from '@/platform/textScale';
import { Colors, FantasyColors, type ThemeColors } from './colors';
import { FontFamily, getFontsInColor, getFontSizes } from './fonts';
import { getTextScales } from './textScale';

const MEASURES = {
  spacing: { xxs: 2, xs: 4, sm: 8, md: 16, lg: 24, xl: 32, xxl: 40 },
  fontFamily: { primary: FontFamily.Inter },
  breakpoints: Breakpoints,
  radius: { none: 0, sm: 4, md: 8, lg: 12, full: 9999 },
} as const;

export const themeNames = ['dark', 'fantasy'] as const;

export type ThemeName = (typeof themeNames)[number];
export type Theme = ReturnType<typeof createTheme>;

/** By the text size that they are for. A customer tries a few at most. */
const themesByTextScale = new Map<number, Record<ThemeName, Theme>>();

/** The themes at the text size at which the app started. Components take `useTheme`. */
export const themes = getThemes(getTextScale());

function getThemes(textScale: number): Record<ThemeName, Theme> {
  const made = themesByTextScale.get(textScale) ?? {
    dark: createTheme('dark', Colors, textScale),
    fantasy: createTheme('fantasy', FantasyColors, textScale),
  };
  themesByTextScale.set(textScale, made);
  return made;
}

/** The theme for another text size. A record of the caller's own has only one, and stays. */
export function themeForTextScale(theme: Theme, textScale: number): Theme {
  const name = findThemeName(theme.name);
  const isOurs = name && [...themesByTextScale.values()].some((made) => made[name] === theme);
  return isOurs ? getThemes(textScale)[name] : theme;
}

export function findThemeName(name: string): ThemeName | undefined {
  return themeNames.find((known) => known === name);
}

function createTheme(name: string, colors: ThemeColors, textScale: number) {
  const scales = getTextScales(textScale, isTextScaledBySystem);
  return {
    name,
    ...MEASURES,
    ...scales,
    fontSizes: getFontSizes(scales.letterScale),
    fonts: getFontsInColor(colors.white, scales.letterScale),
    colors,
  };
}
