/*
 * Asks the popular socket for its list and describes how to withdraw that question. Replies do not
 * come back here: the socket's handler puts them in the popular store.
 */
import { startSettleDeadline } from '@/kit/fed-list';
import { type Question, useQuestion } from '@/kit/socket';
import { generateUUID4 } from '@/platform/uuid';
import { WEBSOCKET_QUERY_MESSAGE_TYPES } from '@/vocabulary';
import { WebSocketMessages } from '../messages/WebSocketMessages';
import { usePopularEventsStore } from './popularEventsStore';
import { useUnifiedOfferWebSocket } from './UnifiedOfferWebSocketProvider';

/** Keeps the popular list live while the caller's screen has focus. */
export function usePopularOffer() {
  // The question depends on nothing from the render, hence the empty list of dependencies.
  useQuestion(preparePopularQuestion, [], useUnifiedOfferWebSocket());
}

function preparePopularQuestion(): Question {
  // The same id goes into the question and its withdrawal, so the withdrawal ends exactly this
  // subscription.
  const id = generateUUID4();
  return {
    key: id,
    text: WebSocketMessages.qPopularOffer(id),
    withdrawal: WebSocketMessages.unsubscribeFrom(
      WEBSOCKET_QUERY_MESSAGE_TYPES.Q_POPULAR_OFFER,
      id,
    ),
    unsubscribe: true,
    onAsk: () => startSettleDeadline(usePopularEventsStore),
  };
}
