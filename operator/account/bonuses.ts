/*
 * Moves a customer's offers through their life, from waiting to active to ended, and keeps the
 * wallets in step. The offers live on the customer, while the ledger, the accounts, the bets and
 * the calendar are shared through the frame. Customer calls get a refusal back as a value;
 * operator calls go through the same steps but fail a demand instead. Money changes hands in one
 * helper, which books a transaction and then alters the wallet.
 */
import { WALLETS } from '../bets/bet';
import { createBooks } from '../bets/books';
import { createAdvent } from '../content/advent';
import { demand } from '../frame/exactForm';
import type { Frame } from '../frame/frame';
import { createAccounts } from './accounts';
import {
  activeOffer,
  type BonusOffer,
  type EndStatus,
  FREE_BET,
  GIFT_NAME,
  waitingOffer,
} from './bonusOffer';
import type { Balance, Customer } from './customer';
import { createTransactions, type TransactionType } from './transactions';

type Kind = BonusOffer['offerType'];
/** What the account platform says instead of doing it. */
type Refusal = { code: number; messageKey: string } | undefined;

/**
 * The day's index is added to both bases, so a given day's gift has the same ids whenever it is
 * worked out.
 */
const GIFT = { offerId: 3000, offerQueueId: 4000 };
const NOT_FOUND = 'offer_exception_offer_not_found';

/** Gives, activates and cancels offers. The money of an active one is what its wallet holds. */
export function createBonuses(frame: Frame) {
  const accounts = frame.shared(createAccounts);
  const books = frame.shared(createBooks);
  const transactions = frame.shared(createTransactions);
  const advent = frame.shared(createAdvent);
  let givenCount = 0;

  function give(customer: Customer, kind: Kind, value: number) {
    // Counted before use, so the first offer given gets the ids 1001 and 2001. The count runs
    // across customers.
    givenCount += 1;
    const ids = [1000 + givenCount, 2000 + givenCount] as const;
    const offer = waitingOffer(...ids, kind, value, frame.clock.now());
    // No money moves yet; the wallet is filled on activation.
    customer.offers.push(offer);
    return offer;
  }

  /** Ends what has waited too long, and gives the calendar's gift of the day. */
  function bringUpToDate({ offers }: Customer) {
    const now = frame.clock.now();
    // An offer whose `validTo` equals the present moment has expired already. Active offers are
    // left alone, whatever their date.
    for (const offer of offers)
      if (offer.offerStatus === 'AWAITING_ACTIVATION' && offer.validTo <= now)
        offer.offerStatus = 'OFFER_ACTIVATION_EXPIRED';

    const day = advent.giftDay();
    const offerId = GIFT.offerId + (day?.index ?? 0);
    // The search ignores the status, so a gift that was cancelled or has expired is not given a
    // second time. Without a gift day nothing is added.
    if (!day || offers.some((offer) => offer.offerId === offerId)) return;
    // Goes round 5, 10, 15, 20: index 6 gives 6 % 4 = 2, hence 5 * 3 = 15.
    const value = 5 * (1 + (day.index % 4));
    const queueId = GIFT.offerQueueId + day.index;
    const gift = waitingOffer(offerId, queueId, FREE_BET, value, now);
    const validTo = frame.forms(queueId).pick('end', day.endsMs);
    offers.push({ ...gift, offerName: GIFT_NAME, validTo });
  }

  function activate(customer: Customer, kind: Kind, queueId: number): Refusal {
    // Has to come first: an offer that is out of time must not be found below, and today's gift
    // must be.
    bringUpToDate(customer);
    // One active offer of a kind at a time, because the wallet's amount is taken to be that
    // offer's money.
    if (activeOffer(customer.offers, kind))
      return { code: 500, messageKey: 'offer_exception_offer_already_active' };
    const offer = customer.offers.find(
      ({ offerType, offerQueueId, offerStatus }) =>
        offerType === kind && offerQueueId === queueId && offerStatus === 'AWAITING_ACTIVATION',
    );
    if (!offer) return { code: 500, messageKey: NOT_FOUND };

    offer.offerStatus = 'ACTIVE';
    offer.activationTime = frame.clock.now();
    move(customer, kind, 'BONUS_DEPOSIT', offer.offerValue);
  }

  /** Takes any of the offer's ids: the app's screens name it by different ones. */
  function cancel(customer: Customer, kind: Kind, id: number): Refusal {
    const offer = activeOffer(customer.offers, kind);
    // Only the active offer of this kind can match. The one with offer id 123 and queue id 501
    // answers to 123, 501 and 601.
    if (!offer || ![offer.offerId, offer.offerQueueId, offer.offerQueueId + 100].includes(id))
      return { code: 904, messageKey: NOT_FOUND };
    if (isInPlay(customer, offer)) return { code: 904, messageKey: 'offer_exception_bet_in_play' };

    end(customer, offer, 'REJECTED_BY_PLAYER');
  }

  /** The rest of an active offer's money goes with it. A wagered bonus becomes the customer's own. */
  function end(customer: Customer, offer: BonusOffer, status: EndStatus) {
    const { offerType, offerStatus } = offer;
    // A waiting offer has put nothing into the wallet; what lies there belongs to the active offer
    // of the same kind and must stay. The status is therefore read before it is overwritten.
    const rest = offerStatus === 'ACTIVE' ? customer.balance[offerType] : 0;
    offer.offerStatus = status;
    // An empty wallet leaves no entry of 0 in the ledger.
    if (rest === 0) return;
    if (status !== 'OFFER_COMPLETED_AND_CLOSED')
      return move(customer, offerType, 'BONUS_CANCEL', -rest);
    // Booked as two entries, out of the bonus wallet and into real money. With 50 left, the bonus
    // falls to 0 and a main account of 1000 rises to 1050.
    move(customer, offerType, 'WAGER_BONUS_RELEASED_PAYOUT', -rest);
    move(customer, offerType, 'WAGER_BONUS_RELEASED_DEPOSIT', rest, WALLETS.REAL_MONEY);
  }

  /** For control calls, which must name an offer that the customer has. */
  function offerOf(customer: Customer, queueId: number) {
    const offer = customer.offers.find(({ offerQueueId }) => offerQueueId === queueId);
    demand(offer, `customer ${customer.id} has no offer ${queueId}`);
    return offer;
  }

  /** What the operator decides about an offer, whether the customer likes it or not. */
  function change(customer: Customer, queueId: number, status: 'ACTIVE' | EndStatus) {
    const offer = offerOf(customer, queueId);
    // Unlike a customer's cancellation, this does not ask whether a bet is still in play.
    if (status !== 'ACTIVE') return end(customer, offer, status);
    const refusal = activate(customer, offer.offerType, queueId);
    demand(!refusal, `${queueId} cannot be activated: ${refusal?.messageKey}`);
  }

  // Only open bets paid from the offer's own wallet since its activation hold it back. Without an
  // activation time the limit is 0, so older bets from that wallet count too.
  const isInPlay = ({ id }: Customer, { offerType, activationTime = 0 }: BonusOffer) =>
    books
      .all()
      .some(
        ({ customerId, status, walletType, placedMs }) =>
          customerId === id &&
          status === 'OPEN' &&
          WALLETS[walletType] === offerType &&
          placedMs >= activationTime,
      );

  // The sign of `amount` decides whether the wallet grows or shrinks, while the ledger gets the
  // absolute value. `wallet` differs from the offer's own when a wagered bonus is paid into real
  // money.
  function move(
    customer: Customer,
    offerType: Kind,
    transactionType: TransactionType,
    amount: number,
    wallet: keyof Balance = offerType,
  ) {
    transactions.book(customer.id, { transactionType, offerType, amount: Math.abs(amount) });
    accounts.moveMoney(customer, wallet, amount);
  }

  return { give, bringUpToDate, activate, cancel, offerOf, change };
}
