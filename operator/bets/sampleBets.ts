/*
 * Gives a customer a set of ready-made bets, open and settled. Each sample is a ticket whose
 * entries come either from the current offer or from matches played to the end on the spot.
 * Booking adds the ticket to the shared books, results its picks, lets the sample's own fate act
 * on the bet, and then settles whatever the fate left undecided. That order matters, since each
 * step reads what the one before it has set.
 */
import type { Customer } from '../account/customer';
import { DAY, HOUR, MINUTE } from '../frame/clock';
import { demand } from '../frame/exactForm';
import type { Frame } from '../frame/frame';
import { COMPETITIONS, type Competition } from '../offer/catalogue/competitions';
import { SECOND_LEG, SHOWCASE } from '../offer/catalogue/plans';
import { createEvent, type OfferEvent } from '../offer/event';
import type { Market } from '../offer/markets/market';
import { createOffer } from '../offer/offer';
import type { OfferPick } from '../offer/picks';
import { builderPrice } from '../slip/builder';
import type { Entry } from '../slip/calculate';
import { type Bet, type LegStatus, picksOf } from './bet';
import { createBooks, type Ids, type Ticket } from './books';
import { cashoutOfferOf, resultOf } from './money';
import { outcomeOf } from './outcomes';

type Sample = Pick<Ticket, 'type' | 'entries'> &
  Partial<Pick<Ticket, 'unitStake' | 'walletType' | 'combinationTypes'>> & {
    /**
     * How long before the present the bet was placed, in milliseconds.
     */
    agoMs: number;
    /** What happened to it besides the results of its legs. Returns what was paid, if that ended it. */
    fate?: (bet: Bet) => number | undefined;
  };

const { polishFootball, englishFootball, tennis, volleyball, basketball } = COMPETITIONS;
const FIRST_PAST_MATCH = 1101;

/** Bets to look at: open and settled ones of every type. No money moves when they are given. */
export function createSampleBets(frame: Frame) {
  const books = frame.shared(createBooks);
  const offer = frame.shared(createOffer);
  const ids: Ids = { entity: 40_001, bet: 30_001, leg: 10_001 };
  // Counts on across all customers served by this instance, so each played match gets a number of
  // its own: 1101, 1102 and so on.
  let pastMatches = 0;

  /** The first selection of each of these markets; several make a bet builder. */
  function onOffer(plan: number, ...markets: string[]) {
    const event = offer.eventOfPlan(plan);
    demand(event, `no event of plan ${plan}`);
    // A market's id is the event's id, one separating character and then the name used here, so
    // the slice leaves, for instance, '18#total=2.5'.
    const named = (market: Market) => markets.includes(market.id.slice(event.id.length + 1));
    // Without names the event's first market is taken. With names the picks follow the event's
    // order of markets, not that of the arguments, and a name that isn't found simply adds no
    // pick.
    const chosen = markets.length > 0 ? event.markets.filter(named) : event.markets.slice(0, 1);
    return entryOf(
      event,
      chosen.flatMap((market) => picksIn(event, market).slice(0, 1)),
    );
  }

  /** A match that was played that many days ago, with one pick for each of the wanted results. */
  function played(competition: Competition, daysAgo: number, ...results: LegStatus[]) {
    const number = FIRST_PAST_MATCH + pastMatches++;
    const plan = { kind: 'match', idPrefix: 'of#op:match:', number, competition } as const;
    // A negative start puts the kick-off in the past.
    const event = createEvent(frame, { ...plan, startsInMs: -daysAgo * DAY }, 0);
    // Cuts the start down to a full hour, so 18:42 becomes 18:00 and the start never moves later.
    event.startMs -= event.startMs % HOUR;
    // Plays step by step until the rules declare the match over, so the score is complete before
    // any pick is chosen.
    while (!event.match.isOver) event.sport.rules.play(event.match, event.edge, event.playRandom);
    // Event and markets must be closed before `outcomeOf` is asked below: for a market that isn't
    // RESULTED it says OPEN, and then no pick would match a wanted WIN or LOSE.
    event.status = 'ENDED';
    for (const market of event.markets) market.state = 'RESULTED';
    // The winner, and for a builder the total of 2.5 goals.
    const markets = event.markets.filter(
      ({ order, specifiers }) => order === 1 || specifiers.total === '2.5',
    );
    // The wanted results go by place: 'WIN', 'LOSE' takes a winning pick from the first market and
    // a losing one from the second. With one result, a second market is compared with undefined,
    // finds nothing and drops out.
    const picks = markets.flatMap(
      (market, place) =>
        picksIn(event, market).find((pick) => outcomeOf(frame, pick) === results[place]) ?? [],
    );
    return entryOf(event, picks);
  }

  // Runs anew for each customer, so everyone gets past matches of their own.
  function samples() {
    const builder = onOffer(SHOWCASE, '1', '18#total=2.5');
    // The three extra hours keep the payment on the same side of the day: `before(1)` is 27 hours
    // ago, and a payment two hours after placing is then 25 hours ago.
    const before = (days: number) => days * DAY + 3 * HOUR;
    return {
      live: { agoMs: 2 * MINUTE, type: 'single', entries: [onOffer(2001)] },
      single: { agoMs: 20 * MINUTE, type: 'single', entries: [onOffer(SHOWCASE)] },
      accumulator: {
        agoMs: 45 * MINUTE,
        type: 'accumulator',
        unitStake: 20,
        entries: [onOffer(SHOWCASE), onOffer(SECOND_LEG, '901'), onOffer(1004)],
        // `void` matters here: an assignment yields its value, and `book` would take that number
        // as a payment that ended the bet. The target is half the possible payout, rounded up, so
        // 101 gives 51.
        fate: (bet) => void (bet.autoCashoutTarget = Math.ceil(bet.total.paidOut / 2)),
      },
      accumulatorBuilder: {
        agoMs: HOUR,
        type: 'accumulator-builder',
        entries: [builder, onOffer(SECOND_LEG)],
      },
      system: {
        agoMs: 2 * HOUR,
        type: 'system',
        combinationTypes: ['2/3'],
        entries: [onOffer(SHOWCASE), onOffer(SECOND_LEG), onOffer(1003)],
      },
      builder: { agoMs: DAY, type: 'builder', unitStake: 5, entries: [builder] },
      boosted: {
        agoMs: before(1),
        type: 'accumulator',
        unitStake: 5,
        entries: [
          played(tennis, 1, 'WIN'),
          ...[SHOWCASE, SECOND_LEG, 1003, 1009, 1021, 1022, 1023].map((plan) => onOffer(plan)),
        ],
      },
      fantasy: { agoMs: before(1) + HOUR, type: 'single', entries: [onOffer(5001)] },
      freeBet: {
        agoMs: before(2),
        type: 'single',
        walletType: 'FREE_BET',
        unitStake: 20,
        entries: [onOffer(4001)],
      },
      cashedOut: {
        agoMs: 3 * HOUR,
        type: 'single',
        unitStake: 50,
        entries: [onOffer(SECOND_LEG)],
        // The offer has to be asked for while the bet is still OPEN, because `cashoutOfferOf`
        // refuses any other status. If there is no offer, the stake is paid back instead.
        fate(bet) {
          const { amount = bet.total.stake } = cashoutOfferOf(bet);
          bet.status = 'TOTALLY_CASHED_OUT';
          return amount;
        },
      },
      won: { agoMs: before(1), type: 'single', entries: [played(polishFootball, 1, 'WIN')] },
      lost: {
        agoMs: before(1) + HOUR,
        type: 'accumulator',
        entries: [played(volleyball, 1, 'LOSE'), onOffer(SHOWCASE), onOffer(SECOND_LEG)],
      },
      wonAccumulator: {
        agoMs: before(2),
        type: 'accumulator',
        entries: [englishFootball, tennis, basketball].map((league) => played(league, 2, 'WIN')),
      },
      wonSystem: {
        agoMs: before(3),
        type: 'system',
        combinationTypes: ['3/4', '4/4'],
        unitStake: 2.5,
        entries: [
          { ...played(polishFootball, 3, 'WIN'), isBanker: true },
          played(englishFootball, 3, 'WIN'),
          played(tennis, 3, 'LOSE'),
          played(basketball, 3, 'WIN'),
        ],
      },
      lostBuilder: {
        agoMs: before(4),
        type: 'builder',
        walletType: 'BONUS',
        entries: [played(englishFootball, 4, 'WIN', 'LOSE')],
      },
      wonAccumulatorBuilder: {
        agoMs: before(5),
        type: 'accumulator-builder',
        entries: [played(polishFootball, 5, 'WIN', 'WIN'), played(volleyball, 5, 'WIN')],
      },
      void: {
        agoMs: before(6),
        type: 'single',
        entries: [played(tennis, 6, 'LOSE')],
        // Overrules the results that the picks have just received. Returning undefined leaves the
        // status and the amount to `resultOf`, which runs afterwards.
        fate(bet) {
          for (const pick of picksOf(bet)) pick.status = 'VOID';
          return undefined;
        },
      },
      manual: {
        agoMs: before(9),
        type: 'single',
        entries: [played(basketball, 9, 'LOSE')],
        // The pick has lost, yet the bet is set to won by hand. Returning a number stops `book`
        // from replacing that status with the one its legs give.
        fate(bet) {
          Object.assign(bet, { status: 'WIN', isManual: true });
          return 20;
        },
      },
    } satisfies Record<string, Sample>;
  }

  function book(customer: Customer, { agoMs, fate, ...ticket }: Sample) {
    const placedMs = frame.clock.now() - agoMs;
    // The defaults stand before the ticket, so a sample's own stake or wallet type wins over 10
    // and REAL_MONEY.
    const bet = books.add(
      { customerId: customer.id, placedMs, unitStake: 10, walletType: 'REAL_MONEY', ...ticket },
      ids,
    );
    // Comes before the fate and `resultOf`, as both go by the status of the picks.
    books.resultPicks(bet);
    const paid = fate?.(bet);
    const { status, amount } = resultOf(bet);
    // A fate that returned a number has set the status itself; otherwise the legs decide.
    if (paid === undefined) bet.status = status;
    // An open bet gets no payment. For the others a fate's amount goes first, even if it is 0, and
    // the time is two hours after placing.
    if (bet.status !== 'OPEN') bet.payment = { amount: paid ?? amount, atMs: placedMs + 2 * HOUR };
    return bet.entityId;
  }

  return {
    /** Returns the bets' ids by the names above. */
    giveTo(customer: Customer) {
      // The samples are booked in the order in which they are written above. The cast below brings
      // back the names, which `fromEntries` loses.
      const named = Object.entries(samples()).map(([name, one]) => [name, book(customer, one)]);
      return Object.fromEntries(named) as Record<keyof ReturnType<typeof samples>, string>;
    },
  };
}

function picksIn(event: OfferEvent, market: Market): OfferPick[] {
  return market.selections.map((selection) => ({ event, market, selection }));
}

/**
 * More than one pick makes the entry a builder. A sample that needs a banker overrides the flag on
 * its copy.
 */
function entryOf(event: OfferEvent, picks: OfferPick[]): Entry {
  return { event, picks, isBuilder: picks.length > 1, isBanker: false, price: builderPrice(picks) };
}
