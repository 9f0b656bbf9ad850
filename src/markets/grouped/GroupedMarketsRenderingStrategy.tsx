import { useEvent } from '@/offer/event';
import { useEventFacts } from '@/offer/store';
import type { GroupStrategyProps } from '../strategies/strategyProps';
import { GroupedMarketsCard } from './GroupedMarketsCard';
import { buildCompetitorTabs, cleanedName } from './groupTabs';
import { GroupedMarketsInlineMarketsList, GroupedMarketsMarketsList } from './tabBodies';
import { useAvailableTabs } from './useAvailableTabs';

/** A tab for each competitor, with the selections one under the other. */
export function GroupedMarketsRenderingStrategy(props: GroupStrategyProps) {
  return (
    <GroupedMarketsCard
      {...useCompetitorCard(props)}
      testID="grouped-markets-rendering-strategy"
      Body={GroupedMarketsMarketsList}
    />
  );
}

/** A tab for each competitor, with the selections of a line side by side. */
export function GroupedMarketsInlineTabsRenderingStrategy(props: GroupStrategyProps) {
  return (
    <GroupedMarketsCard
      {...useCompetitorCard(props)}
      testID="grouped-markets-inline-tabs-rendering-strategy"
      Body={GroupedMarketsInlineMarketsList}
    />
  );
}

function useCompetitorCard({ marketType, members, isOpen }: GroupStrategyProps) {
  const event = useEventFacts(useEvent().eventId);
  const tabs = useAvailableTabs(buildCompetitorTabs(members, event.competitors));
  return { title: cleanedName(marketType, event.language), marketTypeIds: members, tabs, isOpen };
}
