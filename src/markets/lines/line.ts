import type { Language } from '@/app/i18n';
import type { MarketRecord, SelectionRecord } from '@/offer/records';
import { isDownFeedSource } from '@/offer/store';
import {
  EVENT_OUT_STATUSES,
  type OddsSource,
  OUTRIGHTS_MARKET_STATUSES_HIDDEN,
} from '@/vocabulary';
import { oncePerObject } from './oncePerObject';

export type LineSelection = Omit<SelectionRecord, 'price' | 'segments'>;

/**
 * A market as its layout sees it. A component keeps its lines while only prices move, so the type
 * hides them: a button reads its own from the store.
 */
export type Line = Omit<MarketRecord, 'selections'> & { selections: LineSelection[] };

/** A suspended market keeps its place, locked; only a list of outrights leaves it out. */
export function isVisible({ state, selections }: Line, isOutrightList = false): boolean {
  const hidden = isOutrightList ? OUTRIGHTS_MARKET_STATUSES_HIDDEN : EVENT_OUT_STATUSES;
  return !hidden.has(state) && selections.length > 0;
}

/** Visible, and from a feed that is up. */
export const isOnOffer = (
  line: Line,
  downSources: readonly OddsSource[],
  isOutrightList?: boolean,
): boolean => isVisible(line, isOutrightList) && !isDownFeedSource(downSources, line.oddsSource);

/** An empty translation counts: it does not fall back to the plain name. */
export function getMarketName(line: Line | undefined, language: Language): string {
  return line?.name?.localizedName?.[language] ?? line?.name?.name ?? '';
}

/** For a card of several lines: "Total goals 1.5" and "Total goals 2.5" are "Total goals". */
export function getCommonName(lines: readonly Line[], language: Language): string {
  const [first = [], ...others] = lines.map((line) => getMarketName(line, language).split(' '));
  const shared = first.filter((word) => others.every((words) => words.includes(word)));
  return (shared.length > 0 ? shared : first).join(' ');
}

export function matchesSearch(line: Line, searchText: string, language: Language): boolean {
  return containsText(getMarketName(line, language), searchText);
}

/** A search text of nothing but blanks matches every name. */
export const containsText = (name: string, searchText: string) =>
  name.toLowerCase().includes(searchText.trim().toLowerCase());

/** Whether two lists differ in nothing but their prices. */
export function isSameLayout(a: readonly Line[], b: readonly Line[]): boolean {
  return a.length === b.length && a.every((line, index) => isSameLine(line, b[index]));
}

export function isSameLine(a: Line | undefined, b: Line | undefined): boolean {
  return a === b || (!!a && !!b && layoutKey(a) === layoutKey(b));
}

const layoutKey = oncePerObject((line: Line) =>
  JSON.stringify([
    line.id,
    line.marketType,
    line.state,
    line.name,
    line.specifierValues,
    line.oddsSource,
    line.selections.map(({ id, typeId, ordinal, name, isActive, isPlayer }) => [
      id,
      typeId,
      ordinal,
      name,
      isActive,
      isPlayer,
    ]),
  ]),
);
