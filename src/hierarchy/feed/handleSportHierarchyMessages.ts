/*
 * Takes replies about the sports tree off the socket and applies them to the store. A map leads
 * from the type of a reply to a function that parses it and changes the tree of its source, with a
 * full set, an added node and a removed node for each of the three sources. The result tells the
 * caller whether the reply was applied.
 */
import { ZodError } from 'zod';
import { isRecord } from '@/kit/data';
import { captureException } from '@/kit/reporting';
import { NOTIFICATIONS_SOCKET_NAME } from '@/offer/notifications-socket';
import { useSportHierarchyStore } from '../store';
import type { SportHierarchySource } from '../tree/node';
import { ActivateReply, DeactivateReply, SetReply } from './schemas';

const SPORT_HIERARCHY_MESSAGES = {
  DATA_MISMATCH: 'SportHierarchy data mismatch',
  MESSAGE_HANDLER_ERROR: 'Sport Hierarchy message handler error',
};

/**
 * Filled while the module loads, before the line that defines `repliesOf` is reached; this works
 * because a function declaration is hoisted, as a `const` would not be.
 */
const REPLIES = new Map([
  ...repliesOf('R_PREMATCH_HIERARCHY', 'prematch'),
  ...repliesOf('R_LIVE_HIERARCHY', 'live'),
  ...repliesOf('R_VIRTUAL_PREMATCH_HIERARCHY', 'virtual'),
]);

/** Applies every reply about the tree, whichever screen asked. */
export function handleSportHierarchyMessages(message: unknown): boolean {
  // Messages of other feeds end here or at the lookup below, without a report.
  if (!isRecord(message) || typeof message.subscriptionId !== 'string') return false;
  const apply = typeof message.type === 'string' && REPLIES.get(message.type);
  if (!apply) return false;

  try {
    apply(message);
    return true;
  } catch (error) {
    const { DATA_MISMATCH, MESSAGE_HANDLER_ERROR } = SPORT_HIERARCHY_MESSAGES;
    // A reply of the wrong shape is told apart from a failure in applying it; only the latter also
    // goes to the console. Neither is thrown on to the caller.
    const isMismatch = error instanceof ZodError;
    if (!isMismatch) console.error('Error in handleSportHierarchyMessages', error);
    captureException(error, {
      tags: {
        source: NOTIFICATIONS_SOCKET_NAME,
        message: isMismatch ? DATA_MISMATCH : MESSAGE_HANDLER_ERROR,
      },
      extra: { data: message },
    });
    return false;
  }
}

function repliesOf(
  type: string,
  source: SportHierarchySource,
): [type: string, apply: (reply: unknown) => void][] {
  // Holds the getter, not the state, so each reply works on the store as it is when the reply
  // arrives.
  const tree = useSportHierarchyStore.getState;
  return [
    [
      type,
      (reply) => {
        const { path, items } = SetReply.parse(reply);
        // Without nodes, the path of the reply is all that says which level is empty.
        if (items.length > 0) tree().addItems(items, source);
        else tree().noteEmpty(path, source);
      },
    ],
    [`${type}_ACTIVATE`, (reply) => tree().addItem(ActivateReply.parse(reply).item, source)],
    [`${type}_DEACTIVATE`, (reply) => tree().removeItem(DeactivateReply.parse(reply).path, source)],
  ];
}
