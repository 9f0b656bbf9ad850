import type { StaticScreenProps } from '@react-navigation/core';
import { useRazoruzuTranslation } from '@/app/i18n';
import { useUnifiedRouter } from '@/app/router';
import { EventItemDataProvider } from '@/event-items';
import { ScrollArea } from '@/kit/lists';
import { EventGate, useEventStatus } from '@/markets';
import { EventProvider } from '@/offer/event';
import { useEventsDetails } from '@/offer/legacy-socket';
import type { EventID } from '@/vocabulary';
import { CATEGORIES, type Category } from '../categories';
import { FantasyHeader } from '../header/FantasyHeader';
import { FantasyEventHeader } from './FantasyEventHeader';
import { FantasyMarkets } from './FantasyMarkets';
import { FantasyPlayersEventHeader } from './FantasyPlayersEventHeader';
import { FantasyTimerComponent } from './FantasyTimer';

type ScreenProps = StaticScreenProps<{ eventId: EventID }>;

interface PageProps {
  category: Category;
  eventId: EventID;
}

const SIDES = { clubs: FantasyEventHeader, players: FantasyPlayersEventHeader };

export const FantasyClassicEventScreen = screenOf('CLASSICS');
export const FantasyDerbyEventScreen = screenOf('DERBY');
export const FantasyPlayersEventScreen = screenOf('PLAYERS');

function screenOf(category: Category) {
  // A link to another event of the category reuses the screen, and must not reuse its state.
  return ({ route: { params } }: ScreenProps) => (
    <FantasyEventPage key={params.eventId} category={category} eventId={params.eventId} />
  );
}

/** Its event comes from the offer store, like any event screen's, and not from the fantasy feed. */
function FantasyEventPage({ category, eventId }: PageProps) {
  const { t } = useRazoruzuTranslation();
  const router = useUnifiedRouter();
  const { title, picture } = CATEGORIES[category];
  const { main, status } = useEventStatus(eventId);
  useEventsDetails(eventId);

  return (
    <>
      <FantasyHeader title={t(title)} picture={picture} onBack={() => router({ back: true })} />
      <EventGate eventId={eventId} status={status}>
        <EventProvider eventId={eventId}>
          <EventItemDataProvider>
            <FantasyEvent category={category} eventId={eventId} sportId={main?.sportId} />
          </EventItemDataProvider>
        </EventProvider>
      </EventGate>
    </>
  );
}

function FantasyEvent({ category, eventId, sportId }: PageProps & { sportId?: string }) {
  const Sides = SIDES[CATEGORIES[category].sides];
  return (
    // The slip's banner lies over the end.
    <ScrollArea testID="fantasy-event" contentContainerClassName="grow pb-16">
      <FantasyTimerComponent />
      <Sides />
      <FantasyMarkets eventId={eventId} sportId={sportId} />
    </ScrollArea>
  );
}
