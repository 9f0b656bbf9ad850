import type { Language } from '@/app/i18n';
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

/** "{competitor1} - goals {total}" becomes "Goals". */
export function cleanedName(type: MarketType, language: Language): string {
  return removeDynamicPlaceholders(removePlayerFromName(type.lc[language])) ?? '';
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
