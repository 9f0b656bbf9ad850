/*
 * Sends fantasy events that have not started, as a list for the category asked for and as a grid
 * of all categories. Both are read afresh from the shared offer. The list follower reports the
 * first set and later differences, which become replies here.
 */
import { z } from 'zod';
import type { Area } from '../../frame/area';
import type { Frame } from '../../frame/frame';
import { FANTASY_CATEGORIES } from '../catalogue/plans';
import { isLive } from '../event';
import { createOffer } from '../offer';
import { classicOf } from '../wire/classic';
import { followList } from './followList';
import { NOTIFICATIONS_PATH } from './paths';
import { ASKED, subscription } from './subscription';

/** Offer notifications: fantasy match-ups, on offer until they start. */
export function fantasyFeed(frame: Frame): Area {
  const offer = frame.shared(createOffer);

  function itemsOf(wanted: string) {
    return offer.events().flatMap((event) => {
      const category = event.plan.fantasyCategory;
      // An event drops out as soon as it is no longer waiting to start, since ended events count
      // as live too.
      const isWanted = category && !isLive(event) && (wanted === 'ALL' || wanted === category);
      return isWanted ? [{ event: { ...classicOf(event), isFantasy: true }, category }] : [];
    });
  }

  // Holds all categories whatever the subscriber asked for, with an empty array where nothing is
  // on offer.
  const grid = () =>
    Object.fromEntries(
      FANTASY_CATEGORIES.map((name) => [name, itemsOf(name).map(({ event }) => event)]),
    );

  const fantasy = subscription(
    { ...ASKED, category: z.enum(['ALL', ...FANTASY_CATEGORIES]) },
    ({ category }, reply) =>
      followList(offer, {
        read: () => itemsOf(category),
        keyOf: (item) => item.event.id,
        caresAbout: ({ event }) => event.plan.kind === 'fantasy',
        onSet(items) {
          reply('R_FANTASY_EVENTS', { items });
          reply('R_FANTASY_GRID', { grid: grid() });
        },
        onDifference({ added, updated, removed }) {
          for (const item of added) reply('R_ADD_FANTASY', { item });
          for (const { event } of updated) reply('R_UPDATE_FANTASY_EVENT', { item: event });
          for (const eventId of removed) reply('R_REMOVE_FANTASY', { eventId });
          // The grid is sent again only when an item came or went. A mere update goes out for the
          // single event, without a new grid.
          if (added.length + removed.length > 0) reply('R_UPDATE_FANTASY_GRID', { grid: grid() });
        },
      }),
  );

  return { sockets: [{ path: NOTIFICATIONS_PATH, questions: { Q_FANTASY: fantasy } }] };
}
