/**
 * Gives the Polish names for transaction statuses and types, under flat keys that end in the code
 * of the status or type. Types are split by the direction of the money, seen from the customer's
 * balance: a reversed payout is incoming, a reversed win is outgoing, and a card game's stake is a
 * PAYOUT while its win is a DEPOSIT. Several codes share a wording on purpose of the table, as
 * BONUS_DEPOSIT and BONUS_DEPOSIT_TURNOVER_BONUS both read "Bonus", so a text does not identify
 * its code. The code's spelling and direction are part of the key, and "default" names none of
 * them.
 */
export const transactionHistory = {
  'kpx.profile.transactionHistory.status.DECLINED': 'Odrzucona',
  'kpx.profile.transactionHistory.status.ERROR': 'Nieudana',
  'kpx.profile.transactionHistory.status.IN_PROGRESS': 'W toku',
  'kpx.profile.transactionHistory.status.PENDING': 'Oczekująca',
  'kpx.profile.transactionHistory.status.SUCCESS': 'Zrealizowana',
  'kpx.profile.transactionHistory.types.default': 'Inna transakcja',
  'kpx.profile.transactionHistory.types.incoming.BANK_DEPOSIT': 'Wpłata przelewem',
  'kpx.profile.transactionHistory.types.incoming.BANK_PAYOUT_REVERSAL': 'Zwrot wypłaty',
  'kpx.profile.transactionHistory.types.incoming.BET_CASHOUT': 'Cashout',
  'kpx.profile.transactionHistory.types.incoming.BET_WON': 'Wygrana',
  'kpx.profile.transactionHistory.types.incoming.BONUS_DEPOSIT': 'Bonus',
  'kpx.profile.transactionHistory.types.incoming.BONUS_DEPOSIT_SINGLE_BET_CASHBACK':
    'Zwrot za przegrany kupon',
  'kpx.profile.transactionHistory.types.incoming.BONUS_DEPOSIT_TURNOVER_BALANCE_FREEBET': 'Freebet',
  'kpx.profile.transactionHistory.types.incoming.BONUS_DEPOSIT_TURNOVER_BONUS': 'Bonus',
  'kpx.profile.transactionHistory.types.incoming.PRZELEWY_24_BLIK_DEPOSIT':
    'Wpłata BLIK (Przelewy24)',
  'kpx.profile.transactionHistory.types.incoming.PRZELEWY_24_DEPOSIT': 'Wpłata Przelewy24',
  'kpx.profile.transactionHistory.types.incoming.TPAY_BLIK_DEPOSIT': 'Wpłata BLIK (Tpay)',
  'kpx.profile.transactionHistory.types.incoming.TPAY_DEPOSIT': 'Wpłata Tpay',
  'kpx.profile.transactionHistory.types.incoming.TVBET_DEPOSIT': 'Gry karciane: wygrana',
  'kpx.profile.transactionHistory.types.incoming.WAGER_BONUS_RELEASED_DEPOSIT': 'Odblokowany bonus',
  'kpx.profile.transactionHistory.types.outgoing.BANK_PAYOUT': 'Wypłata na rachunek bankowy',
  'kpx.profile.transactionHistory.types.outgoing.BET_PLACED': 'Postawiony kupon',
  'kpx.profile.transactionHistory.types.outgoing.BET_WON_REVERSAL': 'Korekta wygranej',
  'kpx.profile.transactionHistory.types.outgoing.BONUS_CANCEL': 'Anulowany bonus',
  'kpx.profile.transactionHistory.types.outgoing.BONUS_CANCEL_SINGLE_BET_CASHBACK':
    'Anulowany zwrot za kupon',
  'kpx.profile.transactionHistory.types.outgoing.BONUS_CANCEL_TURNOVER_BALANCE_FREEBET':
    'Anulowany freebet',
  'kpx.profile.transactionHistory.types.outgoing.BONUS_CANCEL_TURNOVER_BONUS': 'Anulowany bonus',
  'kpx.profile.transactionHistory.types.outgoing.PRZELEWY_24_PAYOUT': 'Wypłata Przelewy24',
  'kpx.profile.transactionHistory.types.outgoing.TVBET_PAYOUT': 'Gry karciane: stawka',
  'kpx.profile.transactionHistory.types.outgoing.WAGER_BONUS_RELEASED_PAYOUT':
    'Bonus przeniesiony na saldo',
  'kpx.profile.transactionHistory.types.incoming.WAGER_BONUS_RELEASED_DEPOSIT_TURNOVER_BALANCE_FREEBET':
    'Odblokowany freebet',
  'kpx.profile.transactionHistory.types.incoming.WAGER_BONUS_RELEASED_DEPOSIT_TURNOVER_BONUS':
    'Odblokowany bonus',
  'kpx.profile.transactionHistory.types.outgoing.WAGER_BONUS_RELEASED_PAYOUT_TURNOVER_BALANCE_FREEBET':
    'Freebet przeniesiony na saldo',
  'kpx.profile.transactionHistory.types.outgoing.WAGER_BONUS_RELEASED_PAYOUT_TURNOVER_BONUS':
    'Bonus przeniesiony na saldo',
};
