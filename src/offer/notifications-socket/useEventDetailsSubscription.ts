import { useState } from 'react';
import { useQuestion } from '@/kit/socket';
import { generateUUID4 } from '@/platform/uuid';
import { AdvancedPlayerPropsQuestion, WebSocketMessages } from '../messages/WebSocketMessages';
import { useCoveredEvents } from '../store/coverEvents';
import { useNotificationsWebSocket } from './context';
import {
  type AskedDetails,
  awaitEventDetails,
  expectEventDetails,
} from './handleEventDetailsMessage';

/** Keeps an event's item live for a player's page, while the caller's screen has focus. */
export function useEventDetailsSubscription({ eventId, playerId }: AskedDetails) {
  // A reply does not name its player. Only the subscription's id tells a late one from the replies
  // for the next player.
  const subject = `${eventId} ${playerId}`;
  const [{ id, idOf }, setId] = useState(() => ({ id: generateUUID4(), idOf: subject }));
  if (idOf !== subject) setId({ id: generateUUID4(), idOf: subject });

  useCoveredEvents([eventId]);
  useQuestion(
    () => {
      const asked = { eventId, playerId };
      return {
        key: AdvancedPlayerPropsQuestion,
        text: WebSocketMessages.subscribeEventDetails(
          eventId,
          id,
          playerId ? { playerId } : undefined,
        ),
        withdrawal: WebSocketMessages.unsubscribeFrom(AdvancedPlayerPropsQuestion, id),
        onAsk: () => expectEventDetails(id, asked),
        onSent: (webSocket) => awaitEventDetails(asked, webSocket),
      };
    },
    [id, eventId, playerId],
    useNotificationsWebSocket(),
  );
}
