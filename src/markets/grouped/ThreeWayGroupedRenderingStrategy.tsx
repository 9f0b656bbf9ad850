/*
 * Builds the card of a group in which each member type is a tab of its own. Only tabs with visible
 * markets are kept, and the title is made from those that remain.
 */
import { useLanguage } from '@/app/i18n';
import { useMarketTypes } from '@/offer/market-types';
import type { GroupStrategyProps } from '../strategies/strategyProps';
import { GroupedMarketsCard } from './GroupedMarketsCard';
import { buildMemberTabs, memberTitle } from './groupTabs';
import { GroupedMarketsMarketsList } from './tabBodies';
import { useAvailableTabs } from './useAvailableTabs';

/** A tab for each member type, under a title that names them all. */
export function ThreeWayGroupedRenderingStrategy({ members, isOpen }: GroupStrategyProps) {
  const language = useLanguage();
  const { getMarketTypeById } = useMarketTypes();
  const tabs = useAvailableTabs(buildMemberTabs(members, getMarketTypeById, language));

  // With just "Handicap 0:1" left, the title is that name alone. Pinning and the tooltip still
  // cover all members.
  return (
    <GroupedMarketsCard
      testID="three-way-grouped-rendering-strategy"
      title={memberTitle(tabs, language)}
      marketTypeIds={members}
      tabs={tabs}
      isOpen={isOpen}
      Body={GroupedMarketsMarketsList}
    />
  );
}
