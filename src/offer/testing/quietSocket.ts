/** An open socket on which nothing comes but the "pong" to each "ping". */
export function quietSocket() {
  const line = new EventTarget();
  const answer = () => line.dispatchEvent(new MessageEvent('message', { data: 'pong' }));
  const send = (text: string) => text === 'ping' && setTimeout(answer, 100);
  return Object.assign(line, { readyState: WebSocket.OPEN, send }) as unknown as WebSocket;
}
