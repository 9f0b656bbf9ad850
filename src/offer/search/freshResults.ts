import { useEffect } from 'react';
import { useFocusEffect } from '@/kit/focus';
import { sendMessage } from '@/kit/socket';
import type { EventID } from '@/vocabulary';
import { useNotificationWebSocket } from '../legacy-socket/context';
import { WebSocketMessages } from '../messages/WebSocketMessages';

const REFRESH_MS = 5000;

/** The results that have a row at the moment, out of thousands that a search may find. */
const rendered = new Set<EventID>();

export function useRenderedResult(eventId: EventID) {
  useEffect(() => {
    rendered.add(eventId);
    return () => void rendered.delete(eventId);
  }, [eventId]);
}

/** Asks for the rendered results again and again, while the caller's screen has focus. */
export function useFreshResults(isSearching: boolean) {
  const { webSocket } = useNotificationWebSocket();

  useFocusEffect(() => {
    if (!webSocket || !isSearching) return undefined;
    const timer = setInterval(() => {
      if (rendered.size > 0) askForEvents(webSocket, [...rendered]);
    }, REFRESH_MS);
    return () => clearInterval(timer);
  }, [webSocket, isSearching]);
}

/** Withdrawn at once: the answer still comes, and no updates follow. */
export function askForEvents(webSocket: WebSocket, ids: readonly EventID[]) {
  sendMessage(webSocket, WebSocketMessages.subscribeBase(ids));
  sendMessage(webSocket, WebSocketMessages.unsubscribeBase(ids));
}
