import { awaitAnswer } from '@/kit/socket';
import type { EventID } from '@/vocabulary';
import { endEvent, removeEventItem } from '../../store/eventActions';
import { dispatch } from '../../store/store';

interface Wait {
  stop: () => void;
  /** Its sport's list of live events has come without it. */
  isUnlisted: boolean;
}

const waits = new Map<EventID, Wait>();

/**
 * The server says nothing about an event that it no longer offers, so one that ended while we were
 * away would keep its last prices for good. A late answer brings it back. So it does not count as
 * over, unless the sport's list of live events lacks it too.
 */
export function awaitDetails(id: EventID, webSocket: WebSocket) {
  stopAwaitingDetails(id);
  const stop = awaitAnswer(webSocket, () => {
    const isOver = waits.get(id)?.isUnlisted;
    stopAwaitingDetails(id);
    dispatch(isOver ? endEvent(id) : removeEventItem(id));
  });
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
