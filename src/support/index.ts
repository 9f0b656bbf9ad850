export { LiveChatButton } from './LiveChatButton';
export { openLiveChatWithLoading, useLiveChatTrigger } from './useLiveChatTrigger';
