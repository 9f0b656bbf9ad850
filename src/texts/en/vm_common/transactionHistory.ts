/**
 * Maps transaction statuses and types to English labels, with the code as the last key segment and
 * incoming or outgoing before it for types. Those segments must match the codes being looked up
 * exactly, including case; types.default is the general label for other transactions. Direction
 * matters more than the code's wording: TVBET_DEPOSIT is incoming and reads as a win, while
 * TVBET_PAYOUT is outgoing and reads as a stake. A released bonus has two sides, an outgoing
 * "Bonus moved to your balance" and an incoming "Released bonus". Several codes share one label on
 * purpose of display, so a label can't be mapped back to a single code.
 */
export const transactionHistory = {
  'kpx.profile.transactionHistory.status.DECLINED': 'Declined',
  'kpx.profile.transactionHistory.status.ERROR': 'Failed',
  'kpx.profile.transactionHistory.status.IN_PROGRESS': 'In progress',
  'kpx.profile.transactionHistory.status.PENDING': 'Pending',
  'kpx.profile.transactionHistory.status.SUCCESS': 'Completed',
  'kpx.profile.transactionHistory.types.default': 'Other transaction',
  'kpx.profile.transactionHistory.types.incoming.BANK_DEPOSIT': 'Bank transfer deposit',
  'kpx.profile.transactionHistory.types.incoming.BANK_PAYOUT_REVERSAL': 'Returned withdrawal',
  'kpx.profile.transactionHistory.types.incoming.BET_CASHOUT': 'Cash-out',
  'kpx.profile.transactionHistory.types.incoming.BET_WON': 'Bet won',
  'kpx.profile.transactionHistory.types.incoming.BONUS_DEPOSIT': 'Bonus',
  'kpx.profile.transactionHistory.types.incoming.BONUS_DEPOSIT_SINGLE_BET_CASHBACK':
    'Cashback for a lost bet',
  'kpx.profile.transactionHistory.types.incoming.BONUS_DEPOSIT_TURNOVER_BALANCE_FREEBET':
    'Free bet',
  'kpx.profile.transactionHistory.types.incoming.BONUS_DEPOSIT_TURNOVER_BONUS': 'Bonus',
  'kpx.profile.transactionHistory.types.incoming.PRZELEWY_24_BLIK_DEPOSIT':
    'BLIK deposit (Przelewy24)',
  'kpx.profile.transactionHistory.types.incoming.PRZELEWY_24_DEPOSIT': 'Przelewy24 deposit',
  'kpx.profile.transactionHistory.types.incoming.TPAY_BLIK_DEPOSIT': 'BLIK deposit (Tpay)',
  'kpx.profile.transactionHistory.types.incoming.TPAY_DEPOSIT': 'Tpay deposit',
  'kpx.profile.transactionHistory.types.incoming.TVBET_DEPOSIT': 'Card games: win',
  'kpx.profile.transactionHistory.types.incoming.WAGER_BONUS_RELEASED_DEPOSIT': 'Released bonus',
  'kpx.profile.transactionHistory.types.outgoing.BANK_PAYOUT': 'Withdrawal to bank account',
  'kpx.profile.transactionHistory.types.outgoing.BET_PLACED': 'Bet placed',
  'kpx.profile.transactionHistory.types.outgoing.BET_WON_REVERSAL': 'Corrected win',
  'kpx.profile.transactionHistory.types.outgoing.BONUS_CANCEL': 'Cancelled bonus',
  'kpx.profile.transactionHistory.types.outgoing.BONUS_CANCEL_SINGLE_BET_CASHBACK':
    'Cancelled cashback',
  'kpx.profile.transactionHistory.types.outgoing.BONUS_CANCEL_TURNOVER_BALANCE_FREEBET':
    'Cancelled free bet',
  'kpx.profile.transactionHistory.types.outgoing.BONUS_CANCEL_TURNOVER_BONUS': 'Cancelled bonus',
  'kpx.profile.transactionHistory.types.outgoing.PRZELEWY_24_PAYOUT': 'Przelewy24 withdrawal',
  'kpx.profile.transactionHistory.types.outgoing.TVBET_PAYOUT': 'Card games: stake',
  'kpx.profile.transactionHistory.types.outgoing.WAGER_BONUS_RELEASED_PAYOUT':
    'Bonus moved to your balance',
  'kpx.profile.transactionHistory.types.incoming.WAGER_BONUS_RELEASED_DEPOSIT_TURNOVER_BALANCE_FREEBET':
    'Released free bet',
  'kpx.profile.transactionHistory.types.incoming.WAGER_BONUS_RELEASED_DEPOSIT_TURNOVER_BONUS':
    'Released bonus',
  'kpx.profile.transactionHistory.types.outgoing.WAGER_BONUS_RELEASED_PAYOUT_TURNOVER_BALANCE_FREEBET':
    'Free bet moved to your balance',
  'kpx.profile.transactionHistory.types.outgoing.WAGER_BONUS_RELEASED_PAYOUT_TURNOVER_BONUS':
    'Bonus moved to your balance',
};
