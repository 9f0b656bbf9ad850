/*
 * Answers subscriptions to a sport tree with the child nodes of one path, then sends a message for
 * each node that appears, changes or goes. The three questions come from one builder and differ in
 * their event kinds and in the test that makes an event worth showing. Data runs from the shared
 * offer through a filter by kind and path to one record with counters per node. The list reader,
 * its key and its change filter go to followList, whose callbacks turn into replies.
 */
import { z } from 'zod';
import type { Area } from '../../frame/area';
import { timeText } from '../../frame/clock';
import type { Frame } from '../../frame/frame';
import { liesUnder } from '../catalogue/competitions';
import { TREE, type TreeNode } from '../catalogue/tree';
import { isLive, type OfferEvent } from '../event';
import { createOffer, movesEvent } from '../offer';
import { nameRecord } from '../words';
import { followList } from './followList';
import { NOTIFICATIONS_PATH } from './paths';
import { ASKED, subscription } from './subscription';

/** Offer notifications: one level of the prematch, the live or the virtual sport tree. */
export function treeFeed(frame: Frame): Area {
  const offer = frame.shared(createOffer);

  function tree(
    name: string,
    kinds: OfferEvent['plan']['kind'][],
    shows: (event: OfferEvent) => boolean,
  ) {
    const shape = {
      type: ASKED.type,
      path: z.string().min(1),
      subscriptionId: ASKED.subscriptionId,
    };
    return subscription(shape, ({ path }, reply) => {
      // Both the reading and the change filter use this test, so an event that can alter a counter
      // also triggers a new look at the list.
      const counts = ({ plan }: OfferEvent) =>
        kinds.includes(plan.kind) && liesUnder(plan.competition, path);
      return followList(offer, {
        read() {
          const events = offer.events().filter(counts);
          // Direct children only. A node needs one event that passes `shows`, but its record
          // counts everything below it: with two live matches and one to come it is in the
          // prematch tree with liveCounter 2, and it drops out once the last one kicks off.
          return TREE.filter((node) => node.parentPath === path).flatMap((node) => {
            const below = events.filter((event) => liesUnder(event.plan.competition, node.path));
            return below.some(shows) ? [nodeRecord(node, below)] : [];
          });
        },
        keyOf: (node) => node.path,
        // `shows` is left out on purpose of the counters: a change to a live event also alters
        // records in the prematch tree.
        caresAbout: (change) => movesEvent(change) && counts(change.event),
        onSet: (items) => reply(`R_${name}`, { path, items }),
        onDifference({ added, updated, removed }) {
          for (const item of [...added, ...updated]) reply(`R_${name}_ACTIVATE`, { path, item });
          for (const gone of removed) reply(`R_${name}_DEACTIVATE`, { path: gone });
        },
      });
    });
  }

  const questions = {
    Q_PREMATCH_HIERARCHY: tree(
      'PREMATCH_HIERARCHY',
      ['match', 'outright'],
      (event) => !isLive(event),
    ),
    Q_LIVE_HIERARCHY: tree('LIVE_HIERARCHY', ['match', 'outright'], isLive),
    Q_VIRTUAL_PREMATCH_HIERARCHY: tree('VIRTUAL_PREMATCH_HIERARCHY', ['virtual'], () => true),
  };
  return { sockets: [{ path: NOTIFICATIONS_PATH, questions }] };
}

function nodeRecord(node: TreeNode, events: OfferEvent[]) {
  // Of five events, three not live and one of those an outright, the counters become 2 live, 2
  // prematch and 1 outright.
  const coming = events.filter((event) => !isLive(event));
  const outrights = coming.filter((event) => event.plan.kind === 'outright');
  // Infinity is what remains when nothing is to come, hence the length check before timeText.
  const nextStartMs = coming.reduce((first, event) => Math.min(first, event.startMs), Infinity);
  return {
    ...node,
    name: nameRecord(node.name),
    liveCounter: events.length - coming.length,
    prematchCounter: coming.length - outrights.length,
    outrightCounter: outrights.length,
    nextEventStartTime: coming.length > 0 ? timeText(nextStartMs) : null,
  };
}
