/*
 * Answers each subscribing question on the older socket with the present state, then forwards
 * offer changes until its subscription ends. Such a question registers an `offer.onChange`
 * listener and hands its stop function to `connection.subscribe` under an op and id, which the
 * unsubscribing questions name again to withdraw it. The listeners share one record of which
 * connection has heard which change, so overlapping questions do not repeat a message. A control
 * command sets feed statuses and announces them to the open connections.
 */
import { z } from 'zod';
import { type Area, command } from '../../frame/area';
import type { Frame } from '../../frame/frame';
import type { Connection } from '../../frame/sockets/connection';
import { question, subscriptionId } from '../../frame/sockets/socket';
import { isLive, leavesBy, type OfferEvent } from '../event';
import { type Change, changesMatch, createOffer, FEED, movesEvent } from '../offer';
import { classicOf, classicUpdates } from '../wire/classic';
import { fixtureOf } from '../wire/fixture';
import { matchInfoOf } from '../wire/matchInfo';
import { belongsTo, eventsUnder } from './eventsUnder';
import { LEGACY_PATH } from './paths';

const op = z.string();
const ids = z.array(z.string().min(1));

/** The older offer socket: prematch lists, event details, search results and live results. */
export function legacyFeed(frame: Frame) {
  const offer = frame.shared(createOffer);
  // Keyed by JSON text, which depends on member order: a source replaces this entry only if its
  // members come in the same order as in `FEED`.
  const feeds = new Map([[JSON.stringify(FEED), { source: FEED, isOk: true }]]);
  const bettable = () => ({ type: 'bettable', payload: { feedStatuses: [...feeds.values()] } });

  // Changes carry no subscription id, so a connection hears each once, however many questions cover it.
  const heard = new WeakMap<Change, Set<string>>();
  // Asking also marks the change as heard, so ask only once everything else speaks for sending.
  // The left `size` is read before `add` runs: a first call compares 0 < 1 and is true, a repeat
  // compares 1 < 1 and is false. The type is part of the entry, so a 'delta' does not silence a
  // 'details_delta'.
  function isNews(change: Change, connection: Connection, type: string) {
    const listeners = heard.get(change) ?? new Set();
    heard.set(change, listeners);
    return listeners.size < listeners.add(`${connection.id} ${type}`).size;
  }

  function sendDelta(connection: Connection, type: 'delta' | 'details_delta', change: Change) {
    if (!isNews(change, connection, type)) return;
    const updates = classicUpdates(change, (market) => type === 'details_delta' || market.isListed);
    const { id, version } = change.event;
    if (updates.length > 0) connection.send({ type, payload: { id, version, updates } });
  }

  const eventList = question(
    {
      bundle: z.literal(true),
      offset: z.literal(0),
      op,
      recursive: z.literal(true),
      subId: subscriptionId,
      path: z.string().min(1),
      size: z.int().positive(),
      live: z.boolean().optional(),
      virtualGroup: z.string().min(1).optional(),
    },
    (asked, connection) => {
      const { subId } = asked;
      const filter = { paths: [asked.path], live: asked.live, round: asked.virtualGroup };
      // This set stays as first answered. Deltas go out just for these events; one that comes to
      // belong later is only hinted at with 'event-view-change'.
      const sent = new Set(eventsUnder(offer, filter, asked.size));
      const items = [...sent].map((event) => ({ id: event.id, event: classicOf(event) }));
      connection.send({ type: 'r-events', subId, items });
      const stop = offer.onChange((change) => {
        const wasSent = sent.has(change.event);
        if (wasSent) sendDelta(connection, 'delta', change);
        if (!movesEvent(change)) return;
        // A departed event counts as outside whatever the filter says, so the departure of a sent
        // event announces a changed view.
        const belongs = change.type !== 'left' && belongsTo(change.event, filter);
        if (belongs !== wasSent) connection.send({ type: 'event-view-change', subId });
      });
      connection.subscribe({ type: asked.op, id: subId, question: asked }, stop);
    },
  );

  const eventsById = (answer: string, delta: 'delta' | 'details_delta') =>
    question({ op, ids }, (asked, connection) => {
      for (const id of asked.ids) {
        // The event is looked up once and later compared by identity. An unknown id gets no
        // answer, but is still subscribed and can be withdrawn like the others.
        const event = offer.event(id);
        const markets = delta === 'details_delta' ? event?.markets : undefined;
        if (event) connection.send({ type: answer, payload: classicOf(event, markets) });
        const stop = offer.onChange((change) => {
          if (change.event === event) sendDelta(connection, delta, change);
        });
        connection.subscribe({ type: asked.op, id, question: asked }, stop);
      }
    });

  // `type` must be the op under which `eventsById` subscribed, not the op of the unsubscribing
  // question.
  const endEventsById = (type: string) =>
    question({ op, ids }, (asked, connection) => {
      for (const id of asked.ids) connection.withdraw({ type, id });
    });

  function followResults(
    asked: { op: string; subId: string },
    connection: Connection,
    covers: (event: OfferEvent) => boolean,
  ) {
    const items = offer.events().filter(covers).map(resultOf);
    connection.send({ type: 'r-match-info', subId: asked.subId, items });
    const stop = offer.onChange((change) => {
      const { type, event } = change;
      if (type !== 'left' && !changesMatch(change)) return;
      // `covers` has to come before `isNews`: a question that does not cover the event would
      // otherwise mark the change as heard and silence another question that does.
      if (!covers(event) || !isNews(change, connection, 'result')) return;
      const eventId = event.id;
      const end = leavesBy(event);
      // An event's end is told in one way only. With 'removal', 'ended' stays silent and 'left'
      // sends the removal message; with 'status', 'ended' may go out as a delta and 'left' stays
      // silent.
      if (type === 'ended' && end === 'removal') return;
      if (type === 'left') {
        if (end !== 'status') connection.send({ type: 'match-info-event-removed', eventId });
      } else if (type === 'kicked-off')
        connection.send({ type: 'match-info-event-added', event: resultOf(event) });
      else
        connection.send({
          type: 'match-info-delta',
          payload: { eventId, matchInfo: matchInfoOf(event) },
        });
    });
    connection.subscribe({ type: asked.op, id: asked.subId, question: asked }, stop);
  }

  const questions = {
    'q-events': eventList,
    'subscribe-details': eventsById('event_details', 'details_delta'),
    'unsubscribe-details': endEventsById('subscribe-details'),
    'subscribe-base': eventsById('event', 'delta'),
    'unsubscribe-base': endEventsById('subscribe-base'),
    'q-match-info': question(
      { op, sport: z.string(), subId: subscriptionId },
      (asked, connection) =>
        followResults(asked, connection, (event) =>
          belongsTo(event, { paths: [asked.sport], live: true }),
        ),
    ),
    'q-match-info-by-ids': question(
      { op, eventsIds: ids, subId: subscriptionId },
      (asked, connection) =>
        followResults(
          asked,
          connection,
          (event) => isLive(event) && asked.eventsIds.includes(event.id),
        ),
    ),
    unsub: question({ op, subIds: ids }, (asked, connection) => {
      for (const id of asked.subIds) connection.withdraw({ id });
    }),
  };

  return {
    sockets: [
      { path: LEGACY_PATH, onOpen: (connection) => connection.send(bettable()), questions },
    ],
    controls: {
      feed: command(
        z.strictObject({
          providerId: z.string().default(FEED.providerId),
          subProviderId: z.string().default(FEED.subProviderId),
          isOk: z.boolean(),
        }),
        ({ isOk, ...source }) => {
          // Stored before sending, because `bettable` reads the map anew for each connection.
          feeds.set(JSON.stringify(source), { source, isOk });
          for (const connection of frame.sockets.connections(LEGACY_PATH))
            connection.send(bettable());
          // Other sources merely show up in the status list; `FEED` alone also switches the offer
          // itself.
          if (JSON.stringify(source) === JSON.stringify(FEED)) offer.setFeedUp(isOk);
        },
      ),
    },
  } satisfies Area;
}

function resultOf(event: OfferEvent) {
  return { eventId: event.id, matchInfo: matchInfoOf(event), fixture: fixtureOf(event) };
}
