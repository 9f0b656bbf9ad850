import { Uniwind } from 'uniwind';

/** Sets variables of the style sheet, such as "--letter-scale", under every theme. */
export function setClassVariables(variables: Record<string, number>): void {
  for (const theme of Uniwind.themes) Uniwind.updateCSSVariables(theme, variables);
}
