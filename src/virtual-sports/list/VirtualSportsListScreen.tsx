/*
 * Joins the parts of the list screen: the link is resolved to nodes, and these drive the season,
 * the subscriptions, the tabs and the content. The subscription without a path brings the sports;
 * the second can start only when one of them is active, and follows it.
 */
import type { StaticScreenProps } from '@react-navigation/core';
import { ScrollViewWithFooter } from '@/footer';
import { SportHierarchySubscriptionProvider, useSportHierarchyStoreWithEq } from '@/hierarchy';
import { KEYBOARD_SCROLLABLE } from '@/kit/lists';
import { Box } from '@/kit/ui';
import { useActiveSeason } from '../season/useActiveSeason';
import { VirtualSportsHeader } from '../VirtualSportsHeader';
import { useVirtualSportsChoice, type VirtualSportsLink } from './useVirtualSportsChoice';
import { EventListPlace, VirtualSportsContent } from './VirtualSportsContent';
import { virtualSportsStatusSelector, VirtualSportsTabs } from './VirtualSportsTabs';

export function VirtualSportsListScreen({
  route,
}: StaticScreenProps<VirtualSportsLink | undefined>) {
  const nodes = useVirtualSportsChoice(route.params);
  useActiveSeason(nodes.competitionPath);
  // Matters only while no sport is active: it tells sports that are still to come from an offer
  // that has none.
  const areSportsLoading = useSportHierarchyStoreWithEq(virtualSportsStatusSelector).isLoading;

  return (
    <Box testID="virtualSportsListScreen" className="flex-1 bg-background">
      <SportHierarchySubscriptionProvider source="virtual" />
      {!!nodes.sportPath && (
        <SportHierarchySubscriptionProvider source="virtual" path={nodes.sportPath} />
      )}
      <VirtualSportsHeader />
      <VirtualSportsTabs activePath={nodes.sportPath} />
      {nodes.sportPath ? (
        <VirtualSportsContent nodes={nodes} />
      ) : (
        <ScrollViewWithFooter {...KEYBOARD_SCROLLABLE}>
          <EventListPlace isLoading={areSportsLoading} />
        </ScrollViewWithFooter>
      )}
    </Box>
  );
}
