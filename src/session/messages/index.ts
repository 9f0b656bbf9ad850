export { MessageResponse, MessagesResponse, MessagesTypes } from './schemas';
export { MESSAGES_COUNTER_KEY, useMessagesCounter } from './useMessagesCounter';
