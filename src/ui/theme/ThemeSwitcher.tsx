import type { ReactNode } from 'react';
import { useFocusEffect } from '@/kit/focus';
import { holdFantasyClassTheme } from '@/kit/styles';
import { ThemeProvider, useTheme } from './ThemeProvider';
import { themes, type ThemeName } from './themes';

interface ThemeSwitcherProps {
  isFantasy?: boolean;
  children: ReactNode;
}

/** Gives a subtree its theme and, while its screen has focus, the app's other class names too. */
export function ThemeSwitcher({ isFantasy = false, children }: ThemeSwitcherProps) {
  const name = isFantasy ? 'fantasy' : 'dark';
  return (
    <ThemeProvider initialTheme={themes[name]}>
      <ThemeEffect name={name} />
      {children}
    </ThemeProvider>
  );
}

function ThemeEffect({ name }: { name: ThemeName }) {
  const { setThemeByName } = useTheme();
  useFocusEffect(() => {
    setThemeByName(name);
    // Only while focused: what opens over the tabs (profile, sign-in) has no switcher of its own.
    return name === 'fantasy' ? holdFantasyClassTheme() : undefined;
  }, [name, setThemeByName]);
  return null;
}
