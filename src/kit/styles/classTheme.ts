import { Uniwind, useCSSVariable as useEngineVariable } from 'uniwind';

/** One theme rules all class names in the app, and stays as last set. */
export function setClassTheme(name: 'dark' | 'fantasy'): void {
  Uniwind.setTheme(name);
}

/** The current theme's value of a variable such as "--color-foreground". */
export function useCSSVariable(name: string): string;
export function useCSSVariable(names: string[]): string[];
export function useCSSVariable(names: string | string[]): string | string[] {
  const values = useEngineVariable([names].flat()).map((value) => String(value ?? ''));
  return Array.isArray(names) ? values : (values[0] ?? '');
}
