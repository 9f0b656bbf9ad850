export { NOTIFICATIONS_SOCKET_NAME, useNotificationsWebSocket } from './context';
export { handleEventDetailsMessage } from './handleEventDetailsMessage';
export { useEventDetailsSubscription } from './useEventDetailsSubscription';
