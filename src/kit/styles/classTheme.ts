import { Uniwind, useCSSVariable as useEngineVariable } from 'uniwind';

let fantasyHolders = 0;

/** Sets the theme of all class names outside a `ClassThemeScope`: dark, unless fantasy is held. */
export function applyClassTheme(): void {
  Uniwind.setTheme(fantasyHolders > 0 ? 'fantasy' : 'dark');
}

/**
 * Turns those class names to fantasy until the returned function is called. Holders are counted,
 * since one can end after the next has begun: a modal closes after the tab has changed.
 */
export function holdFantasyClassTheme(): () => void {
  fantasyHolders += 1;
  applyClassTheme();
  return () => {
    fantasyHolders -= 1;
    applyClassTheme();
  };
}

/** Gives the class names below it a theme of their own. */
export { ScopedTheme as ClassThemeScope } from 'uniwind';

/** The current theme's value of a variable such as "--color-foreground". */
export function useCSSVariable(name: string): string;
export function useCSSVariable(names: string[]): string[];
export function useCSSVariable(names: string | string[]): string | string[] {
  const values = useEngineVariable([names].flat()).map((value) => String(value ?? ''));
  return Array.isArray(names) ? values : (values[0] ?? '');
}
