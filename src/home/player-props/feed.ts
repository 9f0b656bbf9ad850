/*
 * Creates the one player feed that the row, the cards and the message handler share. Items are
 * normalized on their way into the store, so cards never see the raw message.
 */
import { createWithEqFunction } from '@/kit/state';
import {
  PlayerPropsQuestion,
  PlayerPropsResponses,
  PlayerPropsWebSocketResponses,
  WebSocketMessages,
} from '@/offer/messages';
import { createTipsFeed } from '../sections/createTipsFeed';
import { normalizeBasePlayerPropsItem } from './rules';

export const playerPropsFeed = createTipsFeed({
  questionType: PlayerPropsQuestion,
  questionText: WebSocketMessages.subscribePlayerProps,
  replyTypes: PlayerPropsResponses,
  replies: PlayerPropsWebSocketResponses,
  toItem: normalizeBasePlayerPropsItem,
});

export const handlePlayerPropsMessage = playerPropsFeed.handleMessage;
/**
 * Normalizing builds new `player` and `selection` objects, hence the comparing hook.
 */
export const usePlayerPropsStoreWithEq = createWithEqFunction(playerPropsFeed.list);
