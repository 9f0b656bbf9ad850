import { sendMessage } from '@/kit/socket';
import { createStore } from '@/kit/state';
import { type EventListQuestion, WebSocketMessages } from '../../messages/WebSocketMessages';
import { coverEvents } from '../../store/coverEvents';

interface EventList extends EventListQuestion {
  subId: string;
  /** The asker follows `useVirtualSportsSubIdStore` and asks again by itself, under a new id. */
  renewsItself?: boolean;
  /** Called when an answer is in the store; also for an empty one, which leaves no trace there. */
  onAnswer?: () => void;
}

interface VirtualSportsSubIdState {
  /** The last list of which the server said that it has changed. */
  virtualSportsSubId: string | null;
  setVirtualSportsSubId: (subId: string) => void;
}

export const useVirtualSportsSubIdStore = createStore<VirtualSportsSubIdState>((set) => ({
  virtualSportsSubId: null,
  setVirtualSportsSubId: (virtualSportsSubId) => set({ virtualSportsSubId }),
}));

const openLists = new Map<string, EventList>();

/** Asks for a list of events and returns the withdrawal. Only lists asked for here are heard. */
export function askEventList(webSocket: WebSocket | undefined, list: EventList): () => void {
  openLists.set(list.subId, list);
  sendMessage(webSocket, WebSocketMessages.qEvents(list));
  return () => {
    openLists.delete(list.subId);
    sendMessage(webSocket, WebSocketMessages.unsub([list.subId]));
  };
}

/** A withdrawn list's events stay in the store, for the way back, until this is called. */
export function forgetEventList({ subId, live }: Pick<EventList, 'subId' | 'live'>) {
  coverEvents(live ? 'liveEvents' : 'events', subId, []);
}

export function getOpenEventList(subId: string) {
  return openLists.get(subId);
}

export function askEventListAgain(webSocket: WebSocket | undefined, subId: string) {
  const list = openLists.get(subId);
  if (!list || list.renewsItself) return;
  sendMessage(webSocket, WebSocketMessages.unsub([subId]));
  sendMessage(webSocket, WebSocketMessages.qEvents(list));
}
