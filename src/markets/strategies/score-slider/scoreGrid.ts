import type { Language } from '@/app/i18n';
import type { MarketType } from '@/offer/market-types';
import { getSelectionName } from '@/offer/names';
import type { LineSelection } from '../../lines/line';

const HOLDS_SCORE = /\b\d+:\d+\b/;

export interface Score {
  first?: number;
  second?: number;
}

export interface ScoreGrid {
  /** By name, such as "2:1", in the order of the type's dictionary. */
  exact: ReadonlyMap<string, LineSelection>;
  anyOther?: LineSelection;
}

/** Nothing when the type's dictionary knows none of the selections. */
export function scoreGridOf(
  selections: readonly LineSelection[],
  type: MarketType,
  language: Language,
): ScoreGrid | undefined {
  const knownIds = Object.keys(type.selections);
  const ordered =
    knownIds.length > 0
      ? knownIds.flatMap((known) => selections.find(({ id }) => id === known) ?? [])
      : selections;
  if (ordered.length === 0) return undefined;

  const exact = new Map<string, LineSelection>();
  let anyOther: LineSelection | undefined;
  for (const selection of ordered) {
    const name = getSelectionName(selection, language) ?? '';
    if (HOLDS_SCORE.test(name)) exact.set(name, selection);
    else anyOther = selection;
  }
  return { exact, anyOther };
}

/** The goals that can be chosen for one competitor, rising. */
export function goalsOf(grid: ScoreGrid, side: keyof Score): number[] {
  const goals = new Set([...grid.exact.keys()].map((name) => parseScore(name)[side]));
  return [...goals].filter(Number.isFinite).sort((a, b) => a - b);
}

export function firstScoreOf({ exact }: ScoreGrid): Score {
  const [name] = [...exact.keys()];
  return name ? parseScore(name) : {};
}

export const selectionAt = ({ exact }: ScoreGrid, { first, second }: Score) =>
  exact.get(`${first}:${second}`);

/** Forgets the second competitor's goals when the new pair is not on offer. */
export function withFirstGoals(grid: ScoreGrid, { second }: Score, first: number): Score {
  return selectionAt(grid, { first, second }) ? { first, second } : { first };
}

function parseScore(name: string): Required<Score> {
  const [first = NaN, second = NaN] = name.split(':').map(Number);
  return { first, second };
}
