import { type Language, translatorOf } from '@/app/i18n';
import { ownValue } from '@/kit/data';
import type { MarketType } from '@/offer/market-types';
import { removeDynamicPlaceholders, removePlayerFromName } from '@/offer/names';
import type { Competitor, MarketTypeID, SelectionID } from '@/vocabulary';

export interface GroupedMarketTab {
  id: string;
  /** The type whose lines the tab shows. */
  marketTypeId: MarketTypeID;
  title: string;
  /** Without it the tab shows all selections of a line. */
  allowedSelectionIds?: SelectionID[];
}

const UNDER = /under|poniżej|unter/i;
const OVER = /over|powyżej|über/i;

/** "{competitor1} - goals {total}" becomes "Goals". Without a text in the language it is the type's own name. */
export function cleanedName({ lc, n }: MarketType, language: Language): string {
  return removeDynamicPlaceholders(removePlayerFromName(lc[language] || n)) ?? '';
}

/** A tab for each member of a group. */
export function buildMemberTabs(
  members: readonly MarketTypeID[],
  getMarketTypeById: (id: MarketTypeID) => MarketType | undefined,
  language: Language,
): GroupedMarketTab[] {
  return members.map((id) => {
    const type = getMarketTypeById(id);
    return { id, marketTypeId: id, title: type?.lc[language] || type?.n || id };
  });
}

export function memberTitle(tabs: readonly GroupedMarketTab[], language: Language): string {
  const or = translatorOf(language)('sb_base:orSeparator');
  return deriveHalfGroupedMarketName(tabs) ?? tabs.map(({ title }) => title).join(` ${or} `);
}

/** "Handicap 0:1" and "Handicap 1:0" are "Handicap 0:1 / 1:0". Nothing if they differ in more than one word. */
function deriveHalfGroupedMarketName(tabs: readonly GroupedMarketTab[]): string | undefined {
  const [first = [], ...others] = tabs.map(({ title }) => title.split(' '));
  const differing = first.flatMap((word, place) =>
    others.every((words) => words[place] === word) ? [] : place,
  );
  const [place] = differing;
  const canShare = first.length > 1 && others.every(({ length }) => length === first.length);
  if (!canShare || place === undefined || differing.length > 1) return undefined;
  const choices = [first, ...others].map((words) => words[place]).join(' / ');
  return first.map((word, index) => (index === place ? choices : word)).join(' ');
}

/** Pairs by position. Drop members without markets afterwards, or one shifts to the other side. */
export function buildCompetitorTabs(
  members: readonly MarketTypeID[],
  competitors: readonly Competitor[] = [],
): GroupedMarketTab[] {
  return members.flatMap((marketTypeId, position) => {
    const competitor = competitors[position];
    return competitor ? { id: competitor.id, marketTypeId, title: competitor.name } : [];
  });
}

/** Under the tab "Iskra" a price for "Iskra by 1" is called "by 1". */
export function nameUnderTab(name: string, tabTitle: string): string {
  const rest =
    name.startsWith(`${tabTitle} `) && name.slice(tabTitle.length).replace(/^ ([-–:] )?/, '');
  return rest || name;
}

/** Splits one type's selections by the competitor with whom their templates begin. */
export function buildSelectionTabs(
  type: MarketType,
  competitors: readonly Competitor[] | undefined,
  drawTitle: string,
): GroupedMarketTab[] {
  const titles = {
    competitor1: competitors?.[0]?.name ?? '',
    draw: drawTitle,
    competitor2: competitors?.[1]?.name ?? '',
  };
  const tabIdOf = (template: string) => /^\{(competitor[12])\}/.exec(template)?.[1] ?? 'draw';

  return Object.entries(titles).flatMap(([id, title]) => {
    const allowedSelectionIds = Object.entries(type.selections)
      .filter(([, { name }]) => tabIdOf(name) === id)
      .map(([selectionId]) => selectionId);
    return allowedSelectionIds.length > 0
      ? { id, title, marketTypeId: type._id, allowedSelectionIds }
      : [];
  });
}

export function orderUnderOverSelectionIds(
  type: MarketType,
  selectionIds: readonly SelectionID[],
): readonly SelectionID[] {
  if (selectionIds.length !== 2) return selectionIds;
  const [under, over] = [UNDER, OVER].map((words) =>
    selectionIds.find((id) => words.test(ownValue(type.selections, id)?.name ?? '')),
  );
  return under && over && under !== over ? [under, over] : selectionIds;
}
