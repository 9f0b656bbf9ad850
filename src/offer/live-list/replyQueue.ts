import { isRecord } from '@/kit/data';
import type { EventStates } from './eventState';
import {
  createGathered,
  gatherReply,
  isValidState,
  LIVE_LIST_ACTIONS,
  type LiveListAction,
} from './gatherReply';

const BATCH_MS = 100;

export type LiveListListener = (states: EventStates, action: LiveListAction) => void;

/** By subscription id: who listens, and what has come in this batch. */
const openLists = new Map<unknown, { listener: LiveListListener; replies: unknown[] }>();
let timer: ReturnType<typeof setTimeout> | undefined;

/** Accepts the replies to a question until the returned function is called. */
export function expectLiveList(subscriptionId: string, listener: LiveListListener) {
  openLists.set(subscriptionId, { listener, replies: [] });
  return () => void openLists.delete(subscriptionId);
}

/** Queues a reply for its list. A goal moves many prices at once; the list renders once for them. */
export function queueLiveListReply(reply: unknown) {
  const list = isRecord(reply) && openLists.get(reply.subscriptionId);
  if (!list) return;
  list.replies.push(reply);
  timer ??= setTimeout(flushReplies, BATCH_MS);
}

export function flushReplies() {
  clearTimeout(timer);
  timer = undefined;
  for (const { listener, replies } of openLists.values()) handOver(replies.splice(0), listener);
}

/** An event that does not fit is left out. */
function handOver(replies: unknown[], listener: LiveListListener) {
  const gathered = createGathered();
  for (const reply of replies) gatherReply(gathered, reply);

  for (const action of LIVE_LIST_ACTIONS) {
    const states = gathered[action];
    for (const [id, state] of states) if (state && !isValidState(state)) states.delete(id);
    const empties = action === 'set' && gathered.isEmptied;
    if (states.size > 0 || empties) listener(states, action);
  }
}
