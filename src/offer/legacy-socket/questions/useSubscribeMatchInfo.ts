import { useFocusEffect } from '@/kit/focus';
import { sendMessage } from '@/kit/socket';
import { generateUUID4 } from '@/platform/uuid';
import type { EventID } from '@/vocabulary';
import { WebSocketMessages } from '../../messages/WebSocketMessages';
import { useEventResultsStore } from '../../results/eventResultsStore';
import { useNotificationWebSocket } from '../context';
import { useStableIds } from './useStableIds';

interface AskedResults {
  /** The events that the question names; none if it is about a whole sport. */
  ids: readonly EventID[];
  sportNodeId?: string;
}

/** By subscription id. */
const openQuestions = new Map<string, AskedResults>();

/** Keeps the scores of a sport's live events coming while the caller's screen has focus. */
export function useSubscribeMatchInfo(sportNodeId: string | null | undefined) {
  const { webSocket } = useNotificationWebSocket();

  useFocusEffect(() => {
    if (!webSocket || !sportNodeId) return undefined;
    useEventResultsStore.getState().removeEventResultsByNodeId(sportNodeId);
    return ask(webSocket, { ids: [], sportNodeId }, (subId) =>
      WebSocketMessages.qMatchInfo(subId, sportNodeId),
    );
  }, [webSocket, sportNodeId]);
}

/** The same for events named one by one. */
export function useSubscribeMatchInfoByIds(eventIds: readonly EventID[]) {
  const { webSocket } = useNotificationWebSocket();
  const ids = useStableIds(eventIds);

  useFocusEffect(() => {
    if (!webSocket) return undefined;
    return ask(webSocket, { ids }, (subId) => WebSocketMessages.qMatchInfoByIds(subId, ids));
  }, [webSocket, ids]);
}

/** Nothing once the question has been withdrawn. */
export const getAskedResults = (subId: string) => openQuestions.get(subId);

function ask(webSocket: WebSocket, asked: AskedResults, textOf: (subId: string) => string) {
  const subId = generateUUID4();
  openQuestions.set(subId, asked);
  sendMessage(webSocket, textOf(subId));
  return function withdraw() {
    openQuestions.delete(subId);
    sendMessage(webSocket, WebSocketMessages.unsub([subId]));
  };
}
