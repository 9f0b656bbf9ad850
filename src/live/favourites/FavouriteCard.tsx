/*
 * Draws one favourite live event as a swipeable card. Data comes in through nested layers: the
 * event's own provider, then its item from the offer store, then event data made from that item
 * and the results store. The innermost component reads the sport and competition from that data
 * and hands them to the swipe. The order matters, because each inner layer uses what the one
 * around it supplies.
 */
import type { ReactNode } from 'react';
import {
  EventDataProvider,
  LiveEventItem,
  unifiedEventDataLiveFavouriteDataSelector,
  useEventDataStoreWithEq,
} from '@/event-items';
import { EventProvider } from '@/offer/event';
import type { EventItem } from '@/offer/records';
import { eventResultsUpdateDeltaSelector, useEventResultsStoreWithEq } from '@/offer/results';
import { eventItemSelector, useAppSelector } from '@/offer/store';
import type { EventID } from '@/vocabulary';
import { FavouriteSwipe } from '../card/FavouriteSwipe';

/** A favourite with its score and its main market. */
export function FavouriteCard({ eventId }: { eventId: EventID }) {
  return (
    <EventProvider eventId={eventId}>
      <WithPrices eventId={eventId}>
        <SwipeableLine eventId={eventId} />
      </WithPrices>
    </EventProvider>
  );
}

function WithPrices({ eventId, children }: { eventId: EventID; children: ReactNode }) {
  // Until the offer holds the item nothing is drawn, so the layers below can count on having one.
  const item = useAppSelector((offer) => eventItemSelector(offer, eventId), Object.is);
  return item && <WithScore item={item}>{children}</WithScore>;
}

function WithScore({ item, children }: { item: EventItem; children: ReactNode }) {
  // The selector is built from the item, so a new item also changes what is read from the results.
  const event = useEventResultsStoreWithEq(eventResultsUpdateDeltaSelector(item));
  return <EventDataProvider event={event}>{children}</EventDataProvider>;
}

function SwipeableLine({ eventId }: { eventId: EventID }) {
  // The event data may lack either id; the defaults keep both props strings.
  const { sportId = '', competitionId = '' } = useEventDataStoreWithEq(
    unifiedEventDataLiveFavouriteDataSelector,
  );
  return (
    <FavouriteSwipe id={eventId} sportId={sportId} competitionId={competitionId}>
      <LiveEventItem.Default />
    </FavouriteSwipe>
  );
}
