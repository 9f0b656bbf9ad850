import { useState } from 'react';
import { useFocusEffect } from '@/kit/focus';
import { sendMessage } from '@/kit/socket';
import type { EventID } from '@/vocabulary';
import { WebSocketMessages } from '../../messages/WebSocketMessages';
import { useCoveredEvents } from '../../store/coverEvents';
import { eventItemSelector } from '../../store/eventSelectors';
import { useAppSelector } from '../../store/store';
import { useNotificationWebSocket } from '../context';
import { awaitDetails, stopAwaitingDetails } from './awaitedDetails';
import { useStableIds } from './useStableIds';

// The server knows details by event, not by asker: without the count, one screen's withdrawal would
// freeze the prices of another that shows the same event. A new socket starts with none.
const askersBySocket = new WeakMap<WebSocket, Map<EventID, number>>();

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

function createAsker() {
  let socket: WebSocket | undefined;
  let asked = new Set<EventID>();

  return function askFor(ids: readonly EventID[], current = socket) {
    const before = current === socket ? asked : new Set<EventID>();
    socket = current;
    asked = new Set(ids);
    if (!socket) return;

    const askers = askersBySocket.get(socket) ?? new Map<EventID, number>();
    askersBySocket.set(socket, askers);
    const count = (id: EventID, change: number) => {
      const total = (askers.get(id) ?? 0) + change;
      askers.set(id, total);
      return total;
    };

    const dropped = [...before].filter((id) => !asked.has(id) && count(id, -1) === 0);
    const added = [...asked].filter((id) => !before.has(id) && count(id, 1) === 1);
    dropped.forEach(stopAwaitingDetails);
    for (const id of added) awaitDetails(id, socket);
    if (dropped.length > 0) sendMessage(socket, WebSocketMessages.unsubscribeDetails(dropped));
    if (added.length > 0) sendMessage(socket, WebSocketMessages.subscribeDetails(added));
  };
}
