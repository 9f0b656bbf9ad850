import type { ReactNode } from 'react';
import { useFocusEffect } from '@/kit/focus';
import { setClassTheme } from '@/kit/styles';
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
    setClassTheme(name);
    // What opens over the tabs (profile, sign-in) has no switcher of its own.
    return name === 'dark' ? undefined : () => setClassTheme('dark');
  }, [name, setThemeByName]);
  return null;
}
