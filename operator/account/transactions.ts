import { HOUR } from '../frame/clock';
import type { Frame } from '../frame/frame';
import { times } from '../frame/numbers';
import { cycle } from '../frame/random';

export type Transaction = {
  transactionId: number;
  regDate: number;
  /** Never negative: the type says which way the money went. */
  amount: number;
  currencyCode: 'PLN';
  statusCode: 'SUCCESS' | 'PENDING' | 'IN_PROGRESS' | 'DECLINED' | 'ERROR' | 'FAILED';
  transactionType: TransactionType;
  offerType?: 'SINGLE_BET_CASHBACK' | 'TURNOVER_BALANCE_FREEBET' | 'TURNOVER_BONUS';
  customerId: number;
};

export type TransactionType =
  | 'PRZELEWY_24_DEPOSIT'
  | 'PRZELEWY_24_BLIK_DEPOSIT'
  | 'PRZELEWY_24_PAYOUT'
  | 'TPAY_DEPOSIT'
  | 'TPAY_BLIK_DEPOSIT'
  | 'BANK_DEPOSIT'
  | 'BANK_PAYOUT'
  | 'BANK_PAYOUT_REVERSAL'
  | 'BONUS_DEPOSIT'
  | 'BONUS_CANCEL'
  | 'BET_PLACED'
  | 'BET_WON'
  | 'BET_WON_REVERSAL'
  | 'BET_CASHOUT'
  | 'TVBET_DEPOSIT'
  | 'TVBET_PAYOUT'
  | 'WAGER_BONUS_RELEASED_DEPOSIT'
  | 'WAGER_BONUS_RELEASED_PAYOUT';

type Entry = Pick<Transaction, 'amount' | 'transactionType'> &
  Partial<Pick<Transaction, 'regDate' | 'statusCode' | 'offerType'>>;

const JAN = 101;
const PAST_COUNT = 45;
/** What jan's money did again and again before the operator was started, oldest first. */
const USUAL_DAYS: Entry[] = [
  { transactionType: 'PRZELEWY_24_BLIK_DEPOSIT', amount: 100 },
  { transactionType: 'BET_PLACED', amount: 20 },
  { transactionType: 'BET_WON', amount: 37.84 },
  { transactionType: 'BET_PLACED', amount: 50 },
  { transactionType: 'BET_CASHOUT', amount: 41.5 },
  { transactionType: 'BONUS_DEPOSIT', offerType: 'TURNOVER_BONUS', amount: 50 },
  { transactionType: 'TPAY_DEPOSIT', statusCode: 'DECLINED', amount: 200 },
  { transactionType: 'BANK_PAYOUT', amount: 1250 },
];

/** The ledger behind the transaction history. Whoever moves a customer's money books it here. */
export function createTransactions({ clock }: Frame) {
  const transactions: Transaction[] = [];

  /** The answer is the entry itself: whoever waits for a transfer changes its `statusCode` later. */
  function book(customerId: number, entry: Entry) {
    const transaction: Transaction = {
      transactionId: 9001 + transactions.length,
      regDate: clock.now(),
      currencyCode: 'PLN',
      statusCode: 'SUCCESS',
      customerId,
      ...entry,
    };
    transactions.push(transaction);
    return transaction;
  }

  times(PAST_COUNT, (index) =>
    book(JAN, {
      ...cycle(USUAL_DAYS, index),
      regDate: clock.now() - (PAST_COUNT - index) * 13 * HOUR,
    }),
  );

  return {
    book,
    /** Newest first. */
    of: (customerId: number) =>
      transactions.filter((one) => one.customerId === customerId).reverse(),
  };
}
