export { DESTROY_WEBSOCKET_CODE } from './connection';
export { createHandlerChain, type MessageHandler } from './createHandlerChain';
export { initialiseWebSocket, WebSocketConstructor } from './managedSocket';
export { nameHandler } from './nameHandler';
export { type Question, useQuestion } from './useQuestion';
export {
  type SocketAccess,
  type SocketOptions,
  useCreateWebSocketProvider,
  useWebSocket,
} from './useWebSocket';
export { sendMessage, type SocketStatus, WebSocketProvider } from './WebSocketProvider';
export { inBursts } from './inBursts';
