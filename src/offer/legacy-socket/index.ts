export { useNotificationWebSocket } from './context';
export { useVirtualSportsSubIdStore, askEventList, forgetEventList } from './questions/eventLists';
export { useEvents } from './questions/useEvents';
export { useEventsDetails, useEvent } from './questions/useEventsDetails';
export {
  useSubscribeMatchInfo,
  useSubscribeMatchInfoByIds,
} from './questions/useSubscribeMatchInfo';
