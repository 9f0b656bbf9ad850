import { useState } from 'react';
import { useFocusEffect } from '@/kit/focus';
import type { EventID } from '@/vocabulary';
import { useCoveredEvents } from '../../store/coverEvents';
import { eventItemSelector } from '../../store/eventSelectors';
import { useAppSelector } from '../../store/store';
import { useNotificationWebSocket } from '../context';
import { createAsker } from './askedDetails';
import { useStableIds } from './useStableIds';

/** Keeps all markets of the events live while the caller's screen has focus. */
export function useEventsDetails(idOrIds: EventID | readonly EventID[] | null | undefined) {
  const { webSocket } = useNotificationWebSocket();
  const ids = useStableIds([idOrIds || []].flat());
  const [askFor] = useState(createAsker);

  useCoveredEvents(ids);
  // Two effects, so that a change of the ids leaves alone those that stay.
  useFocusEffect(() => askFor(ids, webSocket), [askFor, ids, webSocket]);
  useFocusEffect(() => () => askFor([]), [askFor]);
}

/** The event's item, kept live with all its markets. Not the `useEvent` of a row's context. */
export function useEvent(id: EventID) {
  useEventsDetails(id);
  return useAppSelector((state) => eventItemSelector(state, id), Object.is);
}
