import { useBetweenRenders } from '@/kit/hooks';
import { captureException } from '@/kit/reporting';
import { useQuestion } from '@/kit/socket';
import { generateUUID4 } from '@/platform/uuid';
import { LiveListQuestion, WebSocketMessages } from '../messages/WebSocketMessages';
import { useNotificationsWebSocket } from '../notifications-socket/context';
import { expectLiveList, type LiveListListener } from './replyQueue';

/** How long a batch of replies may wait for the cards that a scroll is mounting. */
const MAX_WAIT_MS = 150;

/** Hands over the live events of these sports, and their changes, while the caller's screen has focus. */
export function useLiveList(paths: ReadonlySet<string>, onReplies: LiveListListener) {
  const betweenRenders = useBetweenRenders(MAX_WAIT_MS);

  useQuestion(
    () => {
      // New at each question, so a late reply to the old one finds nobody.
      const id = generateUUID4();
      let isAsked = true;
      const listener: LiveListListener = (...replies) =>
        betweenRenders(() => isAsked && apply(onReplies, ...replies));

      return {
        key: id,
        text: WebSocketMessages.subscribeLiveList([...paths], id),
        withdrawal: WebSocketMessages.unsubscribeFrom(LiveListQuestion, id),
        unsubscribe: true,
        onAsk() {
          const stopExpecting = expectLiveList(id, listener);
          return () => {
            isAsked = false;
            stopExpecting();
          };
        },
      };
    },
    [paths, onReplies, betweenRenders],
    useNotificationsWebSocket(),
  );
}

function apply(listener: LiveListListener, ...[states, action]: Parameters<LiveListListener>) {
  try {
    listener(states, action);
  } catch (error) {
    // Nobody else would catch it, and the actions that wait behind this one would be lost.
    captureException(error, { tags: { type: `[liveList] ${action}` } });
  }
}
