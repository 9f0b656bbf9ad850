import { useEffect } from 'react';
import { useQuestion } from '@/kit/socket';
import { WebSocketMessages } from '@/offer/messages';
import { useNotificationsWebSocket } from '@/offer/notifications-socket';
import { generateUUID4 } from '@/platform/uuid';
import { WEBSOCKET_QUERY_MESSAGE_TYPES } from '@/vocabulary';
import { useVirtualSportsStore } from '../store';

const { Q_ACTIVE_SEASON } = WEBSOCKET_QUERY_MESSAGE_TYPES;

const clearSeason = () => useVirtualSportsStore.getState().clearSeason();

/** Keeps the competition's season in the store while the caller's screen has focus. */
export function useActiveSeason(competitionPath: string | undefined) {
  useQuestion(
    () => {
      // Also without a competition: the last one's rounds must not stand under another sport.
      clearSeason();
      if (!competitionPath) return undefined;
      const id = generateUUID4();
      return {
        key: Q_ACTIVE_SEASON,
        text: WebSocketMessages.subscribeVirtualActiveSeason(competitionPath, id),
        withdrawal: WebSocketMessages.unsubscribeFrom(Q_ACTIVE_SEASON, id),
      };
    },
    [competitionPath],
    useNotificationsWebSocket(),
  );
  useEffect(() => clearSeason, []);
}
