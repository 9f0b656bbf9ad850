import type { StaticScreenProps } from '@react-navigation/core';
import { useRazoruzuTranslation } from '@/app/i18n';
import { useUnifiedRouter } from '@/app/router';
import {
  EventItemDataProvider,
  NoResultsViewWithIcon,
  unifiedEventDataIsDisabledSelector,
  unifiedEventDataSportIdSelector,
  useEventDataStore,
} from '@/event-items';
import { ScrollArea } from '@/kit/lists';
import { EventMarkets } from '@/markets';
import { EventProvider } from '@/offer/event';
import { useEventsDetails } from '@/offer/legacy-socket';
import { eventItemSelector, useAppSelector } from '@/offer/store';
import { Skeletons, SkeletonWrapper } from '@/ui/skeleton';
import type { EventID } from '@/vocabulary';
import { CATEGORIES, type Category } from '../categories';
import { FantasyHeader } from '../header/FantasyHeader';
import { FantasyEventHeader } from './FantasyEventHeader';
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
  const isKnown = useAppSelector((offer) => eventItemSelector(offer, eventId) !== undefined);
  useEventsDetails(eventId);

  return (
    <>
      <FantasyHeader title={t(title)} picture={picture} onBack={() => router({ back: true })} />
      <SkeletonWrapper
        // The event of an old link never comes.
        isLoading={!isKnown}
        layoutSkeleton={<FantasySkeletonLoader />}
        fallback={<FantasyEventUnavailable />}
      >
        <EventProvider eventId={eventId}>
          <EventItemDataProvider>
            <FantasyEvent category={category} eventId={eventId} />
          </EventItemDataProvider>
        </EventProvider>
      </SkeletonWrapper>
    </>
  );
}

function FantasyEvent({ category, eventId }: PageProps) {
  const isClosed = useEventDataStore(unifiedEventDataIsDisabledSelector);
  const sportId = useEventDataStore(unifiedEventDataSportIdSelector);
  const Sides = SIDES[CATEGORIES[category].sides];

  if (isClosed) return <FantasyEventUnavailable />;
  if (!sportId) return <FantasySkeletonLoader />;

  return (
    // The slip's banner lies over the end.
    <ScrollArea testID="fantasy-event" contentContainerClassName="grow pb-16">
      <FantasyTimerComponent />
      <Sides />
      <EventMarkets eventId={eventId} sportId={sportId} scrollEnabled={false} />
    </ScrollArea>
  );
}

function FantasyEventUnavailable() {
  const { t } = useRazoruzuTranslation();
  return (
    <NoResultsViewWithIcon
      title={t('sb_base:noEventAvailable')}
      description={t('sb_base:noEventAvailableDescription')}
    />
  );
}

function FantasySkeletonLoader() {
  return <Skeletons number={3} className="gap-3 p-2" skeletonClassName="h-28" />;
}
