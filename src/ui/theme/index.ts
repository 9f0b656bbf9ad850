export { Colors, type ThemeColors } from './colors';
export { createThemedStyles } from './createThemedStyles';
export { FontFamily, Fonts, FontSize } from './fonts';
export { ThemeContext, ThemeProvider, useTheme } from './ThemeProvider';
export { followTextScale } from './followTextScale';
export { themes, type Theme, type ThemeName } from './themes';
export { ThemeSwitcher } from './ThemeSwitcher';
