/*
 * Answers three questions on the notifications socket: for a filtered list, for one event and for
 * a chosen set of events. Each subscription first sends the present state and then turns changes
 * of the shared offer into replies. The list also remembers which events its subscriber holds, and
 * so decides whether a change adds, hides or updates one. Updates of all three go through one
 * function, which picks the replies by the kind of change.
 */
import { z } from 'zod';
import type { Area } from '../../frame/area';
import type { Frame } from '../../frame/frame';
import { withdrawal } from '../../frame/sockets/socket';
import { leavesBy, type OfferEvent } from '../event';
import { listedMarkets, type Market, marketCountOf } from '../markets/market';
import {
  type Change,
  changesMarketCount,
  changesMarkets,
  changesMatch,
  createOffer,
  movesEvent,
} from '../offer';
import { fixtureOf } from '../wire/fixture';
import { itemMarkets, itemOf } from '../wire/item';
import { matchInfoOf } from '../wire/matchInfo';
import { belongsTo, eventsUnder } from './eventsUnder';
import { NOTIFICATIONS_PATH } from './paths';
import { ASKED, type Reply, subscription } from './subscription';

/** Offer notifications: the live list and single events. */
export function eventFeed(frame: Frame): Area {
  const offer = frame.shared(createOffer);

  const list = subscription(
    { ...ASKED, paths: z.array(z.string().min(1)), live: z.boolean(), size: z.int().positive() },
    (asked, reply) => {
      // The events this subscriber holds at the moment. It must change together with what is sent,
      // or later changes would update unknown events or miss a removal.
      let sent = new Set<OfferEvent>();
      function sendList() {
        sent = new Set(eventsUnder(offer, asked, asked.size).filter((event) => !hasGone(event)));
        reply('R_EVENTS', { items: [...sent].map(listItemOf) });
      }
      sendList();
      return offer.onChange((change) => {
        const { event } = change;
        const belongs = () => change.type !== 'left' && !hasGone(event) && belongsTo(event, asked);
        if (!sent.has(event)) {
          if (!movesEvent(change) || !belongs()) return;
          // The event's own form decides how it joins: by the whole list sent anew, which also
          // rebuilds the set, or by a single reply.
          if (event.forms.pick('joins', ['list', 'alone']) === 'list') return sendList();
          sent.add(event);
          reply('R_EVENT_DETAILS', { eventId: event.id, item: listItemOf(event) });
        } else if ((movesEvent(change) || hasGone(event)) && !belongs()) {
          // Once out of the set, the event no longer belongs, so its later departure from the
          // offer does not send a second hide.
          sent.delete(event);
          reply('R_EVENT_HIDE', { eventId: event.id });
        } else sendUpdates(reply, change, listedMarkets, 'event');
      });
    },
  );

  const details = subscription(
    { ...ASKED, eventId: z.string(), query: z.strictObject({ playerId: z.string() }).optional() },
    ({ eventId, query }, reply) => {
      const event = offer.event(eventId);
      // With a player asked for, only that player's share of the markets is seen. The same
      // function serves the first reply and the later comparison, so both speak of the same
      // markets.
      const seen = ({ markets }: OfferEvent) =>
        query ? markets.flatMap((market) => shareOf(query.playerId, market)) : markets;
      // An unknown id gets no first reply, and no updates either, because no change matches an
      // undefined event.
      if (event) reply('R_EVENT_DETAILS', { eventId, item: itemOf(event, seen(event)) });
      return offer.onChange((change) => {
        if (change.event === event) sendUpdates(reply, change, seen, 'item');
      });
    },
  );

  const detailsList = subscription(
    {
      ...ASKED,
      eventIds: z.array(z.string()),
      query: z.strictObject({ baseMarketsOnly: z.literal(true) }),
    },
    ({ eventIds }, reply) => {
      // Unknown ids drop out and repeated ones collapse into one item. The set stays as it is for
      // the life of the subscription.
      const events = new Set(eventIds.flatMap((id) => offer.event(id) ?? []));
      reply('R_EVENT_DETAILS_LIST', { items: [...events].map(listItemOf) });
      return offer.onChange((change) => {
        if (events.has(change.event)) sendUpdates(reply, change, listedMarkets, 'event');
      });
    },
  );

  const questions = {
    Q_EVENTS: list,
    Q_EVENT_DETAILS: details,
    Q_EVENT_DETAILS_LIST: detailsList,
    Q_UNSUBSCRIBE: withdrawal(['Q_FANTASY', 'Q_COMBO_OF_THE_DAY', 'Q_PLAYER_PROPS']),
  };
  return { sockets: [{ path: NOTIFICATIONS_PATH, questions }] };
}

/** A match can leave the list as it ends, and not only after its final score was shown. */
function hasGone(event: OfferEvent) {
  // Events with the other two end forms stay listed as ended until they leave the offer.
  return event.status === 'ENDED' && leavesBy(event) === 'removal';
}

function listItemOf(event: OfferEvent) {
  return itemOf(event, listedMarkets(event));
}

/** A market about the player, or his own selection of one that lists many. */
function shareOf(playerId: string, market: Market): Market[] {
  if (market.specifiers.player === playerId) return [market];
  const selections = market.selections.filter(({ id }) => id === playerId);
  // The market is copied with fewer selections, so the event's own market keeps them all. Without
  // a match it is left out entirely.
  return selections.length > 0 ? [{ ...market, selections }] : [];
}

function sendUpdates(
  reply: Reply,
  change: Change,
  seen: typeof listedMarkets,
  member: 'event' | 'item',
) {
  const { type, event } = change;
  const eventId = event.id;
  if (type === 'left') reply('R_EVENT_HIDE', { eventId });
  if (type === 'kicked-off' || type === 'feed-changed' || changesMarketCount(change)) {
    const facts = { mn: marketCountOf(event), isFeedUp: event.isFeedUp };
    const fixture = type === 'kicked-off' ? fixtureOf(event) : undefined;
    // The caller names the member that holds the facts: "event" for both lists, "item" for the
    // details of one event. The fixture is only filled in at the kick-off.
    reply('R_EVENT_UPDATE', { eventId, [member]: { ...facts, fixture } });
  }
  if (changesMatch(change))
    reply('R_MATCH_INFO_UPDATE', { eventId, matchInfo: matchInfoOf(event) });
  if (changesMarkets(change, seen))
    reply('R_MARKETS_UPDATE', { eventId, ...itemMarkets(event, seen(event)) });
}
