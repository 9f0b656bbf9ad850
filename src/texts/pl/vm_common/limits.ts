/**
 * Supplies Polish texts for the ways to restrict play: limits, a 24-hour break, self-exclusion for
 * 3 or 6 months, and closing the account for good. The three blocking actions follow a similar
 * path, from an explanation and a warning to a dialog asking for the password. The limit texts
 * cover editing, saving, refusal and increases that take effect later. The labels and basic
 * validation messages of the limits come from the account module and meet these in vm_common.
 */
export const limits = {
  'account.accountSettings.closeAccountLabel': 'Zamknij konto',
  'account.accountSettings.closeAccountValue': 'Zakończ grę na stałe',
  'account.accountSettings.selfExclusionLabel': 'Samowykluczenie',
  'account.accountSettings.selfExclusionValue': 'Zablokuj konto na 3 lub 6 miesięcy',
  'account.accountSettings.timeoutLabel': 'Przerwa w grze',
  'account.accountSettings.timeoutValue': 'Odpocznij od gry przez 24 godziny',
  'account.accountSettings.verificationError':
    'Nie udało się tego potwierdzić. Sprawdź hasło i połączenie z internetem.',
  'account.closeAccount.closeAccountButtonLabel': 'Zamknij konto',
  'account.closeAccount.closeAccountLabel': 'Zamknięcie konta',
  'account.closeAccount.closeAccountValue':
    'Przed zamknięciem konta wypłać pieniądze i poczekaj na rozliczenie kuponów.',
  'account.closeAccount.dialog.confirmationContent':
    '{counter, plural, =0 {Wylogowujemy Cię…} one {Wylogujemy Cię za {counter} sekundę.} few {Wylogujemy Cię za {counter} sekundy.} many {Wylogujemy Cię za {counter} sekund.} other {Wylogujemy Cię za {counter} sekundy.}}',
  'account.closeAccount.dialog.confirmationTitle': 'Gotowe',
  'account.closeAccount.dialog.content': 'Wpisz hasło, aby zamknąć konto.',
  'account.closeAccount.dialog.placeholder': 'Hasło',
  'account.closeAccount.dialog.title': 'Zamknąć konto?',
  'account.closeAccount.informationDialog.descriptionPartOne': 'zrób sobie 24 godziny przerwy',
  'account.closeAccount.informationDialog.descriptionPartThree': 'ustaw limity wpłat i czasu gry',
  'account.closeAccount.informationDialog.descriptionPartTwo': 'zablokuj konto na 3 lub 6 miesięcy',
  'account.closeAccount.informationDialog.footerText': 'Masz pytania?',
  'account.closeAccount.informationDialog.footerTextUnderline': 'Napisz do nas na czacie.',
  'account.closeAccount.informationDialog.otherOptions': 'Inne możliwości',
  'account.closeAccount.informationDialog.title': 'Zamiast zamykać konto, możesz:',
  'account.closeAccount.otherOptions': 'Sprawdź inne możliwości',
  'account.closeAccount.periodLabel': 'Na jak długo',
  'account.closeAccount.periodValue': 'Na stałe',
  'account.closeAccount.reason': 'Dlaczego zamykasz konto?',
  'account.closeAccount.reasonValue': 'Powód (opcjonalnie)',
  'account.closeAccount.warning': 'Po zamknięciu konta nie zalogujesz się na nie ponownie.',
  'account.limits.cancelLimitsButtonLabel': 'Anuluj',
  'account.limits.changedMeanwhile': 'Limit się zmienił. Teraz: {value}',
  'account.limits.defaultLimitsButtonLabel': 'Przywróć domyślne',
  'account.limits.deposit.daily.delayedValue':
    'Teraz {value}. Od {day}, godz.\u00a0{time}, nowy limit to {newValue}.',
  'account.limits.deposit.monthly.delayedValue':
    'Teraz {value}. Od {day}, godz.\u00a0{time}, nowy limit to {newValue}.',
  'account.limits.editLimitsButtonLabel': 'Zmień limity',
  'account.limits.loadingFailed': 'Nie udało się wczytać limitów',
  'account.limits.refused': '{name}: nie mogliśmy zapisać tej wartości.',
  'account.limits.saveLimitsButtonLabel': 'Zapisz',
  'account.limits.session_time.daily.delayedValue':
    'Teraz {value}. Od {day}, godz.\u00a0{time}, nowy limit to {newValue}.',
  'account.limits.session_time.monthly.delayedValue':
    'Teraz {value}. Od {day}, godz.\u00a0{time}, nowy limit to {newValue}.',
  'account.limits.session_time.unit.minute':
    '{count, plural, one {minuta} few {minuty} many {minut} other {minuty}}',
  'account.limits.submitErrorToastMessage':
    'Nie udało się zapisać wszystkich zmian. Sprawdź, jakie limity masz teraz.',
  'account.limits.submitSuccessToastMessage': 'Zapisaliśmy Twoje limity.',
  'account.limits.waiting': 'Teraz {value}. Wyższy limit zacznie obowiązywać później.',
  'account.selfExclusion.dialog.content': 'Wpisz hasło, aby zablokować konto.',
  'account.selfExclusion.dialog.title': 'Zablokować konto?',
  'account.selfExclusion.exclusionTime': 'Konto będzie zablokowane do',
  'account.selfExclusion.period': 'Na jak długo',
  'account.selfExclusion.saveChangesButtonLabel': 'Zablokuj konto na {duration}',
  'account.selfExclusion.selfExclusionLabel': 'Samowykluczenie',
  'account.selfExclusion.selfExclusionPeriodRadio.SIX_MONTHS': '6 miesięcy',
  'account.selfExclusion.selfExclusionPeriodRadio.THREE_MONTHS': '3 miesiące',
  'account.selfExclusion.selfExclusionValue':
    'Jeśli gra przestaje być rozrywką, zablokuj sobie dostęp do konta na dłużej.',
  'account.selfExclusion.warning':
    'W tym czasie nie zalogujesz się i nie zagrasz. Blokady nie można cofnąć.',
  'account.timeout.dialog.password': 'Wpisz hasło, aby rozpocząć przerwę.',
  'account.timeout.dialog.title': 'Rozpocząć przerwę?',
  'account.timeout.timeoutTime': 'Przerwa potrwa do',
  'account.timeout.periodLabel': 'Na jak długo',
  'account.timeout.periodValue': '24 godziny',
  'account.timeout.timeoutButtonLabel': 'Rozpocznij przerwę',
  'account.timeout.timeoutLabel': 'Przerwa w grze',
  'account.timeout.timeoutValue': 'Odpocznij od zakładów przez 24 godziny.',
  'account.timeout.warning':
    'W czasie przerwy nie zalogujesz się i nie zagrasz. Przerwy nie można skrócić.',
  'kpx.profile.limits.errors.valueHigherThanAvailableMaxValueForLimit.dailyMaxDeposit':
    'Najwyższy dzienny limit wpłat to {max}.',
  'kpx.profile.limits.errors.valueHigherThanAvailableMaxValueForLimit.dailySessionTimeLimit':
    'Najwyższy dzienny limit czasu gry to {max}.',
  'kpx.profile.limits.errors.valueHigherThanAvailableMaxValueForLimit.monthlyMaxDeposit':
    'Najwyższy miesięczny limit wpłat to {max}.',
  'kpx.profile.limits.errors.valueHigherThanAvailableMaxValueForLimit.monthlySessionTimeLimit':
    'Najwyższy miesięczny limit czasu gry to {max}.',
};
