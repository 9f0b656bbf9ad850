/*
 * Lays the app's theme colours over React Navigation's DarkTheme, which is spread first so that
 * what is not named here, such as its notification colour, keeps its default.
 */
import { DarkTheme, type Theme } from '@react-navigation/native';
import { useTheme } from '@/ui/theme';

export function useNavigationTheme(): Theme {
  const { colors } = useTheme().theme;
  return {
    ...DarkTheme,
    colors: {
      ...DarkTheme.colors,
      background: colors.dark800,
      card: colors.dark900,
      border: colors.dark400,
      primary: colors.brandYellow,
      text: colors.white,
    },
  };
}
