import { View } from 'react-native';
import {
  BaseEvent,
  PopularEventDataProvider,
  unifiedEventDataIsFantasySelector,
  useEventDataStore,
} from '@/event-items';
import { useIsNear } from '@/kit/lists';
import { EventProvider } from '@/offer/event';
import { ThemeProvider, themes } from '@/ui/theme';
import type { EventID } from '@/vocabulary';
import { CARD_GAP } from './cardSizes';

interface Props {
  eventId: EventID;
  place: number;
  minHeight?: number;
}

/** One card of the popular list. Far from the window it stands still, and catches up on its way in. */
export function PopularEvent({ eventId, place, minHeight }: Props) {
  const [view, isNear] = useIsNear({ place });

  return (
    <View ref={view} collapsable={false} className="px-2">
      <EventProvider eventId={eventId} isPopular>
        <PopularEventDataProvider standsStill={!isNear}>
          <ThemedCard minHeight={minHeight} />
        </PopularEventDataProvider>
      </EventProvider>
    </View>
  );
}

/** A fantasy match-up wears the fantasy colours. The gap is the card's own, so it goes with it. */
function ThemedCard({ minHeight }: Pick<Props, 'minHeight'>) {
  const theme = useEventDataStore(unifiedEventDataIsFantasySelector) ? themes.fantasy : themes.dark;
  return (
    <ThemeProvider key={theme.name} initialTheme={theme}>
      <BaseEvent style={{ marginTop: CARD_GAP, minHeight }} />
    </ThemeProvider>
  );
}
