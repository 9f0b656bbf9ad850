import type { StaticScreenProps } from '@react-navigation/core';
import { ScrollViewWithFooter } from '@/footer';
import { SportHierarchySubscriptionProvider } from '@/hierarchy';
import { KEYBOARD_SCROLLABLE } from '@/kit/lists';
import { Box } from '@/kit/ui';
import { SkeletonWrapper } from '@/ui/skeleton';
import { useActiveSeason } from '../season/useActiveSeason';
import { VirtualSportsHeader } from '../VirtualSportsHeader';
import { useVirtualSportsChoice, type VirtualSportsLink } from './useVirtualSportsChoice';
import { EventListLoader, EventListNoResults, VirtualSportsContent } from './VirtualSportsContent';
import { VirtualSportsTabs } from './VirtualSportsTabs';

export function VirtualSportsListScreen({
  route,
}: StaticScreenProps<VirtualSportsLink | undefined>) {
  const nodes = useVirtualSportsChoice(route.params);
  useActiveSeason(nodes.competitionPath);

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
          <SkeletonWrapper
            isLoading
            layoutSkeleton={<EventListLoader />}
            fallback={
              <Box className="pb-16">
                <EventListNoResults />
              </Box>
            }
          />
        </ScrollViewWithFooter>
      )}
    </Box>
  );
}
