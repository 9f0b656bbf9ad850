const ANSWER_DEADLINE_MS = 5000;

/**
 * For questions about what may be gone, of which the server then says nothing. A weak network is just
 * as silent: `onMissing` runs only if something else has arrived meanwhile, be it a "pong" (so send a
 * ping right behind the question). Whoever hears the answer calls the result, which ends the wait.
 */
export function awaitAnswer(webSocket: WebSocket, onMissing: () => void): () => void {
  let isLineAlive = false;
  let isOverdue = false;
  let timer = setTimeout(onDeadline, ANSWER_DEADLINE_MS);

  function onDeadline() {
    isOverdue = true;
    if (isLineAlive && webSocket.readyState === WebSocket.OPEN) onMissing();
  }

  function onLife() {
    webSocket.removeEventListener('message', onLife);
    isLineAlive = true;
    // A line that has stalled first delivers its backlog, and the answer stands at the end of that.
    if (isOverdue) timer = setTimeout(onDeadline, ANSWER_DEADLINE_MS);
  }

  webSocket.addEventListener('message', onLife);
  return () => {
    clearTimeout(timer);
    webSocket.removeEventListener('message', onLife);
  };
}
