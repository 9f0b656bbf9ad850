/*
 * Answers the placing of a slip: it checks the request, takes the money and books one bet per
 * ticket. `place` runs the checks from the session to the price before `pay` changes anything, so
 * a refused request leaves balances, offers and books as they were. Accounts, books, offer and
 * transactions are shared through the frame.
 */
import { createAccounts } from '../account/accounts';
import { activeOffer } from '../account/bonusOffer';
import type { Customer } from '../account/customer';
import { demandDeviceId } from '../account/envelope';
import { createTransactions } from '../account/transactions';
import { WALLETS } from '../bets/bet';
import { createBooks } from '../bets/books';
import type { Area } from '../frame/area';
import type { Frame } from '../frame/frame';
import { type Answer, bodyOf, type Call, demandHeader, json, route } from '../frame/http/route';
import { round2, times } from '../frame/numbers';
import { createOffer } from '../offer/offer';
import { calculate, type Entry } from './calculate';
import { placeReply } from './placeReply';
import { checkRepeatedFacts, type PlaceRequest, placeSchema, slipOf } from './placeRequest';
import { BALANCE_TOO_LOW, errorRecords, FREE_BET_NOT_USABLE, ODDS_CHANGED } from './slipErrors';

export function placingArea(frame: Frame): Area {
  const offer = frame.shared(createOffer);
  const accounts = frame.shared(createAccounts);
  const books = frame.shared(createBooks);
  const transactions = frame.shared(createTransactions);

  function place(call: Call): Answer {
    const customer = accounts.openSessionOf(call)?.customer;
    if (!customer) return { status: 401 };
    demandDeviceId(call);
    demandHeader(call, 'sbplatfrom', /^(MOBILE|WEB_BROWSER)$/);
    // A mobile client must name its device as "android" and a number; from a browser any non-empty
    // text will do.
    demandHeader(call, 'sbdevice', call.headers.sbplatfrom === 'MOBILE' ? /^android \d+$/ : /./);
    const request = bodyOf(call, placeSchema);
    const slip = slipOf(request);
    const calculation = calculate(offer, slip);
    if (calculation.errors.length > 0)
      return json({ errors: errorRecords(calculation.errors, frame.forms('refusal')) }, 400);
    // Comes after the errors of the slip. A pick that wasn't found has no place in the entries,
    // and the comparison would report it as a wrong form instead of giving the proper error code.
    checkRepeatedFacts(request, calculation.entries);

    const tickets = request.ticketCount ?? 1;
    const stake = round2(calculation.total.stake * tickets);
    const errorCode =
      walletError(customer, request, stake) ?? priceError(request, calculation.entries);
    if (errorCode) return json({ errors: [{ errorCode }] }, 400);

    pay(customer, request, stake);
    const ticket = {
      customerId: customer.id,
      placedMs: frame.clock.now(),
      type: slip.type,
      combinationTypes: slip.combinationTypes,
      walletType: request.walletType,
      unitStake: slip.stake,
      entries: calculation.entries,
    };
    // The money was taken once for all tickets, while each ticket is booked with its own stake.
    // Three tickets of 10 are one payment of 30 and three BET_PLACED records of 10.
    const entityIds = times(tickets, () => {
      const { entityId, total } = books.add(ticket);
      transactions.book(customer.id, { transactionType: 'BET_PLACED', amount: total.stake });
      return entityId;
    });
    const forms = frame.forms(`placed ${entityIds[0]}`);
    return json(placeReply(calculation, entityIds, forms, request.ticketCount));
  }

  function pay(customer: Customer, { walletType }: PlaceRequest, stake: number) {
    const wallet = WALLETS[walletType];
    const paidFrom =
      wallet === WALLETS.REAL_MONEY ? undefined : activeOffer(customer.offers, wallet);
    // A free bet is used up whole, whatever was staked of it.
    const spent = walletType === 'FREE_BET' ? customer.balance[wallet] : stake;
    // With 15 staked from a free bet of 20, 5 is forfeited. For the other wallets `spent` equals
    // the stake and nothing is.
    const forfeited = round2(spent - stake);
    if (forfeited > 0)
      transactions.book(customer.id, {
        transactionType: 'BONUS_CANCEL',
        offerType: paidFrom?.offerType,
        amount: forfeited,
      });
    // The wagering goal falls by what was spent, for a free bet by its whole balance, and stops at
    // 0.
    if (paidFrom) paidFrom.leftToWager = Math.max(round2(paidFrom.leftToWager - spent), 0);
    if (paidFrom && walletType === 'FREE_BET') paidFrom.offerStatus = 'OFFER_COMPLETED_AND_CLOSED';
    accounts.moveMoney(customer, wallet, -spent);
  }

  return { routes: [route('POST', '/online-api/v4/betslip/place', place)] };
}

/**
 * A free bet must be the active one, match the id in `extras` and not go on a system. After that
 * it has to cover the stake like any other wallet; a balance equal to the stake is enough.
 */
function walletError(customer: Customer, { walletType, bet, extras }: PlaceRequest, stake: number) {
  if (walletType === 'FREE_BET') {
    const freeBet = activeOffer(customer.offers, WALLETS.FREE_BET);
    const isUsable =
      freeBet && String(freeBet.offerId) === extras?.freebetId && bet.type !== 'system';
    if (!isUsable) return FREE_BET_NOT_USABLE;
  }
  return customer.balance[WALLETS[walletType]] < stake ? BALANCE_TOO_LOW : undefined;
}

/**
 * Pairs prices by index, which holds because `checkRepeatedFacts` has already matched selections
 * with entries. One price that isn't accepted refuses the whole slip.
 */
function priceError({ selections, acceptedOddsChange }: PlaceRequest, entries: Entry[]) {
  const isAccepted = entries.every(({ price }, index) => {
    const seen = Number(selections[index]?.price);
    return (
      price === seen ||
      acceptedOddsChange === 'ALL' ||
      (acceptedOddsChange === 'HIGHER' && price > seen)
    );
  });
  return isAccepted ? undefined : ODDS_CHANGED;
}
