/*
 * Serves the inbox: the unread count, the groups, pages of messages, single ones and the mark that
 * one was read. Messages live on the customer and are turned into the app's records on each
 * request, so a change to one shows in the next answer. Reading a single message does not mark it;
 * that takes the separate route.
 */
import { z } from 'zod';
import type { Area } from '../frame/area';
import { DAY } from '../frame/clock';
import { countText, inForm } from '../frame/exactForm';
import type { Forms } from '../frame/forms';
import type { Frame } from '../frame/frame';
import type { Call } from '../frame/http/route';
import type { Session } from './accounts';
import { ok, refusal, signedInRoute } from './envelope';
import { unreadCount } from './messages';
import { type Message, MESSAGE_GROUPS } from './seededMessages';

const pageSchema = z.strictObject({
  status: z.enum(['available', 'read']),
  group: countText.optional(),
  limit: countText,
  offset: countText,
});

export function messagesArea(frame: Frame) {
  function page(call: Call, { customer }: Session) {
    const { status, group, limit, offset } = inForm(pageSchema, call.query);
    // The records are built before the filter because it compares the app's `status` and
    // `groupId`. Without a group each record is compared with its own and passes. The slice comes
    // last, so the offset counts matching messages: offset 20 and limit 20 take places 20 to 39.
    return ok(
      customer.messages
        .map((message) => messageRecord(message, frame.forms(message.id)))
        .filter((one) => one.status === status && one.groupId === (group ?? one.groupId))
        .slice(offset, offset + limit),
    );
  }

  // Wraps an answer into a handler that finds the message first, and gives 404 if this customer
  // has none with that id. For the read mark the answer is the assignment itself, so its data is
  // true.
  function withMessage(answer: (message: Message) => unknown) {
    return (call: Call, { customer }: Session) => {
      // The parameter is text, so the id is compared as text.
      const message = customer.messages.find(({ id }) => String(id) === call.param('id'));
      return message ? ok(answer(message)) : refusal(404, 'No such message');
    };
  }

  return {
    routes: [
      signedInRoute(frame, 'GET', '/notification/count', (_, { customer }) =>
        ok({ unreadCount: unreadCount(customer) }),
      ),
      signedInRoute(frame, 'GET', '/notification/types', () =>
        ok(MESSAGE_GROUPS.map((enumName, place) => ({ enumName, type: place + 1 }))),
      ),
      signedInRoute(frame, 'GET', '/notification/all', page),
      signedInRoute(
        frame,
        'GET',
        '/notification/single/:id',
        withMessage((message) => messageRecord(message, frame.forms(message.id))),
      ),
      signedInRoute(
        frame,
        'PUT',
        '/notification/set-read/:id',
        withMessage((message) => (message.isRead = true)),
      ),
    ],
  } satisfies Area;
}

/**
 * A group's number is its place in MESSAGE_GROUPS plus one, the same rule by which the types are
 * listed. The two have to change together.
 */
function messageRecord({ id, group, subject, body, sentMs, isRead }: Message, forms: Forms) {
  const record = {
    taskId: id,
    profile: 'app',
    subject,
    message: body,
    expDate: sentMs + 365 * DAY,
    regDate: sentMs,
    status: isRead ? 'read' : 'available',
    groupId: MESSAGE_GROUPS.indexOf(group) + 1,
  };
  return forms.lean(record, ['message']);
}
