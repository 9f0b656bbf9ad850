export {
  COTDQuestion,
  PlayerPropsQuestion,
  FantasyQuestion,
  AdvancedPlayerPropsQuestion,
  BetBuilderOfTheDayQuestion,
  WebSocketMessages,
  type EventListQuestion,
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
