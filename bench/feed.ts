import { setBaseMarkets } from '@/offer/configuration';
import { useEventsDataStore } from '@/offer/events-data';
import { askEventList } from '@/offer/legacy-socket';
import { handleOnmessage } from '@/offer/legacy-socket/answers/handleOnmessage';
import { expectLiveList, flushReplies } from '@/offer/live-list/replyQueue';
import { handleEventDetailsMessage } from '@/offer/notifications-socket';
import { createNotificationsReceiver } from '@/offer/notifications-socket/createNotificationsReceiver';
import { onUnifiedOfferMessage, usePopularEventsStore } from '@/offer/popular';
import { useEventResultsStore } from '@/offer/results';
import { useSearchResultsStore } from '@/offer/search';
import { store } from '@/offer/store';
import { coverEvents } from '@/offer/store/coverEvents';
import { recordedCalls } from '@/platform/recorder';
import type { Figure } from './figure';
import { median } from './median';
import {
  LIVE_EVENT,
  LIVE_LIST,
  PLAYERS_EVENT,
  PREMATCH_EVENT,
  recordFeed,
  type Recording,
  type SocketName,
} from './recordFeed';

const ROUNDS = 5;
const GOAL = 3;
const LARGEST = 5000;
/** The types that are handled: 11 of the legacy socket, 6 event replies, 6 of the popular list. */
const KINDS = 23;

/** Milliseconds, by kind of message. */
type Times = Map<string, number>;

const receiveNotification = createNotificationsReceiver([handleEventDetailsMessage]);

const RECEIVERS: Record<SocketName, (message: unknown) => void> = {
  legacy: (message) => handleOnmessage(message, {}),
  popular: onUnifiedOfferMessage,
  // Each reply as a batch of its own, which is the costliest case; it ends at the list's callback.
  notifications(message) {
    receiveNotification(message);
    flushReplies();
  },
};

/** The time from a message's text to the changed store, over the time of `JSON.parse` alone. */
export async function measureFeed(): Promise<Figure[]> {
  let deliveries = 0;
  expectLiveList(LIVE_LIST, () => deliveries++);
  setBaseMarkets([{ marketId: '1', sportId: '1', active: true, orderNumber: 1 }]);

  const small = await prepare(100);
  const usual = await prepare(1000);
  const large = await prepare(LARGEST);

  // Interleaved, so that other work on the machine weighs on all sizes alike.
  for (let round = 0; round < ROUNDS; round++) {
    for (const { events, recording, parsing, handling } of [small, usual, large]) {
      // Rounds of equal work: a short one would find a gap between two collections of garbage.
      const repeats = LARGEST / events;
      parsing.push(replay(recording, repeats, () => undefined));
      handling.push(replay(recording, repeats, (socket, message) => RECEIVERS[socket](message)));
      if (store.getState().events.items.size < events * 0.9)
        throw new Error('The offer did not arrive');
    }
  }
  if (deliveries === 0 || recordedCalls('reporter').length > 0)
    throw new Error('Messages were refused');
  const mix = medianOf(usual.parsing);
  if (mix.size < KINDS) throw new Error('A kind of message was not recorded');

  // A larger offer sends more deltas for each score, so all sizes are weighed by one mix of kinds.
  function ratioOf({ parsing, handling }: typeof usual) {
    let [weighed, weights] = [0, 0];
    const handlingMs = medianOf(handling);
    for (const [kind, parsingMs] of medianOf(parsing)) {
      const weight = mix.get(kind) ?? 0;
      weighed += (weight * (handlingMs.get(kind) ?? NaN)) / parsingMs;
      weights += weight;
    }
    return weighed / weights;
  }

  const ratios = [ratioOf(small), ratioOf(large)];
  return [
    {
      name: 'feed: message to store / JSON.parse, 1,000 events',
      value: ratioOf(usual),
      goal: GOAL,
    },
    { name: 'feed: message to store / JSON.parse, 100 events', value: ratioOf(small), goal: GOAL },
    {
      name: 'feed: message to store / JSON.parse, 5,000 events',
      value: ratioOf(large),
      goal: GOAL,
    },
    {
      name: 'feed: the dearer of 100 and 5,000 events / the cheaper',
      value: Math.max(...ratios) / Math.min(...ratios),
      goal: 1.25,
    },
  ];
}

async function prepare(events: number) {
  const [parsing, handling]: [Times[], Times[]] = [[], []];
  return { events, recording: await recordFeed(events), parsing, handling };
}

function replay(
  recording: Recording,
  repeats: number,
  receive: (socket: SocketName, message: unknown) => void,
): Times {
  const times: Times = new Map();
  for (let repeat = 0; repeat < repeats; repeat++) {
    resetStores(recording);
    for (const { socket, kind, text } of recording.messages) {
      const start = performance.now();
      receive(socket, JSON.parse(text));
      const spentMs = performance.now() - start;
      times.set(kind, (times.get(kind) ?? 0) + spentMs);
    }
  }
  return times;
}

/** Of each kind, the round in the middle. */
function medianOf(rounds: Times[]): Times {
  const kinds = [...(rounds[0]?.keys() ?? [])];
  return new Map(kinds.map((kind) => [kind, median(rounds.map((it) => it.get(kind) ?? NaN))]));
}

/** Empty stores, with the questions of the recording open. */
function resetStores({ paths, searchedIds }: Recording) {
  store.setState(store.getInitialState());
  useEventsDataStore.setState(useEventsDataStore.getInitialState());
  usePopularEventsStore.setState(usePopularEventsStore.getInitialState());
  useEventResultsStore.getState().clearEventResults();
  useSearchResultsStore.getState().setEventIds(searchedIds);
  coverEvents('details', 'bench', [LIVE_EVENT, PREMATCH_EVENT, PLAYERS_EVENT]);
  for (const path of paths) askEventList(undefined, { path, subId: path, size: LARGEST });
}
