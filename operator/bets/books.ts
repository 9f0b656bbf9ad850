/*
 * Keeps the placed bets in memory and takes each from booking to payment. When the offer changes,
 * the bets on that event first get results for their open picks, are closed if these decide them,
 * and otherwise have their cash-out offer compared with the last known one. Control calls and
 * customers' requests use the same functions, so they lead to the same payments and the same
 * change signals.
 */
import { createAccounts } from '../account/accounts';
import { addMessage } from '../account/messages';
import { createTransactions } from '../account/transactions';
import type { Frame } from '../frame/frame';
import { amountText } from '../frame/numbers';
import { createSignal } from '../frame/signal';
import { createOffer } from '../offer/offer';
import type { Entry } from '../slip/calculate';
import { addUp } from '../slip/sums';
import { type Bet, type BetStatus, isOn, type Leg, picksOf, WALLETS } from './bet';
import { cashoutOfferOf, resultOf, sumsOfBet } from './money';
import { outcomeOf } from './outcomes';

export type Ticket = Pick<
  Bet,
  'customerId' | 'placedMs' | 'type' | 'combinationTypes' | 'walletType' | 'unitStake'
> & { entries: Entry[] };

/** The ids that the next bet and the next leg will get. */
export type Ids = { entity: number; bet: number; leg: number };

/**
 * SETTLEMENT is also sent when only a leg has settled, so a listener has to read `bet.status` to
 * learn whether the bet is over.
 */
export type BetChange = { type: 'SETTLEMENT' | 'CASHOUT' | 'AUTO_CASHOUT' | 'OFFER'; bet: Bet };

/** All placed bets. They follow the offer: legs settle, money is paid, cash-out offers move. */
export function createBooks(frame: Frame) {
  const accounts = frame.shared(createAccounts);
  const transactions = frame.shared(createTransactions);
  const bets: Bet[] = [];
  const changes = createSignal<BetChange>();
  // Kept as text, so that offers are compared by content.
  const lastOffers = new Map<Bet, string>();
  const nextIds: Ids = { entity: 50_001, bet: 60_001, leg: 70_001 };

  frame.shared(createOffer).onChange((change) => {
    if (!('markets' in change) && change.type !== 'feed-changed') return;
    // Closed bets are included on purpose, since their legs go on getting results.
    for (const bet of bets.filter((one) => isOn(one, change.event))) {
      if (resultPicks(bet)) settleIfDecided(bet);
      followOffer(bet);
    }
  });

  // Takes no stake and signals no change; both are left to the caller. Passed `ids` are counted up
  // in place.
  function add({ entries, ...ticket }: Ticket, ids = nextIds) {
    const bet: Bet = {
      ...ticket,
      entityId: String(ids.entity++),
      betId: String(ids.bet++),
      legs: entries.map((entry) => legOf(entry, ids)),
      total: addUp([]),
      status: 'OPEN',
      isManual: false,
    };
    // The sums are worked out from the finished bet, so it starts with an empty total.
    bet.total = sumsOfBet(bet).total;
    bets.push(bet);
    lastOffers.set(bet, JSON.stringify(cashoutOfferOf(bet)));
    return bet;
  }

  /** Says whether one of the bet's selections has just got its result. */
  function resultPicks(bet: Bet) {
    // Collected before the results are written, so a pick that was settled earlier neither changes
    // nor counts as new.
    const open = picksOf(bet).filter(({ status }) => status === 'OPEN');
    for (const pick of open) pick.status = outcomeOf(frame, pick);
    return open.some(({ status }) => status !== 'OPEN');
  }

  /** After a change to the legs. Those of a closed bet go on settling, but nothing more is paid. */
  function settleIfDecided(bet: Bet) {
    const { status, amount } = resultOf(bet);
    if (bet.status === 'OPEN' && status !== 'OPEN') close(bet, status, amount);
    else changes.emit({ type: 'SETTLEMENT', bet });
  }

  function followOffer(bet: Bet) {
    if (bet.status !== 'OPEN') return;
    const offer = cashoutOfferOf(bet);
    // Without a target, Infinity is never reached. This test comes before the comparison below,
    // because a newly set target may already be met by an unchanged offer.
    if (offer.status === 'OFFER' && offer.amount >= (bet.autoCashoutTarget ?? Infinity))
      return close(bet, 'TOTALLY_CASHED_OUT', offer.amount);
    if (lastOffers.get(bet) === JSON.stringify(offer)) return;
    lastOffers.set(bet, JSON.stringify(offer));
    changes.emit({ type: 'OFFER', bet });
  }

  /** The one way in which a bet ends, and the one place where it is paid. */
  function close(bet: Bet, status: Exclude<BetStatus, 'OPEN'>, amount: number) {
    // Nothing here checks that the bet is still open, so callers must: a second call would pay
    // again.
    bet.status = status;
    bet.payment = { amount, atMs: frame.clock.now() };
    bet.autoCashoutTarget = undefined;
    changes.emit({ type: status === 'TOTALLY_CASHED_OUT' ? 'CASHOUT' : 'SETTLEMENT', bet });
    // A lost bet stops here, already announced but without a transaction or message.
    if (amount === 0) return;
    const customer = accounts.byId(bet.customerId);
    // A win on a FREE_BET goes to real money.
    const wallet = bet.walletType === 'BONUS' ? WALLETS.BONUS : WALLETS.REAL_MONEY;
    accounts.moveMoney(customer, wallet, amount);
    // A returned stake has no type of its own.
    const transactionType = status === 'TOTALLY_CASHED_OUT' ? 'BET_CASHOUT' : 'BET_WON';
    transactions.book(customer.id, { transactionType, amount });
    if (status === 'WIN')
      addMessage(frame, customer, {
        group: 'INFORMATION',
        subject: `Wygrana ${amountText(amount)} PLN`,
        body: `<p>Gratulacje! Kupon ${bet.entityId} jest wygrany, a pieniądze są już na Twoim koncie.</p>`,
      });
  }

  // An undefined target turns it off. A target already met closes the bet within this call.
  function setAutoCashout(bet: Bet, target: number | undefined) {
    bet.autoCashoutTarget = target;
    changes.emit({ type: 'AUTO_CASHOUT', bet });
    followOffer(bet);
  }

  return {
    all: () => bets,
    byEntityId: (entityId: string) => bets.find((bet) => bet.entityId === entityId),
    onChange: changes.listen,
    add,
    resultPicks,
    settleIfDecided,
    followOffer,
    close,
    setAutoCashout,
  };
}

function legOf({ picks, ...entry }: Entry, ids: Ids): Leg {
  // A plain pick shares the id of its leg. In a builder each pick draws its own after it: leg
  // 70001, picks 70002 and 70003.
  const id = String(ids.leg++);
  return {
    ...entry,
    id,
    picks: picks.map((pick) => ({
      ...pick,
      id: entry.isBuilder ? String(ids.leg++) : id,
      price: pick.selection.price,
      status: 'OPEN',
    })),
  };
}
