import {
  BaseEvent,
  PopularEventDataProvider,
  unifiedEventDataIsFantasySelector,
  useEventDataStore,
} from '@/event-items';
import { EventProvider } from '@/offer/event';
import type { EventID } from '@/offer/ids';
import { ThemeProvider, themes } from '@/ui/theme';

/** One card of the popular list. */
export function PopularEvent({ eventId }: { eventId: EventID }) {
  return (
    <EventProvider eventId={eventId} isPopular>
      <PopularEventDataProvider>
        <ThemedCard />
      </PopularEventDataProvider>
    </EventProvider>
  );
}

/** A fantasy match-up wears the fantasy colours. */
function ThemedCard() {
  const theme = useEventDataStore(unifiedEventDataIsFantasySelector) ? themes.fantasy : themes.dark;
  return (
    <ThemeProvider key={theme.name} initialTheme={theme}>
      <BaseEvent />
    </ThemeProvider>
  );
}
