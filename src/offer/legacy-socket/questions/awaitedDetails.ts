import type { EventID } from '@/vocabulary';
import { removeEventItem } from '../../store/eventActions';
import { dispatch } from '../../store/store';

const ANSWER_DEADLINE_MS = 5000;

const deadlines = new Map<EventID, ReturnType<typeof setTimeout>>();

/**
 * The server says nothing about an event that it no longer offers, so one that ended while we were
 * away would keep its last prices for good. A late answer brings the event back.
 */
export function awaitDetails(id: EventID, webSocket: WebSocket) {
  stopAwaitingDetails(id);
  const giveUp = () => {
    deadlines.delete(id);
    if (webSocket.readyState === WebSocket.OPEN) dispatch(removeEventItem(id));
  };
  deadlines.set(id, setTimeout(giveUp, ANSWER_DEADLINE_MS));
}

export function stopAwaitingDetails(id: EventID) {
  clearTimeout(deadlines.get(id));
  deadlines.delete(id);
}
