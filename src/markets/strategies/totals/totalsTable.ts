import type { Language } from '@/app/i18n';
import { groupBy, ownValue } from '@/kit/data';
import type { MarketType } from '@/offer/market-types';
import { getCommonName, type Line } from '../../lines/line';
import { sortBySpecifier } from '../../lines/ordering';

const WHOLE_NUMBER = /^(0|[1-9]\d*)$/;

/** The lines that have an over and an under, the lowest total first. */
export function totalsOf(lines: readonly Line[]): Line[] {
  return sortBySpecifier(lines, 'total').filter((line) => line.selections.length === 2);
}

export const totalsGroupedTitle = (
  { properties }: MarketType,
  lines: readonly Line[],
  language: Language,
) => properties[language] ?? getCommonName(lines, language);

/** By the value of a specifier: whole numbers first, rising; then the others as they come. */
export function groupMarkets(lines: readonly Line[], specifier: string | null | undefined) {
  const valueOf = (line: Line) => ownValue(line.specifierValues ?? {}, specifier ?? '') ?? '';
  const rankOf = (value: string) => (WHOLE_NUMBER.test(value) ? Number(value) : Number.MAX_VALUE);
  return [...groupBy(lines, valueOf)]
    .sort(([a], [b]) => rankOf(a) - rankOf(b))
    .map(([, group]) => group);
}
