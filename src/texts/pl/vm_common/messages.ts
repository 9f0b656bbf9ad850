/**
 * Supplies Polish texts for the two message lists, where active means unread and archive read:
 * opening a message moves it to the second, as its empty-list text explains.
 */
export const messages = {
  'account.messages.historyTypes.active': 'Nieprzeczytane',
  'account.messages.historyTypes.archive': 'Przeczytane',
  'account.messages.historyTypes.empty.active.description':
    'Gdy napiszemy do Ciebie, znajdziesz wiadomość tutaj.',
  'account.messages.historyTypes.empty.active.title': 'Nie ma tu nowych wiadomości',
  'account.messages.historyTypes.empty.archive.description':
    'Każda wiadomość, którą otworzysz, trafi tutaj.',
  'account.messages.historyTypes.empty.archive.title': 'Nie ma tu przeczytanych wiadomości',
  'account.messages.loadingFailed': 'Nie udało się wczytać wiadomości',
};
