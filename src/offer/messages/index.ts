export {
  COTDQuestion,
  PlayerPropsQuestion,
  FantasyQuestion,
  BetBuilderOfTheDayQuestion,
  WebSocketMessages,
} from './WebSocketMessages';
export {
  COTDResponses,
  COTDWebSocketResponses,
  type COTDEvent,
  type COTDItem,
} from './comboOfTheDay';
export {
  PlayerPropsResponses,
  PLAYER_PROPS_DEFAULT_SPORT_ID,
  PlayerPropsWebSocketResponses,
  type PlayerPropsItem,
} from './playerProps';
