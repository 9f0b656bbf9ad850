import type { Line } from './line';

/** Character by character, whatever the language: "10" stands before "9". */
export const compareTexts = (a: string, b: string) => Number(a > b) - Number(a < b);

/** By the number in the first of these specifiers that a line has; without one it counts as 0. */
export function sortBySpecifier(lines: readonly Line[], ...names: string[]): Line[] {
  const numberOf = ({ specifierValues }: Line) =>
    Number(names.map((name) => specifierValues?.[name]).find(Boolean)) || 0;
  return [...lines].sort((a, b) => numberOf(a) - numberOf(b));
}
