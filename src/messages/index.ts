export { MessageScreen } from './MessageScreen';
export { MessagesScreen } from './MessagesScreen';
