import { z } from 'zod';
import { createAccounts } from '../account/accounts';
import { createTransactions } from '../account/transactions';
import { type Area, command, report } from '../frame/area';
import { timeText } from '../frame/clock';
import { demand } from '../frame/exactForm';
import type { Frame } from '../frame/frame';
import { type Call, json, route } from '../frame/http/route';
import { times } from '../frame/numbers';
import { createOffer } from '../offer/offer';
import { idsOf } from '../offer/picks';
import { calculate } from '../slip/calculate';
import { combinationType, walletType } from '../slip/forms';
import { BET_TYPES } from '../slip/limits';
import { type Bet, statusOfLeg, WALLETS } from './bet';
import { betTypeOf, sharedBetOf } from './betRecord';
import { createBooks } from './books';
import { cashoutOfferOf } from './money';
import { createSampleBets } from './sampleBets';

const settlingSchema = z.strictObject({
  entityId: z.string(),
  status: z.enum(['WIN', 'LOSE', 'VOID', 'CANCEL', 'TOTALLY_CASHED_OUT']),
  /** Only the leg at this place, counted from 0; the bet follows if that decides it. */
  leg: z.int().min(0).optional(),
  /** Makes it a trader's settlement, which pays this and leaves the legs as they are. */
  amount: z.number().min(0).optional(),
});

const addingSchema = z.strictObject({
  id: z.int(),
  selections: z
    .array(
      z.strictObject({
        marketId: z.string(),
        selectionId: z.string(),
        banker: z.boolean().optional(),
        betbuilder: z.boolean().optional(),
      }),
    )
    .min(1),
  type: z.enum(BET_TYPES).default('single'),
  combinationTypes: z.array(combinationType).optional(),
  /** Of one bet of a system. */
  stake: z.number().positive().default(10),
  walletType: walletType.default('REAL_MONEY'),
  placeTime: z.iso.datetime({ offset: true }).optional(),
  count: z.int().min(1).max(5000).default(1),
  /** Takes the stakes too, as if the customer had placed the bets on another phone. */
  isPaid: z.boolean().default(false),
});

/** What anybody may see of a bet (a shared link, a coupon in the chat), and the control calls. */
export function betsArea(frame: Frame) {
  const accounts = frame.shared(createAccounts);
  const books = frame.shared(createBooks);
  const offer = frame.shared(createOffer);
  const samples = frame.shared(createSampleBets);
  const transactions = frame.shared(createTransactions);

  function shared(call: Call) {
    const bet = books.byEntityId(call.param('id'));
    return bet ? json(sharedBetOf(bet, frame.forms(bet.entityId))) : {};
  }

  function copy(call: Call) {
    const bet = books.byEntityId(call.param('barcode'));
    if (!bet) return { status: 404 };
    const items = bet.legs.flatMap(({ picks, isBuilder: betbuilder }) =>
      picks
        .filter(({ market }) => market.state !== 'RESULTED')
        .map((pick) => ({ ...idsOf(pick), betbuilder })),
    );
    return json({ betType: betTypeOf(bet), items });
  }

  function settle({ entityId, status, leg, amount }: z.output<typeof settlingSchema>) {
    const bet = books.byEntityId(entityId);
    demand(bet?.status === 'OPEN', `no open bet ${entityId}`);
    if (amount !== undefined) {
      bet.isManual = true;
      return books.close(bet, status, amount);
    }
    if (status === 'CANCEL')
      return books.close(bet, status, bet.walletType === 'FREE_BET' ? 0 : bet.total.stake);
    if (status === 'TOTALLY_CASHED_OUT') {
      const offered = cashoutOfferOf(bet).amount;
      demand(offered !== undefined, `${entityId} has no cash-out offer`);
      return books.close(bet, status, offered);
    }
    const legs = bet.legs.filter((_, place) => (leg ?? place) === place);
    demand(legs.length > 0, `${entityId} has no leg ${leg}`);
    for (const pick of legs.flatMap(({ picks }) => picks)) pick.status = status;
    books.settleIfDecided(bet);
    books.followOffer(bet);
  }

  function add({ id, count, placeTime, isPaid, ...asked }: z.output<typeof addingSchema>) {
    const selections = asked.selections.map((selection) => ({
      ...selection,
      eventId: selection.marketId.split('#', 2).join('#'),
    }));
    const { entries, errors } = calculate(offer, { ...asked, selections });
    demand(errors.length === 0, `the slip is refused: ${JSON.stringify(errors)}`);
    const customer = accounts.byId(id);
    const ticket = {
      customerId: id,
      placedMs: placeTime ? Date.parse(placeTime) : frame.clock.now(),
      type: asked.type,
      combinationTypes: asked.combinationTypes,
      walletType: asked.walletType,
      unitStake: asked.stake,
      entries,
    };
    return times(count, () => {
      const { entityId, total } = books.add(ticket);
      if (isPaid) {
        accounts.moveMoney(customer, WALLETS[asked.walletType], -total.stake);
        transactions.book(id, { transactionType: 'BET_PLACED', amount: total.stake });
      }
      return entityId;
    });
  }

  return {
    routes: [
      route('GET', '/online-api/v1/betslip/by-id/:id', shared),
      route('GET', '/online-api/v2/betslip/copy/:barcode', copy),
    ],
    controls: {
      /** The bets of all customers, in the order they were booked. */
      bets: report(z.strictObject({}), () => books.all().map(summaryOf)),
      /** Settles a bet or one of its legs, and pays. */
      bet: command(settlingSchema, settle),
      /** Books bets at the current prices, and returns their ids. Only with `isPaid` the stakes are taken. */
      addBet: command(addingSchema, add),
      /** Gives a customer open and settled bets of every type, and returns their ids by name. */
      sampleBets: command(z.strictObject({ id: z.int() }), ({ id }) =>
        samples.giveTo(accounts.byId(id)),
      ),
    },
  } satisfies Area;
}

function summaryOf(bet: Bet) {
  const { entityId, betId, customerId, type, combinationTypes, total, status } = bet;
  return {
    entityId,
    betId,
    customerId,
    placeTime: timeText(bet.placedMs),
    type,
    combinationTypes,
    walletType: bet.walletType,
    stake: total.stake,
    totalPrice: total.price,
    potentialReturnAfterTax: total.paidOut,
    status,
    paid: bet.payment?.amount,
    cashoutOffer: cashoutOfferOf(bet).amount,
    autoCashoutTarget: bet.autoCashoutTarget,
    legs: bet.legs.map((leg) => ({
      id: leg.id,
      price: leg.price,
      banker: leg.isBanker,
      status: statusOfLeg(leg),
      selections: leg.picks.map(idsOf),
    })),
  };
}
