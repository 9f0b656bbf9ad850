import { ownValue } from '@/kit/data';
import type { Line } from '../../lines/line';
import { sortBySpecifier } from '../../lines/ordering';

const WHOLE_NUMBER = /^(0|[1-9]\d*)$/;

/** The lines that have an over and an under, the lowest total first. */
export function totalsOf(lines: readonly Line[]): Line[] {
  return sortBySpecifier(lines, 'total').filter((line) => line.selections.length === 2);
}

/** By the value of a specifier: whole numbers first, rising; then the others as they come. */
export function groupMarkets(lines: readonly Line[], specifier: string | null | undefined) {
  const groups = new Map<string, [Line, ...Line[]]>();
  for (const line of lines) {
    const value = ownValue(line.specifierValues ?? {}, specifier ?? '') ?? '';
    const group = groups.get(value);
    if (group) group.push(line);
    else groups.set(value, [line]);
  }
  const rankOf = (value: string) => (WHOLE_NUMBER.test(value) ? Number(value) : Number.MAX_VALUE);
  return [...groups].sort(([a], [b]) => rankOf(a) - rankOf(b)).map(([, group]) => group);
}
