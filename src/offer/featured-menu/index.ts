export {
  NewWebNotificationsWebSocketProvider,
  useNewWebNotificationsWebSocket,
} from './NewWebNotificationsWebSocketProvider';
