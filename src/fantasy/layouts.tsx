/*
 * Puts screens into a theme and a box that fills the height. Both layouts go through one shared
 * component and differ only in the theme they pass, so a change to the box reaches both.
 */
import type { ReactNode } from 'react';
import { Box } from '@/kit/ui';
import { type Theme, ThemeProvider, themes } from '@/ui/theme';

export function FantasyLayout({ children }: { children: ReactNode }) {
  return <ThemedScreen theme={themes.fantasy}>{children}</ThemedScreen>;
}

/** For a real fixture, which keeps the sportsbook's colours inside the fantasy tab. */
export function FantasyDarkLayout({ children }: { children: ReactNode }) {
  return <ThemedScreen theme={themes.dark}>{children}</ThemedScreen>;
}

function ThemedScreen({ theme, children }: { theme: Theme; children: ReactNode }) {
  return (
    <ThemeProvider initialTheme={theme}>
      <Box className="flex-1 bg-base-800">{children}</Box>
    </ThemeProvider>
  );
}
