import { useFocusEffect } from '@/kit/focus';
import { sendMessage } from '@/kit/socket';
import { generateUUID4 } from '@/platform/uuid';
import type { EventID } from '@/vocabulary';
import { WebSocketMessages } from '../../messages/WebSocketMessages';
import { useEventResultsStore } from '../../results/eventResultsStore';
import { useNotificationWebSocket } from '../context';
import { useStableIds } from './useStableIds';

const askedIds = new Map<unknown, readonly EventID[]>();

/** Keeps the scores of a sport's live events coming while the caller's screen has focus. */
export function useSubscribeMatchInfo(sportNodeId: string | null | undefined) {
  const { webSocket } = useNotificationWebSocket();

  useFocusEffect(() => {
    if (!webSocket || !sportNodeId) return undefined;
    const subId = generateUUID4();
    useEventResultsStore.getState().removeEventResultsByNodeId(sportNodeId);
    sendMessage(webSocket, WebSocketMessages.qMatchInfo(subId, sportNodeId));
    return () => sendMessage(webSocket, WebSocketMessages.unsub([subId]));
  }, [webSocket, sportNodeId]);
}

/** The same for events named one by one. */
export function useSubscribeMatchInfoByIds(eventIds: readonly EventID[]) {
  const { webSocket } = useNotificationWebSocket();
  const ids = useStableIds(eventIds);

  useFocusEffect(() => {
    if (!webSocket) return undefined;
    const subId = generateUUID4();
    askedIds.set(subId, ids);
    sendMessage(webSocket, WebSocketMessages.qMatchInfoByIds(subId, ids));
    return () => {
      askedIds.delete(subId);
      sendMessage(webSocket, WebSocketMessages.unsub([subId]));
    };
  }, [webSocket, ids]);
}

/** The events that an open question names; none for a question about a whole sport. */
export function getAskedResultIds(subId: string | null | undefined) {
  return askedIds.get(subId) ?? [];
}
