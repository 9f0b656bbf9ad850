import type { Frame } from '../frame/frame';
import type { Customer } from './customer';
import { FIRST_MESSAGE_ID, type MessageText } from './seededMessages';

/** Puts a message into the customer's inbox, unread. The app sees it when it next asks. */
export function addMessage({ clock }: Frame, customer: Customer, text: MessageText) {
  const ids = customer.messages.map(({ id }) => id);
  customer.messages.unshift({
    ...text,
    id: Math.max(FIRST_MESSAGE_ID - 1, ...ids) + 1,
    sentMs: clock.now(),
    isRead: false,
  });
}

export function unreadCount({ messages }: Customer) {
  return messages.filter(({ isRead }) => !isRead).length;
}
