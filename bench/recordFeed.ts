/*
 * Plays a seeded operator through 45 seconds by moving its stopped clock by hand, and keeps the
 * raw text that three sockets receive. All sockets append to one array, so messages stay in order
 * of arrival. The paths and searched ids are returned too, because a replay must have the same
 * questions open.
 */
import { once } from 'node:events';
import { WebSocket } from 'ws';
import { WebSocketMessages } from '@/offer/messages';
import { startOperator } from '../operator';
import { LEGACY_PATH, NOTIFICATIONS_PATH, POPULAR_PATH } from '../operator/offer/feeds/paths';

const PATHS = { legacy: LEGACY_PATH, notifications: NOTIFICATIONS_PATH, popular: POPULAR_PATH };

/**
 * Taken from the keys of PATHS, so a socket added there also needs a receiver in the feed
 * benchmark.
 */
export type SocketName = keyof typeof PATHS;

interface RecordedMessage {
  socket: SocketName;
  /** Socket and type. */
  kind: string;
  text: string;
}

export const LIVE_LIST = 'live list';
export const LIVE_EVENT = 'of#op:match:2001';
export const PREMATCH_EVENT = 'of#op:match:1001';
export const PLAYERS_EVENT = 'of#op:match:2002';
const SEARCHED_EVENT = 'of#op:match:1002';
const SECONDS = 45;

/**
 * What the three offer sockets bring to an app that follows the whole offer: every competition's
 * list, the live list, all scores, two events' details, a player's page and the popular list, through
 * a kick-off and a final whistle. Each list is asked for under its path as id.
 */
export async function recordFeed(events: number) {
  const { port, control, close } = await startOperator({ seed: 1, running: false, events });
  const messages: RecordedMessage[] = [];
  const changedLists = new Set<string>();

  async function open(socket: SocketName) {
    const wire = new WebSocket(`ws://localhost:${port}${PATHS[socket]}`);
    // Listens before the socket is open, so that a message sent right on connection is kept too.
    wire.on('message', (data: Buffer) => {
      const text = data.toString();
      const { type, subId }: { type: string; subId: string } = JSON.parse(text);
      messages.push({ socket, kind: `${socket} ${type}`, text });
      if (type === 'event-view-change') changedLists.add(subId);
    });
    await once(wire, 'open');
    return wire;
  }

  // All three must be open first: ws throws on a send while it is still connecting.
  const [legacy, notifications, popular] = await Promise.all([
    open('legacy'),
    open('notifications'),
    open('popular'),
  ]);
  const paths = [...new Set((await control.offer()).map(({ path }) => path))];
  const askList = (path: string) =>
    legacy.send(WebSocketMessages.qEvents({ path, subId: path, size: events }));

  paths.forEach(askList);
  legacy.send(WebSocketMessages.qMatchInfo());
  legacy.send(WebSocketMessages.subscribeDetails([LIVE_EVENT, PREMATCH_EVENT]));
  legacy.send(WebSocketMessages.subscribeBase([SEARCHED_EVENT]));
  legacy.send(WebSocketMessages.unsubscribeBase([SEARCHED_EVENT]));
  notifications.send(WebSocketMessages.subscribeEventDetails(PLAYERS_EVENT, 'player'));
  popular.send(WebSocketMessages.qPopularOffer('popular'));
  notifications.send(WebSocketMessages.subscribeLiveList(['all-sports'], LIVE_LIST));

  for (let second = 0; second < SECONDS; second++) {
    await control.connections();
    // Set before the clock moves: five steps have passed by then, and 40 follow with the match
    // begun.
    if (second === 5) await control.event({ id: PREMATCH_EVENT, status: 'LIVE' });
    if (second === 10) await control.event({ id: LIVE_EVENT, status: 'ENDED' });
    await control.clock({ advance: 1 });
    // Several changes of a list within one step lead to one new question. No message can arrive
    // between asking and clearing, as nothing is awaited there, so no change is lost.
    changedLists.forEach(askList);
    changedLists.clear();
  }
  await close();
  return { messages, paths, searchedIds: [SEARCHED_EVENT] };
}

export type Recording = Awaited<ReturnType<typeof recordFeed>>;
