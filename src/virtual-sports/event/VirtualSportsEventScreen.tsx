/*
 * Shows one virtual event: its headline, the stream of its fixture and its markets, in one
 * scrolling page. The route's parameter goes through `useEventScreen`, whose event id and status
 * decide, by way of the gate, what appears under the header. The markets wait until the main
 * record names a sport.
 */
import type { StaticScreenProps } from '@react-navigation/core';
import { StyleSheet } from 'react-native';
import { EventHeadline, EventItemDataProvider } from '@/event-items';
import { Footer } from '@/footer';
import { KEYBOARD_SCROLLABLE, ScrollArea } from '@/kit/lists';
import { Box } from '@/kit/ui';
import { EventGate, EventMarkets, useEventScreen } from '@/markets';
import { EventProvider } from '@/offer/event';
import { eventItemSelector, useAppSelector } from '@/offer/store';
import { VirtualSportsStreamSurface } from '../stream/VirtualSportsStreamSurface';
import { VirtualSportsHeader } from '../VirtualSportsHeader';

/**
 * The parameter is also the `key`: another event in the same route mounts the inner component
 * afresh, so that no hook keeps state of the event before.
 */
export function VirtualSportsEventScreen({
  route,
}: StaticScreenProps<{ eventId?: string } | undefined>) {
  const parameter = route.params?.eventId;
  return (
    <Box testID="virtualSportsEventScreen" className="flex-1 bg-background">
      <VirtualSportsEvent key={parameter} parameter={parameter} />
    </Box>
  );
}

function VirtualSportsEvent({ parameter }: { parameter?: string }) {
  const { eventId, main, status } = useEventScreen(parameter);
  // Undefined for as long as the store has no item for this event; the stream surface is rendered
  // all the same.
  const fixture = useAppSelector((offer) => eventItemSelector(offer, eventId)?.event.fixture);

  return (
    <>
      <VirtualSportsHeader />
      <EventGate eventId={eventId} status={status}>
        <ScrollArea {...KEYBOARD_SCROLLABLE} contentContainerClassName="grow">
          <EventProvider eventId={eventId}>
            <EventItemDataProvider>
              <Box testID="virtual-sports-headline" className="flex-row gap-2 px-4 py-2">
                <EventHeadline />
              </Box>
            </EventItemDataProvider>
          </EventProvider>
          <VirtualSportsStreamSurface fixture={fixture} />
          {!!main?.sportId && (
            <EventMarkets
              eventId={eventId}
              sportId={main.sportId}
              scrollEnabled={false}
              contentContainerStyle={styles.markets}
              ListFooterComponent={<Footer />}
              ListFooterComponentStyle={styles.footer}
            />
          )}
        </ScrollArea>
      </EventGate>
    </>
  );
}

/**
 * The markets' list fills what is left of the page, and the automatic margin then pushes the
 * footer to the bottom when there are few markets.
 */
const styles = StyleSheet.create({
  markets: { flexGrow: 1 },
  footer: { marginTop: 'auto', paddingTop: 16 },
});
