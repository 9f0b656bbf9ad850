/*
 * Renders the rows of an event search: a card for a found event, and a row of skeletons or an
 * empty view for the time without any. Both read the shared search store, so a card needs only its
 * event id.
 */
import { BaseEvent, EventDataProvider } from '@/event-items';
import { reconnect } from '@/kit/network';
import { EventProvider } from '@/offer/event';
import { useRenderedResult, useSearchResultsStore } from '@/offer/search';
import { NoResultsFound } from '@/ui/icons';
import type { EventID } from '@/vocabulary';
import { PrematchLoader } from '../list/PrematchLoader';
import { PrematchWrapper } from '../list/PrematchWrapper';

/** A card with its gap; that of a live event is a little higher. */
export const RESULT_HEIGHT = 146;

const NO_RESULTS = {
  title: 'sb_sports:noResultsFound',
  description: 'sb_sports:noResultsFoundDescription',
  Icon: NoResultsFound,
};

/** A found event. `useFreshResults` keeps its odds up to date. */
export function PrematchSportsItemSearch({ eventId }: { eventId: EventID }) {
  // Selects this one event, so a change to another result does not by itself render the row again.
  const item = useSearchResultsStore((search) => search.events.get(eventId));
  // Comes before the early return, since hooks must run on each render, even while the event is
  // absent.
  useRenderedResult(eventId);
  if (!item) return null;

  return (
    <PrematchWrapper className="py-1">
      <EventProvider eventId={eventId} isPopular>
        <EventDataProvider event={item}>
          <BaseEvent />
        </EventDataProvider>
      </EventProvider>
    </PrematchWrapper>
  );
}

export function PrematchSportsLoadingResults() {
  const isLoading = useSearchResultsStore((search) => search.isLoading);
  const hasFailed = useSearchResultsStore((search) => search.hasFailed);
  // `isEmptyData` is constant because this row stands only where there are no results to list;
  // loading and failure are what vary.
  return (
    <PrematchLoader
      isLoading={isLoading}
      isEmptyData
      hasFailed={hasFailed}
      onRetry={searchAgain}
      empty={NO_RESULTS}
      rowClassName="h-33"
    />
  );
}

function searchAgain() {
  // Passing `onRetry` replaces the loader's default, which is `reconnect`, so it has to be called
  // here as well.
  reconnect();
  useSearchResultsStore.getState().tryAgain();
}
