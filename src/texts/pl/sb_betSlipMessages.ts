/**
 * Collects the Polish notices for a bet slip: refusals keyed by betslip codes, stake and selection
 * errors, funding hints and waiting states. Texts that say the slip was not accepted allow another
 * attempt, but unexpectedError warns that it may have gone through and must keep its advice to
 * check first. In ICU message syntax the single quotes around '{{maximum}}' make the braces
 * literal, so a separate substitution has to insert the number; dropping the quotes changes how
 * the text is parsed. The 2 PLN threshold, 20-slip maximum and 3-selection minimum are plain text
 * and must be updated by hand with the rules they describe.
 */
export const sb_betSlipMessages = {
  'betslip.70030010': 'Wybierz co najmniej jeden system.',
  'betslip.70030011': 'Wybierz system, aby postawić ten kupon.',
  'betslip.70030051':
    'Kurs się zmienił, więc kupon nie został przyjęty. Sprawdź nowy kurs i postaw ponownie.',
  'betslip.70030052':
    'Kupon nie został przyjęty: saldo jest za niskie. Zmniejsz stawkę lub wpłać pieniądze.',
  'betslip.70030053':
    'Freebetu nie można użyć na tym kuponie. Sprawdź jego warunki lub zagraj za własne pieniądze.',
  'betslip.70030070': 'Niektórych typów nie można ze sobą łączyć. Usuń jeden z nich.',
  'betslip.error.limit.selections':
    'Ten rodzaj kuponu nie pozwala na taką liczbę typów. Zmień ją lub wybierz inny rodzaj.',
  'betslip.signed-out': 'Kupon nie został przyjęty, bo Twoja sesja wygasła. Postaw go jeszcze raz.',
  'betslip.too-many': 'Kupon nie został przyjęty. Spróbuj ponownie za chwilę.',
  bonus: 'Grasz za środki bonusowe.',
  bonusBalanceTooHigh: 'Środków bonusowych użyjesz, gdy saldo główne spadnie poniżej 2 PLN.',
  depositFunds: 'Wpłać pieniądze',
  emptyDeposit: 'Saldo główne jest za niskie. |ANCHOR:0|, aby grać za własne.',
  'error.betbuilderInterrelation':
    'Tych typów nie można połączyć w Bet Builderze. Usuń jeden z nich.',
  'error.freebetError': 'Nie masz aktywnego freebetu. Aktywuj go w swoich bonusach.',
  'error.interrelation': 'Typów z tego samego wydarzenia nie można łączyć. Usuń jeden z nich.',
  'error.limit.unitStake.maximum': "Maksymalna stawka to '{{maximum}}' PLN.",
  'error.limit.unitStake.minimum': "Minimalna stawka to '{{minimum}}' PLN.",
  'error.limit.unitStake.potentialReturn':
    "Możliwa wygrana nie może przekroczyć '{{maximum}}' PLN. Zmniejsz stawkę lub usuń typ.",
  'error.singleOddsMustBeGreaterThan':
    'Kurs jednego z typów jest poza dozwolonym zakresem. Usuń ten typ.',
  freeBet: 'Grasz za freebet. Niepostawiona reszta może przepaść.',
  'freebet.in.system': 'Freebetu nie można użyć w systemie. Wyłącz go lub zmień rodzaj kuponu.',
  freebetTooSmall: "Twój freebet jest wart '{{worth}}' PLN. Zmniejsz stawkę, aby go użyć.",
  gone: "Usunęliśmy z kuponu to, czego nie można już obstawić: '{{names}}'.",
  goneUnnamed: 'Usunęliśmy z kuponu typy, które nie są już dostępne.',
  'info.lowDeposit': 'Saldo jest za niskie na ten kupon. Zmniejsz stawkę lub wpłać pieniądze.',
  marginZero: 'Na kuponie masz kursy bez marży.',
  marginZeroSwappedToEnhanced: 'Przywróciliśmy kursy bez marży.',
  marginZeroSwappedToRegular: 'Zamieniliśmy kursy na standardowe.',
  'multiwin.money': 'Multiwin zagrasz tylko za własne pieniądze, bez freebetu i bonusu.',
  'multiwin.recalculate.buttonTitle': 'Przelicz',
  'multiwin.recalculate.description': 'Inna stawka i liczba kuponów mogą dać Ci wyższą wygraną.',
  'multiwin.ticketsCount.max': 'Możesz postawić najwyżej 20 kuponów naraz.',
  'multiwin.ticketsCount.min': 'Postaw co najmniej 1 kupon.',
  'multiwin.toggle.buttonTitle': 'Graj <b>Multiwin</b>',
  'multiwin.toggle.description': '<b>Możesz wygrać więcej!</b>\nPodziel stawkę na kilka kuponów.',
  notFound: 'Jeden z typów nie jest już dostępny. Usuń go z kuponu.',
  notSent: 'Kupon nie został wysłany. Sprawdź wpisane wartości i postaw ponownie.',
  ownMoney: 'Wybranym freebetem lub bonusem nie opłacisz teraz kuponu. Grasz za własne pieniądze.',
  systemTooSmall: 'System wymaga co najmniej 3 typów.',
  unexpectedError:
    'Nie dostaliśmy potwierdzenia, ale kupon mógł zostać przyjęty. Sprawdź Moje kupony, zanim zagrasz ponownie.',
  unknownRefusal: 'Nie możemy przyjąć tego kuponu. Zmień typy lub stawkę albo spróbuj później.',
  waitingForBalance:
    'Nie możemy odczytać Twojego salda. Poczekaj chwilę lub sprawdź połączenie z internetem.',
  waitingForFreebet:
    'Nie możemy odczytać Twojego freebetu. Poczekaj chwilę, sprawdź połączenie z internetem lub wyłącz freebet.',
  waitingForOdds: 'Czekamy na aktualne kursy. Jeśli to potrwa, sprawdź połączenie z internetem.',
  'warning.betSlip.oneOfSelectionsIsSuspended':
    'Jeden z typów jest chwilowo zawieszony. Poczekaj lub usuń go z kuponu.',
};
