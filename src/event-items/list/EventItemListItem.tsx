/*
 * Puts together one desktop row. The event provider has to be the outer one, because the data
 * provider inside it reads the event id from its context.
 */
import { type EventContextValue, EventProvider } from '@/offer/event';
import type { EventID } from '@/vocabulary';
import { EventItem } from '../rows/EventItem';
import { EventItemDataProvider } from './EventItemDataProvider';

interface Props extends Partial<Pick<EventContextValue, 'competitionLink' | 'racingSelectionId'>> {
  eventId: EventID;
}

export function EventItemListItem(props: Props) {
  return (
    <EventProvider {...props}>
      <EventItemDataProvider>
        <EventItem.Desktop />
      </EventItemDataProvider>
    </EventProvider>
  );
}
