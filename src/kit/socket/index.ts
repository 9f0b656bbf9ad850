export { awaitAnswer } from './awaitAnswer';
export { DESTROY_WEBSOCKET_CODE, sendPing } from './connection';
export { initialiseWebSocket, WebSocketConstructor } from './managedSocket';
export { type Question, useQuestion } from './useQuestion';
export {
  type SocketAccess,
  type SocketOptions,
  useCreateWebSocketProvider,
  useWebSocket,
} from './useWebSocket';
export { sendMessage, type SocketStatus, WebSocketProvider } from './WebSocketProvider';
