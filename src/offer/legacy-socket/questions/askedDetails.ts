import { sendMessage, sendPing } from '@/kit/socket';
import type { EventID } from '@/vocabulary';
import { WebSocketMessages } from '../../messages/WebSocketMessages';
import { eventItemSelector } from '../../store/eventSelectors';
import { store } from '../../store/store';
import { awaitDetails, isAwaitingDetails, stopAwaitingDetails } from './awaitedDetails';

// The server knows details by event, not by asker: without the count, one screen's withdrawal would
// freeze the prices of another that shows the same event. A new socket starts with none.
const askersBySocket = new WeakMap<WebSocket, Map<EventID, number>>();

/** Whether the server is keeping the event's details up to date on this socket. */
export function areDetailsAsked(webSocket: WebSocket | undefined, id: EventID): boolean {
  return Boolean(webSocket && askersBySocket.get(webSocket)?.get(id));
}

/** Asks for event details on behalf of one screen, which names all events that it needs now. */
export function createAsker() {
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
    const added = [...asked].filter(
      (id) => !before.has(id) && (count(id, 1) === 1 || lacksDetails(id)),
    );
    dropped.forEach(stopAwaitingDetails);
    for (const id of added) awaitDetails(id, socket);
    if (dropped.length > 0) sendMessage(socket, WebSocketMessages.unsubscribeDetails(dropped));
    if (added.length === 0) return;
    sendMessage(socket, WebSocketMessages.subscribeDetails(added));
    // On a quiet line the wait for an event that has gone would go on until the next regular ping.
    sendPing(socket);
  };
}

/**
 * Details were asked for, but the store holds a shorter item that came later, or the event has
 * gone.
 */
function lacksDetails(id: EventID) {
  return !isAwaitingDetails(id) && !eventItemSelector(store.getState(), id)?.isWhole;
}
