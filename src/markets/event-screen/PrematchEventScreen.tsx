import type { StaticScreenProps } from '@react-navigation/core';
import { ScrollView } from 'react-native';
import { useSportHierarchyDetails } from '@/hierarchy';
import { Box } from '@/kit/ui';
import { NavigationBottomEffect } from '@/layouts';
import { ScreenHeader } from '@/ui/header';
import { ClosedEventView, NoEventsData } from './NoEventsData';
import { PrematchEventView } from './PrematchEventView';
import { useEventScreen } from './useEventScreen';

export function PrematchEventScreen({ route }: StaticScreenProps<{ eventId: string } | undefined>) {
  const { eventId, main, goBack, isModal, uniqueKey, RefreshControl } = useEventScreen(
    route.params?.eventId,
  );

  const sport = useSportHierarchyDetails(main?.nodeId);
  const title = sport.name || main?.eventName;

  return (
    <Box testID="prematchEventScreen" className="flex-1 bg-background">
      <NavigationBottomEffect icon={sport.icon ?? ''} path={main?.nodeId ?? ''} />
      {main && !main.isClose && title ? (
        <>
          <ScreenHeader title={title} isModal={isModal} onBackPress={goBack} withDivider />
          <PrematchEventView
            key={`${eventId}-${uniqueKey}`}
            eventId={eventId}
            sportId={sport.sportId || main.sportId}
            refreshControl={RefreshControl}
          />
        </>
      ) : (
        <ScrollView
          key={uniqueKey}
          refreshControl={RefreshControl}
          contentContainerClassName="grow"
        >
          {main?.isClose ? <ClosedEventView /> : <NoEventsData />}
        </ScrollView>
      )}
    </Box>
  );
}
