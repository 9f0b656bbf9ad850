/*
 * Creates the one combo feed that the row, the cards and the message handler share. Its store is
 * offered both as a plain hook and as a comparing one.
 */
import { createWithEqFunction } from '@/kit/state';
import {
  type COTDItem,
  COTDQuestion,
  COTDResponses,
  COTDWebSocketResponses,
  WebSocketMessages,
} from '@/offer/messages';
import { createTipsFeed } from '../sections/createTipsFeed';

export const comboOfTheDayFeed = createTipsFeed({
  questionType: COTDQuestion,
  questionText: WebSocketMessages.subscribeComboOfTheDay,
  replyTypes: COTDResponses,
  replies: COTDWebSocketResponses,
  // Combos are kept in the shape of the message.
  toItem: (combo: COTDItem) => combo,
});

export const handleCOTDMessage = comboOfTheDayFeed.handleMessage;
export const useComboOfTheDayStore = comboOfTheDayFeed.list;
export const useComboOfTheDayStoreWithEq = createWithEqFunction(useComboOfTheDayStore);
