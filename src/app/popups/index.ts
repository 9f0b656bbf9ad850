export { closeModalUnlessStartUp } from './closeModalUnlessStartUp';
export { NotificationQueueProvider } from './NotificationQueueProvider';
export { NotificationQueueWrapper } from './NotificationQueueWrapper';
export { useNotificationQueueStore } from './store';
export { usePassTurn } from './usePassTurn';
