/*
 * Lays out the screen of an event before its start: a header that is always there, and under it
 * the gate that lets the event's view through once it is open. `useEventScreen` turns the route's
 * parameter into the id, the status and the main facts, and the sport is then looked up by the
 * node in those facts. `uniqueKey` sits on the gate, so a new key remounts the content while this
 * component and its hooks stay mounted.
 */
import type { StaticScreenProps } from '@react-navigation/core';
import { useSportHierarchyDetails } from '@/hierarchy';
import { BreakpointsQuery, useResponsiveView } from '@/kit/responsive';
import { Box } from '@/kit/ui';
import { NavigationBottomEffect } from '@/layouts';
import { ScreenHeader } from '@/ui/header';
import { EventGate } from './EventGate';
import { PrematchEventView } from './PrematchEventView';
import { useEventScreen } from './useEventScreen';

export function PrematchEventScreen({ route }: StaticScreenProps<{ eventId: string } | undefined>) {
  // A route without parameters gives the id '', which counts as closed when the store has no facts
  // for it.
  const { eventId, main, status, goBack, isModal, uniqueKey, RefreshControl } = useEventScreen(
    route.params?.eventId,
  );

  // `main` is undefined until the event arrives, hence the fallbacks wherever `sport` and `main`
  // are used below.
  const sport = useSportHierarchyDetails(main?.nodeId);
  // The header then stands in for the scoreboard, which would leave no room for a price.
  const isLow = useResponsiveView(BreakpointsQuery.isLow);
  // A low screen takes the event's name at once; others prefer the sport's name and use the
  // event's when that is empty.
  const title = (!isLow && sport.name) || main?.eventName || '';

  return (
    <Box testID="prematchEventScreen" className="flex-1 bg-background">
      <NavigationBottomEffect icon={sport.icon ?? ''} path={main?.nodeId ?? ''} />
      {/* Also over an event that never comes: a link may have opened the app here. */}
      <ScreenHeader
        title={title}
        isTitleWhole={isLow}
        isModal={isModal}
        onBackPress={goBack}
        withDivider
      />
      <EventGate key={uniqueKey} eventId={eventId} status={status} refreshControl={RefreshControl}>
        <PrematchEventView
          key={eventId}
          eventId={eventId}
          sportId={sport.sportId || main?.sportId || ''}
          hasScoreboard={!isLow}
          refreshControl={RefreshControl}
        />
      </EventGate>
    </Box>
  );
}
