/**
 * Supplies Polish texts for the result of confirming an e-mail address, for deposit and
 * playing-time limits, and for message categories. The object is flat: the dots belong to the
 * property names and build no nested objects. The index module spreads it into vm_common, where
 * texts from other modules share the account.limits and account.messages prefixes, so a prefix
 * alone does not tell which module holds a key.
 */
export const account = {
  'account.accountStatus.list.email.200.close': 'Przejdź do konta',
  'account.accountStatus.list.email.200.content':
    'Dziękujemy! Twój adres e-mail jest potwierdzony.',
  'account.accountStatus.list.email.200.contentHeader': 'Adres e-mail potwierdzony',
  'account.accountStatus.list.email.401.close': 'Przejdź na stronę główną',
  'account.accountStatus.list.email.401.content':
    'Link mógł wygasnąć albo został już użyty. Sprawdź na swoim koncie, czy adres nie jest już potwierdzony.',
  'account.accountStatus.list.email.401.contentHeader': 'Nie udało się potwierdzić adresu',
  'account.accountStatus.list.email.noAnswer.close': 'Spróbuj ponownie',
  'account.accountStatus.list.email.noAnswer.content':
    'Nie dostaliśmy odpowiedzi. Sprawdź połączenie i spróbuj ponownie.',
  'account.accountStatus.list.email.noAnswer.contentHeader': 'Nie udało się potwierdzić adresu',
  'account.consents.submitErrorToastMessage':
    'Nie udało się zapisać zgód. Spróbuj ponownie później.',
  'account.limits.deposit.daily.label': 'Dzienny limit wpłat',
  'account.limits.deposit.daily.outOfMonthlyRange':
    'Przy {monthly} PLN miesięcznie najwyżej {daily} PLN dziennie',
  'account.limits.deposit.daily.required': 'Podaj dzienny limit wpłat',
  'account.limits.deposit.daily.tooHigh': 'Podaj niższą kwotę',
  'account.limits.deposit.monthly.label': 'Miesięczny limit wpłat',
  'account.limits.deposit.monthly.outOfDailyRange':
    'Przy {daily} PLN dziennie co najmniej {monthly} PLN miesięcznie',
  'account.limits.deposit.monthly.required': 'Podaj miesięczny limit wpłat',
  'account.limits.deposit.monthly.tooHigh': 'Podaj niższą kwotę',
  'account.limits.limitsLabel': 'Twoje limity',
  'account.limits.limitsValue': 'Zdecyduj, ile możesz wpłacić i jak długo grać',
  'account.limits.session_time.daily.label': 'Dzienny limit czasu gry',
  'account.limits.session_time.daily.outOfMonthlyRange':
    'Przy {monthly} godz. miesięcznie najwyżej {daily} godz. dziennie',
  'account.limits.session_time.daily.outOfRange': 'Najwyżej {value} godziny',
  'account.limits.session_time.daily.required': 'Podaj dzienny limit czasu gry',
  'account.limits.session_time.monthly.label': 'Miesięczny limit czasu gry',
  'account.limits.session_time.monthly.outOfDailyRange':
    'Przy {daily} godz. dziennie co najmniej {monthly} godz. miesięcznie',
  'account.limits.session_time.monthly.outOfRange': 'Najwyżej {value} godziny',
  'account.limits.session_time.monthly.required': 'Podaj miesięczny limit czasu gry',
  'account.limits.session_time.unit.hour':
    '{count, plural, one {godzina} few {godziny} many {godzin} other {godziny}}',
  'account.messages.types.all': 'Wszystkie',
  'account.messages.types.announcements': 'Ogłoszenia',
  'account.messages.types.information': 'Informacje',
  'account.messages.types.popups': 'Powiadomienia',
  'account.messages.types.regulations': 'Regulaminy',
  'account.messages.types.reminders': 'Przypomnienia',
  'account.messages.types.standard': 'Ogólne',
  'account.messages.types.warnings': 'Ostrzeżenia',
};
