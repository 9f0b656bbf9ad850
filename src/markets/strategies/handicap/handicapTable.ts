import type { Language } from '@/app/i18n';
import { ownValue } from '@/kit/data';
import type { MarketType } from '@/offer/market-types';
import type { NameArguments } from '@/offer/names';
import type { SelectionID, SpecifierValues } from '@/vocabulary';
import type { Line } from '../../lines/line';

/** The feed gives the first competitor's handicap; the second one's is its opposite. */
const SIDES_BY_SELECTION = {
  '1714': { template: '{competitor1}', negative: '-', other: '+' },
  '1715': { template: '{competitor2}', negative: '+', other: '-' },
};

/** Plain handicaps rise by their number; those such as "0:1" by the first count, then the second. */
export function sortMarketsByHcp(lines: readonly Line[]): Line[] {
  const goalsOf = (line: Line) => (line.specifierValues?.hcp?.split(':') ?? []).map(Number);
  return [...lines].sort((a, b) => {
    const [firstOfA = NaN, secondOfA = NaN] = goalsOf(a);
    const [firstOfB = NaN, secondOfB = NaN] = goalsOf(b);
    return (firstOfA === firstOfB ? secondOfA - secondOfB : firstOfA - firstOfB) || 0;
  });
}

/** The specifiers as one side reads them: its handicap with its own sign, always written. */
export function parseMarketSpecifierValues(
  selectionId: SelectionID,
  specifierValues: SpecifierValues | null | undefined,
) {
  const signs = ownValue(SIDES_BY_SELECTION, selectionId);
  const hcp = Number(specifierValues?.hcp);
  if (!signs || Number.isNaN(hcp)) return specifierValues;
  return { ...specifierValues, hcp: `${hcp < 0 ? signs.negative : signs.other}${Math.abs(hcp)}` };
}

/** The selection's template without its handicap: "{competitor1} ({hcp})" names the competitor. */
export function columnHeading(
  type: MarketType,
  selectionId: SelectionID,
  competitors: NameArguments,
  language: Language,
): string {
  const entry = ownValue(type.selections, selectionId);
  const ownTemplate = ownValue(SIDES_BY_SELECTION, selectionId)?.template;
  return (entry?.lc[language] || entry?.name || ownTemplate || '')
    .replace(/ \(\{[^}]*hcp[^}]*\}\)/, '')
    .replace(/\{([^}]*)\}/g, (_, name: string) => ownValue(competitors, name) ?? '');
}
