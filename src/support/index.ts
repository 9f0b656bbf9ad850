export { LiveChatButton } from './LiveChatButton';
export { LiveChatProvider } from './LiveChatProvider';
export { useLiveChatOnInit } from './useLiveChatOnInit';
export { openLiveChatWithLoading, useLiveChatTrigger } from './useLiveChatTrigger';
