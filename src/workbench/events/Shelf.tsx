/*
 * Frames the event samples and supplies their data. Shelf uses one id as both the visible heading
 * and the test id, so renaming it changes both.
 */
import type { ReactNode } from 'react';
import { EventItemDataProvider } from '@/event-items';
import { Box, Text } from '@/kit/ui';
import { EventProvider } from '@/offer/event';
import type { EventID } from '@/vocabulary';

/** A section without side margins: rows are as wide as the screen. */
export function Shelf({ id, children }: { id: string; children: ReactNode }) {
  return (
    <Box testID={id} className="pb-4">
      <Text role="heading" className="p-2 text-2xl font-semibold">
        {id}
      </Text>
      {children}
    </Box>
  );
}

/**
 * EventItemDataProvider is given no id of its own, so it has to stay inside the EventProvider that
 * names the event.
 */
export function Fed({ eventId, children }: { eventId: EventID; children: ReactNode }) {
  return (
    <EventProvider eventId={eventId} competitionLink>
      <EventItemDataProvider>{children}</EventItemDataProvider>
    </EventProvider>
  );
}
