import { type ReactNode, useMemo } from 'react';
import { createRequiredContext } from '@/kit/hooks';
import type { EventID, SelectionID } from '@/vocabulary';

export interface EventContextValue {
  eventId: EventID;
  isOutright: boolean;
  /** The row belongs to the popular list. */
  isPopular?: boolean;
  /** In a virtual race, the runner that the row stands for. */
  racingSelectionId?: SelectionID;
  /** The row may link to its competition. */
  competitionLink: boolean;
  /** No more bets are taken, whatever its markets still say. */
  isClosed: boolean;
}

type Props = Partial<EventContextValue> & { eventId: EventID; children?: ReactNode };

const [EventContext, useEvent] = createRequiredContext<EventContextValue>('EventProvider');
export { useEvent };

/** Tells every widget of a row or card which event it belongs to; they ask with `useEvent`. */
export function EventProvider(props: Props) {
  const {
    eventId,
    isOutright = false,
    isPopular,
    racingSelectionId,
    competitionLink = false,
    isClosed = false,
  } = props;
  // A new value would render every widget of the row.
  const value = useMemo(
    () => ({ eventId, isOutright, isPopular, racingSelectionId, competitionLink, isClosed }),
    [eventId, isOutright, isPopular, racingSelectionId, competitionLink, isClosed],
  );
  return <EventContext value={value}>{props.children}</EventContext>;
}
