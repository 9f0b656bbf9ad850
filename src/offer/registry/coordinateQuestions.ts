/*
 * Sends over the socket just the difference between the questions the registry now calls for and
 * those already asked, which `asked` remembers between runs.
 */
import { deepEqual } from 'fast-equals';
import type { SocketAccess } from '@/kit/socket';
import { WebSocketMessages } from '../messages/WebSocketMessages';
import { questionsOf } from './questions';
import { useRegisterEventsStore } from './registryStore';

/** Keeps the socket's questions in step with the registry, until the result is called. */
export function coordinateQuestions({ sendMessage }: SocketAccess): () => void {
  let asked = questionsOf(new Map());

  return useRegisterEventsStore.subscribe(
    ({ registry }) => questionsOf(registry),
    (wanted) => {
      for (const [id, { message }] of asked) {
        if (!wanted.has(id))
          sendMessage(WebSocketMessages.unsubscribeFrom(message.type, id), id, true);
      }
      // A message that changed under the same id is sent again, with no unsubscribe before it.
      for (const [id, { message }] of wanted) {
        if (!deepEqual(message, asked.get(id)?.message)) sendMessage(JSON.stringify(message), id);
      }
      // Both loops compare with the previous map, so it is replaced last.
      asked = wanted;
    },
    { fireImmediately: true },
  );
}
