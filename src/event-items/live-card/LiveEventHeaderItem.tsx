import type { ReactNode } from 'react';
import { EventProvider } from '@/offer/event';
import { eventResultsDataSelector, useEventResultsStoreWithEq } from '@/offer/results';
import type { EventID } from '@/vocabulary';
import { EventDataProvider } from '../row-data';
import { type CardProps, LiveEventHeaderItemAction } from './LiveEventHeaderItemAction';
import { LiveEventHeaderItemDetails } from './LiveEventHeaderItemDetails';
import { LiveEventHeaderItemIcons } from './LiveEventHeaderItemIcons';

interface Props extends CardProps {
  eventId: EventID;
  /** The event that is open: its card has a yellow border. */
  matchKey?: EventID;
}

/** A small card with the score of a live event. It reads the results store, so it has no odds. */
export function LiveEventHeaderItem({ eventId, matchKey, ...card }: Props) {
  return (
    <EventProvider eventId={eventId}>
      <LiveEventHeaderItemDataProvider eventId={eventId}>
        <LiveEventHeaderItemAction {...card} isActive={eventId === matchKey}>
          <LiveEventHeaderItemIcons />
          <LiveEventHeaderItemDetails />
        </LiveEventHeaderItemAction>
      </LiveEventHeaderItemDataProvider>
    </EventProvider>
  );
}

function LiveEventHeaderItemDataProvider(props: { eventId: EventID; children: ReactNode }) {
  const item = useEventResultsStoreWithEq(eventResultsDataSelector(props.eventId));
  return <EventDataProvider event={item}>{props.children}</EventDataProvider>;
}
