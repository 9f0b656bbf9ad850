import { Uniwind, useCSSVariable as useEngineVariable } from 'uniwind';

/** The theme of all class names outside a `ClassThemeScope`. It stays as last set. */
export function setClassTheme(name: 'dark' | 'fantasy'): void {
  Uniwind.setTheme(name);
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
