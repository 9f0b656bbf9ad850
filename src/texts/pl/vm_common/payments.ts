/**
 * Supplies Polish texts for deposits and withdrawals, from choosing a method through waiting to
 * the outcome. Outcomes come as pending, success, refused and error, with a title and subtitle for
 * each. Further texts explain what blocks a payment, such as a reached limit, an unconfirmed bank
 * account or an unverified user, and often carry an anchor leading to the remedy. The last group
 * asks for confirmation when a withdrawal would cancel a bonus or freebet.
 */
export const payments = {
  'account.alerts.withdrawTurnover':
    'Zanim wypłacisz pieniądze, postaw jeszcze kupony za {value} {currency}.',
  'account.balance.changePayment': 'Zmień',
  'account.balance.deposit.confirm_blik.subtitle':
    'Otwórz aplikację swojego banku i zatwierdź płatność.',
  'account.balance.deposit.confirm_blik.title': 'Potwierdź wpłatę w aplikacji banku',
  'account.balance.deposit.error.subtitle':
    'Jeśli bank pobrał pieniądze, doliczymy je do salda, gdy tylko dostaniemy potwierdzenie. Sprawdź saldo, zanim wpłacisz ponownie.',
  'account.balance.deposit.error.title': 'Brak potwierdzenia wpłaty',
  'account.balance.deposit.loadingFailed': 'Nie udało się wczytać metod płatności',
  'account.balance.deposit.pending.subtitle': 'Zwykle trwa to mniej niż minutę.',
  'account.balance.deposit.pending.title': 'Czekamy na potwierdzenie wpłaty',
  'account.balance.deposit.refused.subtitle':
    'Saldo się nie zmieniło. Spróbuj ponownie lub wybierz inną metodę płatności.',
  'account.balance.deposit.refused.title': 'Wpłata odrzucona',
  'account.balance.deposit.success.action': 'Zacznij grać',
  'account.balance.deposit.success.subtitle': 'Doliczyliśmy pieniądze do Twojego salda.',
  'account.balance.deposit.success.title': 'Wpłata przyjęta',
  'account.balance.deposit.validation.min': 'Najniższa wpłata to {min} {currency}',
  'account.balance.paymentMethod': 'Metoda płatności',
  'account.balance.withdraw.error.subtitle':
    'Sprawdź saldo i historię transakcji, zanim spróbujesz ponownie.',
  'account.balance.withdraw.error.title': 'Brak potwierdzenia wypłaty',
  'account.balance.withdraw.infoMessage.accountInCheck':
    'Sprawdzamy numer rachunku. Gdy skończymy, wypłacisz na niego pieniądze.',
  'account.balance.withdraw.infoMessage.noAccount':
    'Dodaj rachunek bankowy, na który wypłacimy Ci pieniądze.',
  'account.balance.withdraw.infoMessage.unconfirmedAccount':
    'Potwierdź swój rachunek przelewem, a wypłacisz na niego pieniądze.',
  'account.balance.withdraw.infoMessage.unverifiedUser.links.addOtherSide':
    'dodaj drugą stronę dowodu osobistego',
  'account.balance.withdraw.infoMessage.unverifiedUser.links.goToAccountSetup':
    'dokończ weryfikację konta',
  'account.balance.withdraw.infoMessage.unverifiedUser.snackbar':
    'Aby wypłacić pieniądze, |ANCHOR:0|.',
  'account.balance.withdraw.infoMessage.userInCheck':
    'Wypłacisz pieniądze, gdy tylko zweryfikujemy Twoje konto.',
  'account.balance.withdraw.infoMessage.verifiedUser':
    'Pieniądze wypłacamy tylko na Twój własny rachunek bankowy.',
  'account.balance.withdraw.loadingFailed': 'Nie udało się wczytać danych do wypłaty',
  'account.balance.withdraw.pending.subtitle': 'To potrwa tylko chwilę.',
  'account.balance.withdraw.pending.title': 'Zlecamy wypłatę',
  'account.balance.withdraw.refused.subtitle': 'Saldo główne się nie zmieniło.',
  'account.balance.withdraw.refused.title': 'Wypłata odrzucona',
  'account.balance.withdraw.success.action': 'Przejdź na stronę główną',
  'account.balance.withdraw.success.subtitle': 'Pieniądze są w drodze na Twój rachunek bankowy.',
  'account.balance.withdraw.success.title': 'Wypłata zlecona',
  'account.balance.withdraw.validation.minMax':
    'Minimum: {min} {currency}. Dostępne: {max} {currency}',
  'account.balance.withdraw.withdrawMethod.AddAccountNumber': 'Dodaj numer rachunku',
  'account.balance.withdraw.withdrawMethod.bankAccountLabel': 'Rachunek do wypłat',
  'account.limits.deposit.snackbarAction.changeLimits': 'Zmień limity',
  'account.limits.deposit.snackbarAction.setLimits': 'Ustaw limity',
  'account.limits.deposit.snackbarMessages.dailyReached':
    'Ta wpłata przekracza Twój dzienny limit. Limit odnowi się jutro o 00:00. |ANCHOR:0|',
  'account.limits.deposit.snackbarMessages.monthlyReached':
    'Ta wpłata przekracza Twój miesięczny limit. Limit odnowi się {date} o 00:00. |ANCHOR:0|',
  'account.limits.deposit.snackbarMessages.noLimits':
    'Zanim wpłacisz pieniądze, określ swoje limity. |ANCHOR:0|',
  'account.limits.deposit.snackbarMessages.restriction':
    'Wpłaty na Twoje konto są zablokowane. Aby poznać powód, |ANCHOR:0|.',
  'account.limits.deposit.snackbarMessages.restrictionAlone':
    'Wpłaty na Twoje konto są zablokowane.',
  'account.limits.deposit.snackbarMessages.trialExpiredAccount':
    'Okres próbny Twojego konta minął. Potwierdź tożsamość, aby wpłacać pieniądze.',
  'blik.code': 'Kod BLIK',
  'blik.customTerms': 'Akceptuję |ANCHOR:0| {provider} i znam |ANCHOR:1|.',
  'blik.links.privacyClause': 'klauzulę informacyjną',
  'blik.links.terms': 'regulamin',
  'blik.wrongCode': 'Nieprawidłowy kod BLIK. Wygeneruj nowy.',
  'withdrawals.warningModal.bonus':
    'Wypłata anuluje Twój aktywny bonus. Czy na pewno chcesz wypłacić {amount}\u00a0{currency}?',
  'withdrawals.warningModal.freebet':
    'Wypłata anuluje Twój aktywny freebet. Czy na pewno chcesz wypłacić {amount}\u00a0{currency}?',
  'withdrawals.warningModal.freebetAndBonus':
    'Wypłata anuluje Twój aktywny bonus i freebet. Czy na pewno chcesz wypłacić {amount}\u00a0{currency}?',
  'withdrawals.warningModal.keep': 'Nie wypłacaj',
  'withdrawals.warningModal.title': 'Wypłacić mimo aktywnych bonusów?',
};
