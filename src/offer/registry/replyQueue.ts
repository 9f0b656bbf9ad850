/*
 * Gathers socket replies for about 100 ms and then calls each list's `onMessage` with the merged
 * states. `registerEventsDispatch` fills the module's `pending` queue, and `flushReplies` empties
 * it, by the timer or by a direct call. Each subscription's replies are merged in order of
 * arrival, checked, and delivered action by action.
 */
import { isRecord } from '@/kit/data';
import { captureException } from '@/kit/reporting';
import { EVENTS_RESPONSE_MESSAGE_TYPES } from '@/vocabulary';
import type { EventStates } from './eventState';
import {
  createGathered,
  type Gathered,
  gatherReply,
  isValidState,
  REGISTRY_NAME,
} from './gatherReply';
import { questionsOf } from './questions';
import {
  REGISTERED_EVENTS_ACTIONS,
  type RegisteredAction,
  useRegisterEventsStore,
} from './registryStore';

const BATCH_MS = 100;
const REPLY_TYPES = new Set<unknown>(Object.values(EVENTS_RESPONSE_MESSAGE_TYPES));

interface Delivery {
  subscriptionId: string;
  action: RegisteredAction;
  states: EventStates;
}

let pending: { subscriptionId: string; reply: unknown }[] = [];
let timer: ReturnType<typeof setTimeout> | undefined;

/** Queues a reply for its list. A goal moves many prices at once; the list redraws once for them. */
export function registerEventsDispatch(reply: unknown) {
  if (!isRecord(reply) || !REPLY_TYPES.has(reply.type)) return;
  const { subscriptionId } = reply;
  if (typeof subscriptionId !== 'string' || !questionOf(subscriptionId)) return;
  pending.push({ subscriptionId, reply });
  // `??=` keeps a running timer, so a steady stream of replies cannot put off the flush.
  timer ??= setTimeout(flushReplies, BATCH_MS);
}

export function flushReplies() {
  // Queue and timer are reset before anything is delivered, so a reply dispatched from within
  // `onMessage` starts a new batch.
  const replies = pending;
  pending = [];
  clearTimeout(timer);
  timer = undefined;

  const batch = new Map<string, Gathered>();
  for (const { subscriptionId, reply } of replies) {
    const gathered = batch.get(subscriptionId) ?? createGathered();
    batch.set(subscriptionId, gathered);
    gatherReply(gathered, reply);
  }
  toDeliveries(batch).forEach(deliver);
}

/** An event that does not fit is left out. */
function toDeliveries(batch: Map<string, Gathered>): Delivery[] {
  const deliveries: Delivery[] = [];
  // Actions form the outer loop: every `set` of the batch goes out before the first `add`, and
  // deletions come last.
  for (const action of Object.values(REGISTERED_EVENTS_ACTIONS)) {
    for (const [subscriptionId, gathered] of batch) {
      const states = gathered[action];
      // A null state marks a deletion and has nothing to check. Removing the current entry while
      // iterating a Map is allowed.
      for (const [id, state] of states) if (state && !isValidState(state)) states.delete(id);
      // An empty `set` goes out only if the server said the list is empty, not when every item
      // failed the check.
      const empties = action === REGISTERED_EVENTS_ACTIONS.SET && gathered.isEmptied;
      if (states.size > 0 || empties) deliveries.push({ subscriptionId, action, states });
    }
  }
  return deliveries;
}

function deliver({ subscriptionId, action, states }: Delivery) {
  try {
    // Looked up again because the list may have unsubscribed since the reply was queued; then
    // nothing is called.
    questionOf(subscriptionId)?.registration.onMessage(states, action);
  } catch (error) {
    // In a timer nobody else would catch it, and the other lists would miss their share.
    captureException(error, { tags: { type: `[${REGISTRY_NAME}]` } });
  }
}

function questionOf(subscriptionId: string) {
  return questionsOf(useRegisterEventsStore.getState().registry).get(subscriptionId);
}
