export const messages = {
  'account.messages.historyTypes.active': 'Unread',
  'account.messages.historyTypes.archive': 'Read',
  'account.messages.historyTypes.empty.active.description':
    'When we write to you, you will find the message here.',
  'account.messages.historyTypes.empty.active.title': 'You have no new messages',
  'account.messages.historyTypes.empty.archive.description':
    'Every message that you open goes here.',
  'account.messages.historyTypes.empty.archive.title': 'You have no read messages',
  'account.messages.loadingFailed': 'We could not load your messages',
};
