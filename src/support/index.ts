export { LiveChatButton } from './LiveChatButton';
/** @public */
export { LiveChatLauncher } from './LiveChatLauncher';
export { LiveChatProvider } from './LiveChatProvider';
export { useLiveChatOnInit } from './useLiveChatOnInit';
export { openLiveChatWithLoading, useLiveChatTrigger } from './useLiveChatTrigger';
