import type { EventID } from '@/vocabulary';
import { endEvent, removeEventItem } from '../../store/eventActions';
import { dispatch } from '../../store/store';

const ANSWER_DEADLINE_MS = 5000;

interface Wait {
  stop: () => void;
  /** Its sport's list of live events has come without it. */
  isUnlisted: boolean;
}

const waits = new Map<EventID, Wait>();

/**
 * The server says nothing about an event that it no longer offers, so one that ended while we were
 * away would keep its last prices for good. But a weak network is just as silent: the event goes
 * only if something else has arrived meanwhile, be it a "pong". A late answer brings it back. So it
 * does not count as over, unless the sport's list of live events lacks it too.
 */
export function awaitDetails(id: EventID, webSocket: WebSocket) {
  stopAwaitingDetails(id);
  let isLineAlive = false;
  let isOverdue = false;
  let timer = setTimeout(onDeadline, ANSWER_DEADLINE_MS);

  function onDeadline() {
    isOverdue = true;
    if (!isLineAlive) return;
    const isOver = waits.get(id)?.isUnlisted;
    stopAwaitingDetails(id);
    if (webSocket.readyState !== WebSocket.OPEN) return;
    dispatch(isOver ? endEvent(id) : removeEventItem(id));
  }

  function onLife() {
    webSocket.removeEventListener('message', onLife);
    isLineAlive = true;
    // A line that has stalled first delivers its backlog, and the answer stands at the end of that.
    if (isOverdue) timer = setTimeout(onDeadline, ANSWER_DEADLINE_MS);
  }

  webSocket.addEventListener('message', onLife);
  const stop = () => {
    clearTimeout(timer);
    webSocket.removeEventListener('message', onLife);
  };
  waits.set(id, { stop, isUnlisted: false });
}

export const isAwaitingDetails = (id: EventID) => waits.has(id);

export function stopAwaitingDetails(id: EventID) {
  waits.get(id)?.stop();
  waits.delete(id);
}

/** For the list of a sport's live events: what it does not name, and does not answer either, is over. */
export function noteUnlisted(isUnlisted: (id: EventID) => boolean) {
  for (const [id, wait] of waits) wait.isUnlisted ||= isUnlisted(id);
}
