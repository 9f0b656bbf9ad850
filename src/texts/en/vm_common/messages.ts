/**
 * Supplies the English texts for a message list with two views, where the active type is shown as
 * Unread and archive as Read. Each view has its own empty-state title and description, while
 * loadingFailed covers a failed load, so an error isn't shown as an empty list.
 */
export const messages = {
  'account.messages.historyTypes.active': 'Unread',
  'account.messages.historyTypes.archive': 'Read',
  'account.messages.historyTypes.empty.active.description':
    'When we write to you, you will find the message here.',
  'account.messages.historyTypes.empty.active.title': 'No new messages here',
  'account.messages.historyTypes.empty.archive.description':
    'Every message that you open goes here.',
  'account.messages.historyTypes.empty.archive.title': 'No read messages here',
  'account.messages.loadingFailed': 'We could not load your messages',
};
