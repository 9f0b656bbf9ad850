import type { StaticScreenProps } from '@react-navigation/core';
import { useSportHierarchyDetails } from '@/hierarchy';
import { Box } from '@/kit/ui';
import { NavigationBottomEffect } from '@/layouts';
import { ScreenHeader } from '@/ui/header';
import { EventGate } from './EventGate';
import { PrematchEventView } from './PrematchEventView';
import { useEventScreen } from './useEventScreen';

export function PrematchEventScreen({ route }: StaticScreenProps<{ eventId: string } | undefined>) {
  const { eventId, main, status, goBack, isModal, uniqueKey, RefreshControl } = useEventScreen(
    route.params?.eventId,
  );

  const sport = useSportHierarchyDetails(main?.nodeId);
  const title = sport.name || main?.eventName || '';

  return (
    <Box testID="prematchEventScreen" className="flex-1 bg-background">
      <NavigationBottomEffect icon={sport.icon ?? ''} path={main?.nodeId ?? ''} />
      {/* Also over an event that never comes: a link may have opened the app here. */}
      <ScreenHeader title={title} isModal={isModal} onBackPress={goBack} withDivider />
      <EventGate key={uniqueKey} eventId={eventId} status={status} refreshControl={RefreshControl}>
        <PrematchEventView
          key={eventId}
          eventId={eventId}
          sportId={sport.sportId || main?.sportId || ''}
          refreshControl={RefreshControl}
        />
      </EventGate>
    </Box>
  );
}
