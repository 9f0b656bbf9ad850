/*
 * Answers a customer's questions about their own bets over a socket and then keeps the sent bets
 * up to date. Opening a connection gives it two maps: the bets sent under each subscription id,
 * and how each bet stood when last told. Each question sends a page and fills both maps. The
 * listeners set up at opening read them to decide whether a change concerns this connection and
 * which members differ. Both maps are weakly keyed by the connection, so they don't keep a closed
 * one in memory.
 */
import { z } from 'zod';
import { createAccounts } from '../account/accounts';
import type { Area } from '../frame/area';
import { demand, inExactForm, inForm, parseJson } from '../frame/exactForm';
import type { Forms } from '../frame/forms';
import type { Frame } from '../frame/frame';
import type { Connection } from '../frame/sockets/connection';
import { subscriptionId } from '../frame/sockets/socket';
import { changesMatch, createOffer } from '../offer/offer';
import { fullMatchInfoOf } from '../offer/wire/matchInfo';
import { type Bet, isOn } from './bet';
import { betSlipOf, standingOf } from './betRecord';
import { type BetChange, createBooks } from './books';

type Question = z.output<typeof questionSchema>;
type Standing = ReturnType<typeof standingOf>;

const MY_BETS = 'MY_BETS';
/**
 * Exactly three digits must follow the seconds, and the time must end in Z, since no offset is
 * allowed.
 */
const placeTime = z.iso.datetime({ precision: 3 }).optional();

const questionSchema = z.strictObject({
  filters: z.strictObject({
    betSlipsLimit: z.int().positive(),
    from: z.int().min(0),
    status: z.enum(['OPEN', 'COMPLETED']),
    placeTimeFrom: placeTime,
    placeTimeTo: placeTime,
  }),
  subscriptionId,
  token: z.string().nullable(),
});
const withdrawalSchema = z.strictObject({ subscriptionId, type: z.literal('Q_UNSUBSCRIBE') });

/** The my-bets socket: pages of a customer's bets, then the changes to the bets that were sent. */
export function myBetsFeed(frame: Frame): Area {
  const accounts = frame.shared(createAccounts);
  const books = frame.shared(createBooks);
  const offer = frame.shared(createOffer);
  /** For each connection, the bets sent under each of its open subscription ids. */
  const sentOn = new WeakMap<Connection, Map<string, Bet[]>>();
  /** For each connection, how each bet stood when it was last told of it. */
  const toldOn = new WeakMap<Connection, Map<Bet, Standing>>();

  const formsOf = (bet: Bet) => frame.forms(bet.entityId);

  function follow(connection: Connection) {
    const sent = new Map<string, Bet[]>();
    // Works the list out anew at each call, so the listeners below see pages that were added or
    // withdrawn after they were registered. A bet sent under two ids occurs twice, which does no
    // harm to `includes` and `some`.
    const followed = () => [...sent.values()].flat();
    sentOn.set(connection, sent);
    const told = new Map<Bet, Standing>();
    toldOn.set(connection, told);
    connection.onClose(
      books.onChange((change) => {
        const { bet } = change;
        if (!followed().includes(bet)) return;
        // A bet with no recorded standing is compared with an empty record, so every member counts
        // as new.
        const standing = standingOf(bet, formsOf(bet));
        connection.send(messageOf(change, standing, told.get(bet) ?? {}, formsOf(bet)));
        // Must come after the message is built, because the message needs the previous standing to
        // find the differences.
        told.set(bet, standing);
      }),
    );
    connection.onClose(
      offer.onChange((change) => {
        const { event } = change;
        // However many followed bets are on the event, the connection gets one message for it.
        if (!changesMatch(change) || !followed().some((bet) => isOn(bet, event))) return;
        const sportEventUpdate = { type: 'match-info-updated', matchInfo: fullMatchInfoOf(event) };
        connection.send({ type: 'EVENT_UPDATE', eventId: event.id, sportEventUpdate });
      }),
    );
  }

  function read(text: string, connection: Connection) {
    // This bare word isn't JSON, so it has to be caught before the text is parsed.
    if (text === 'unsubscribe') return connection.withdraw({});
    const message = parseJson(text);
    // A loose look at `type` alone chooses the strict schema to apply: a question has no type, a
    // withdrawal has one. A message with another type gets no answer.
    const { type } = inForm(z.object({ type: z.string().optional() }), message);
    if (type === undefined) answer(inExactForm(questionSchema, message), connection);
    else if (type === 'Q_UNSUBSCRIBE')
      connection.withdraw({ id: inExactForm(withdrawalSchema, message).subscriptionId });
  }

  function answer(question: Question, connection: Connection) {
    const { filters, subscriptionId: id } = question;
    const matching = betsFor(question);
    // With `from` 20 and a limit of 10 this takes places 20 to 29. Past the end it is empty, while
    // `total` still counts all matching bets.
    const page = matching.slice(filters.from, filters.from + filters.betSlipsLimit);
    const set = { type: 'SET', subscriptionId: id, total: matching.length };
    // Each bet travels in a message of its own, so an empty page needs one without a bet to
    // deliver the total.
    if (page.length === 0) connection.send(set);
    for (const bet of page) {
      connection.send({ ...set, betSlip: betSlipOf(bet, formsOf(bet)) });
      toldOn.get(connection)?.set(bet, standingOf(bet, formsOf(bet)));
    }

    // The earlier pages are read before `subscribe` and written back after it. The callback
    // deletes the id's entry, so if an older subscription under this id ends on the way, its pages
    // are still kept. A question from 0 starts the list afresh.
    const sent = sentOn.get(connection);
    const earlierPages = filters.from > 0 ? (sent?.get(id) ?? []) : [];
    connection.subscribe({ type: MY_BETS, id, question }, () => sent?.delete(id));
    sent?.set(id, [...earlierPages, ...page]);
  }

  /** Newest first. */
  function betsFor({ filters: { status, placeTimeFrom, placeTimeTo }, token }: Question) {
    // Both times must be present for COMPLETED and both absent for OPEN; a single one fails in
    // either case.
    demand(
      [placeTimeFrom, placeTimeTo].every((time) => (status === 'COMPLETED') === Boolean(time)),
      'the two place times go with COMPLETED, and only there',
    );
    const session = accounts.sessionByToken(token);
    // Without a running session the answer is an empty list with total 0, not an error.
    if (!session || session.end) return [];
    const fromMs = placeTimeFrom ? Date.parse(placeTimeFrom) : -Infinity;
    const toMs = placeTimeTo ? Date.parse(placeTimeTo) : Infinity;
    // The filters yield a new array, so reversing it leaves the books' own list alone. As the sort
    // is stable, of two bets placed in the same millisecond the one later in the books comes
    // first.
    return books
      .all()
      .filter((bet) => bet.customerId === session.customer.id)
      .filter((bet) => (bet.status === 'OPEN') === (status === 'OPEN'))
      .filter(({ placedMs }) => placedMs >= fromMs && placedMs <= toMs)
      .reverse()
      .sort((a, b) => b.placedMs - a.placedMs);
  }

  return { sockets: [{ path: '/online-api/v2/my-bets/bet-slips', onOpen: follow, onText: read }] };
}

function messageOf({ type, bet }: BetChange, standing: Standing, told: object, forms: Forms) {
  if (type !== 'OFFER') {
    // The difference leaves out whatever is unchanged, so the entity id is added again below to
    // say which bet is meant.
    const changed = forms.pick<object>('update', [standing, changesOf(told, standing)]);
    const { entityId } = bet;
    return { type: 'UPDATE', betSlip: { ...changed, entityId, betTicketUpdateType: type } };
  }
  const { cashoutOffer } = standing.bet;
  return {
    type: 'ODDS_UPDATE',
    betSlipWithCashoutOffer: { entityId: bet.entityId, bet: { cashoutOffer } },
  };
}

/** Of a list the records that differ, of a record the members. A cash-out offer is replaced whole. */
function changesOf(told: object, now: object): object {
  // Compares by JSON text, so a member that is undefined equals one that is absent.
  const isNew = (name: string, value: unknown) =>
    JSON.stringify(value) !== JSON.stringify(told[name as keyof object]);
  // Records are compared by their place in the list: told [A, B] and now [A, C] gives [C], with C
  // whole.
  if (Array.isArray(now)) return now.filter((one, place) => isNew(String(place), one));
  const changed = Object.entries(now).filter(([name, value]) => isNew(name, value));
  return Object.fromEntries(
    changed.map(([name, value]: [string, unknown]) => {
      const before: unknown = told[name as keyof object];
      // Goes deeper only if both sides are objects. A member that was missing or null before is
      // sent complete.
      const isDeep = value instanceof Object && before instanceof Object && name !== 'cashoutOffer';
      return [name, isDeep ? changesOf(before, value) : value];
    }),
  );
}
