/*
 * Decides whether a payment may start, answering with a refusal or with undefined. The checks for
 * every payment come first, on the minimum amount and on a refusal kept with the customer. After
 * them a deposit is held against the customer's limits, and a withdrawal against bank account,
 * running offers and balance. The first check that fails answers, so their order settles which
 * code goes out.
 */
import { activeOffers, type BonusOffer } from '../account/bonusOffer';
import type { Customer } from '../account/customer';
import { limitOf } from '../account/limits';
import type { Transaction } from '../account/transactions';
import { timeText } from '../frame/clock';
import { sumOf } from '../frame/numbers';
import { MIN_AMOUNT, type Provider, PROVIDERS } from './providers';

export type Refusal = { responseCode: number; responseText: string; referenceObject?: unknown };

type Wish = {
  customer: Customer;
  provider: Provider;
  amount: number;
  /** Of this customer. */
  transactions: Transaction[];
  nowMs: number;
};

/** Why this payment may not start now, if so. */
export function refusalOf(wish: Wish): Refusal | undefined {
  if (wish.amount < MIN_AMOUNT) return refuse(AMOUNT_NOT_POSSIBLE, 'Amount is too small');
  const { paymentRefusal } = wish.customer;
  if (paymentRefusal) {
    const { code, amount } = paymentRefusal;
    // Without an amount this stays falsy, and the spread below then adds no `referenceObject`
    // member at all.
    const referenceObject = amount && { amount, currency: 'PLN' };
    return { ...refuse(code, 'Payments are refused'), ...(referenceObject && { referenceObject }) };
  }
  return wish.provider.isDeposit ? depositRefusal(wish) : withdrawalRefusal(wish);
}

export function paidDeposits(transactions: Transaction[]) {
  // A provider's `code` is what a transfer is booked under as `transactionType`. Deposits that are
  // still open or have failed do not count.
  const types = PROVIDERS.filter(({ isDeposit }) => isDeposit).map(({ code }) => code);
  return transactions.filter(
    ({ transactionType, statusCode }) =>
      types.includes(transactionType) && statusCode === 'SUCCESS',
  );
}

/**
 * A code of this stand-in: the amount is too small, or more than there is. The app's forms prevent
 * both.
 */
const AMOUNT_NOT_POSSIBLE = 2001;
/** A code of this stand-in, too. */
const NO_CONFIRMED_ACCOUNT = 2002;

function depositRefusal({ customer, amount, transactions, nowMs }: Wish) {
  const daily = limitOf(customer.limits, 'DAILY_MAX_DEPOSIT', nowMs);
  const monthly = limitOf(customer.limits, 'MONTHLY_MAX_DEPOSIT', nowMs);
  // Both limits must be set: one missing is enough to refuse, before anything is summed.
  if (daily === null || monthly === null) return refuse(65, 'No limits are set');

  const today = timeText(nowMs).slice(0, 'YYYY-MM-DD'.length);
  const month = today.slice(0, 'YYYY-MM'.length);
  // The asked amount counts too. With 80 paid today and a limit of 100, asking 20 gives exactly
  // 100 and passes, while 21 is refused.
  const sumWith = (period: string) =>
    amount +
    sumOf(
      paidDeposits(transactions).filter(({ regDate }) => timeText(regDate).startsWith(period)),
      (paid) => paid.amount,
    );
  if (sumWith(today) > daily) return refuse(1020, 'Daily limit is reached');
  return sumWith(month) > monthly ? refuse(1022, 'Monthly limit is reached') : undefined;
}

function withdrawalRefusal({ customer, amount }: Wish) {
  // A customer without any bank account ends here as well, since undefined differs from the wanted
  // status.
  if (customer.identity.bankAccount?.status !== 'ACTIVE_AND_BELONGS_TO_CUSTOMER')
    return refuse(NO_CONFIRMED_ACCOUNT, 'No confirmed bank account');
  const running = activeOffers(customer.offers).map((offer) => runningOffer(offer, customer));
  if (running.length > 0) return { ...refuse(66, 'Offers are running'), referenceObject: running };
  // Withdrawing the whole balance is possible; only more than that is refused.
  return amount > customer.balance.MAIN_CUSTOMER_ACCOUNT_BALANCE
    ? refuse(AMOUNT_NOT_POSSIBLE, 'Balance is too low')
    : undefined;
}

function refuse(responseCode: number, responseText: string): Refusal {
  return { responseCode, responseText };
}

function runningOffer({ offerId, offerType, offerName }: BonusOffer, { id }: Customer) {
  return {
    offerId,
    offerType,
    offerDefinitionId: offerId + 1000,
    customerId: id,
    offerName,
    nameKey: `offer.${offerId}.name`,
    descriptionKey: `offer.${offerId}.description`,
  };
}
