import type { ReactNode } from 'react';
import {
  currentActiveMarketTotalSelector,
  currentActiveMarketTypeSelector,
  useActiveMarketStore,
} from '@/offer/active-market';
import { useEvent } from '@/offer/event';
import { eventItemSelector, useAppSelector } from '@/offer/store';
import { EventDataProvider } from '../row-data';

/** Feeds a row from the offer store, with the market that the customer chose for the sport. */
export function EventItemDataProvider({ children }: { children: ReactNode }) {
  const { eventId, isPopular } = useEvent();
  const item = useAppSelector((offer) => eventItemSelector(offer, eventId));
  const sportId = item?.event.fixture?.path?.sportId ?? '';
  const marketType = useActiveMarketStore(currentActiveMarketTypeSelector(sportId));
  const total = useActiveMarketStore(currentActiveMarketTotalSelector(sportId));
  if (!item) return null;

  return (
    <EventDataProvider
      // A virtual list hands a row to another event: it must not show the last one's odds meanwhile.
      key={eventId}
      event={item}
      marketType={isPopular ? undefined : marketType}
      marketSpecifierValues={total && !isPopular ? { total } : undefined}
    >
      {children}
    </EventDataProvider>
  );
}
