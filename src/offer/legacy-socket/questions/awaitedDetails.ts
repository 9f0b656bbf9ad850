import type { EventID } from '@/vocabulary';
import { removeEventItem } from '../../store/eventActions';
import { dispatch } from '../../store/store';

const ANSWER_DEADLINE_MS = 5000;

/** For each awaited event, what ends the wait. */
const waits = new Map<EventID, () => void>();

/**
 * The server says nothing about an event that it no longer offers, so one that ended while we were
 * away would keep its last prices for good. But a weak network is just as silent: the event goes
 * only if something else has arrived meanwhile, be it a "pong". A late answer brings it back, so this
 * is no word of its end.
 */
export function awaitDetails(id: EventID, webSocket: WebSocket) {
  stopAwaitingDetails(id);
  let isLineAlive = false;
  let isOverdue = false;
  let timer = setTimeout(onDeadline, ANSWER_DEADLINE_MS);

  function onDeadline() {
    isOverdue = true;
    if (!isLineAlive) return;
    stopAwaitingDetails(id);
    if (webSocket.readyState === WebSocket.OPEN) dispatch(removeEventItem(id));
  }

  function onLife() {
    webSocket.removeEventListener('message', onLife);
    isLineAlive = true;
    // A line that has stalled first delivers its backlog, and the answer stands at the end of that.
    if (isOverdue) timer = setTimeout(onDeadline, ANSWER_DEADLINE_MS);
  }

  webSocket.addEventListener('message', onLife);
  waits.set(id, () => {
    clearTimeout(timer);
    webSocket.removeEventListener('message', onLife);
  });
}

export const getAwaitedIds = () => [...waits.keys()];

export const isAwaitingDetails = (id: EventID) => waits.has(id);

export function stopAwaitingDetails(id: EventID) {
  waits.get(id)?.();
  waits.delete(id);
}
