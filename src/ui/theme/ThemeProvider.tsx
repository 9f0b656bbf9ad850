import { createContext, use, useState, useSyncExternalStore, type ReactNode } from 'react';
import { isWebApp } from '@/kit/runMode';
import { ClassThemeScope } from '@/kit/styles';
import { markPageTheme } from '@/platform/pageMarks';
import { getTextScale, watchTextScale } from '@/platform/textScale';
import {
  findThemeName,
  themeForTextScale,
  themeNames,
  themes,
  type Theme,
  type ThemeName,
} from './themes';

interface ThemeAccess {
  theme: Theme;
  setTheme: (theme: Theme) => void;
  setThemeByName: (name: string) => void;
  themeNames: readonly ThemeName[];
  activeThemeName: ThemeName;
}

interface ThemeProviderProps {
  /** Read once. To switch later, give the provider a new key or use `ThemeSwitcher`. */
  initialTheme?: Theme;
  children: ReactNode;
}

export const ThemeContext = createContext<ThemeAccess | undefined>(undefined);

/**
 * Gives a subtree its theme, for class names and themed sheets alike. Only the app's own provider
 * names no theme: its class names, and so those of the modals, follow the focused `ThemeSwitcher`.
 */
export function ThemeProvider({ initialTheme, children }: ThemeProviderProps) {
  const [chosenTheme, setTheme] = useState(initialTheme ?? themes.dark);
  const [scopesClassNames] = useState(initialTheme !== undefined);

  const setThemeByName = (name: string) => {
    const known = findThemeName(name);
    if (!known) return;
    setTheme(themes[known]);
    if (isWebApp) markPageTheme(known);
  };

  const activeThemeName = findThemeName(chosenTheme.name) ?? 'dark';
  const textScale = useSyncExternalStore(watchTextScale, getTextScale);
  const theme = themeForTextScale(chosenTheme, textScale);
  return (
    <ThemeContext value={{ theme, setTheme, setThemeByName, themeNames, activeThemeName }}>
      {scopesClassNames ? (
        <ClassThemeScope theme={activeThemeName}>{children}</ClassThemeScope>
      ) : (
        children
      )}
    </ThemeContext>
  );
}

export function useTheme(): ThemeAccess {
  const access = use(ThemeContext);
  if (!access) throw new Error('useTheme must be used within a ThemeProvider');
  return access;
}
