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
  COTDBaseEntity,
  COTDWebSocketResponses,
  type COTDEvent,
  type COTDItem,
} from './comboOfTheDay';
export {
  PlayerPropsResponses,
  PlayerPropsSelectionStatus,
  PLAYER_PROPS_DEFAULT_SPORT_ID,
  PlayerPropsBaseEntity,
  PlayerPropsWebSocketResponses,
  type PlayerPropsPath,
  type PlayerPropsItem,
} from './playerProps';
