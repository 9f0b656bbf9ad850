export { useNotificationWebSocket } from './context';
export { type MarketsListener } from './answers/handler';
export { useVirtualSportsSubIdStore, askEventList, forgetEventList } from './questions/eventLists';
export { useEvents } from './questions/useEvents';
export { useEventsDetails, useEvent } from './questions/useEventsDetails';
export {
  useSubscribeMatchInfo,
  useSubscribeMatchInfoByIds,
} from './questions/useSubscribeMatchInfo';
