/*
 * Runs the offer's providers in a test and reads back what its sockets delivered. withOfferApp
 * must be called where hooks may be registered: it resets the shared state before a test, and
 * afterwards fails the test if a complaint or a report is left. The stores live at module level,
 * outside the mounted tree, so the price readers below work without a component. They turn markets
 * into plain objects of id to price text, which a test can compare with a literal.
 */
import type { ReactNode } from 'react';
import { setBackground } from '@/kit/background';
import { setConnected } from '@/kit/network';
import { QueryProvider } from '@/kit/query';
import { forgetRecordedCalls, recordedCalls } from '@/platform/recorder';
import { mount } from '@/testing/mount';
import { withOperator } from '@/testing/operator';
import type { EventID } from '@/vocabulary';
import { type EventState, type EventStates, type LiveListAction, useLiveList } from '../live-list';
import { handleEventDetailsMessage } from '../notifications-socket';
import { usePopularEventsStore } from '../popular';
import { OfferProvider } from '../provider';
import { useEventResultsStore } from '../results';
import { store } from '../store';

/** Market id to "state prices", or to the prices alone for feeds that know no market state. */
type Prices = Record<string, string>;

/**
 * Kept outside the component so that the provider gets the same array on each render.
 */
const HANDLERS = [handleEventDetailsMessage];

export function OfferApp(props: { children?: ReactNode }) {
  return (
    <QueryProvider>
      <OfferProvider notificationHandlers={HANDLERS} {...props} />
    </QueryProvider>
  );
}

/** The offer's sockets against a real operator. No test may leave a report or a complaint behind. */
export function withOfferApp() {
  const operator = withOperator();

  beforeEach(() => {
    forgetRecordedCalls();
    setBackground(false);
    setConnected(true);
    // Unmounting does not empty these stores, so without the resets one test's events would show
    // up in the next.
    store.setState(store.getInitialState());
    usePopularEventsStore.setState(usePopularEventsStore.getInitialState());
    useEventResultsStore.getState().clearEventResults();
  });

  afterEach(async () => {
    expect(await operator.control.complaints()).toEqual([]);
    expect(recordedCalls('reporter')).toEqual([]);
  });

  return {
    operator,
    start: (screens: ReactNode) => mount(<OfferApp>{screens}</OfferApp>),

    /** What the operator holds open, as sorted "type subject" texts. */
    async openQuestions() {
      // A question with `ids` is named by its own id, others by the first of path, paths, sport
      // and eventsIds that is present. Type "a" with paths ["x", "y"] reads "a x y". The sort
      // makes the order of subscribing irrelevant.
      return (await operator.control.subscriptions())
        .map(({ type, id, question: { path, paths, sport, eventsIds, ids } }) =>
          [type, ids ? id : (path ?? paths ?? sport ?? eventsIds ?? [])]
            .flat()
            .map(String)
            .join(' '),
        )
        .sort();
    },
  };
}

/** Stands for the live list: it asks while it has focus, and keeps what is handed over. */
export function createLiveList(path: string) {
  const paths = new Set([path]);
  let states = new Map<EventID, EventState>();

  // Applies replies in the order received. "set" starts from an empty map, and a missing state
  // removes its event under whichever action. An "update" touches only an event already held, and
  // only when it brings at least one market; it then replaces the markets as a whole and keeps the
  // other fields.
  function onReplies(received: EventStates, action: LiveListAction) {
    if (action === 'set') states = new Map();
    for (const [id, state] of received) {
      const old = states.get(id);
      if (!state) states.delete(id);
      else if (action !== 'update') states.set(id, state);
      else if (old && state.markets?.size) states.set(id, { ...old, markets: state.markets });
    }
  }

  function LiveList() {
    useLiveList(paths, onReplies);
    return null;
  }

  const pricesOf = ({ markets = new Map() }: EventState): Prices =>
    Object.fromEntries(
      [...markets].map(([id, { selections }]) => [
        id,
        [...(selections?.data.values() ?? [])]
          .map(({ selectionPrice }) => selectionPrice)
          .join(' '),
      ]),
    );

  return {
    LiveList,
    // A function, because "set" puts a new map in place of the one a caller might have kept.
    states: () => states,
    prices: () => Object.fromEntries([...states].map(([id, state]) => [id, pricesOf(state)])),
  };
}

/**
 * An open market with three selections reads "OPEN 2 3 4"; outright markets are listed together
 * with the ordinary ones.
 */
export function offerPrices(): Record<EventID, Prices> {
  return byId(store.getState().events.items.values(), ({ event }) =>
    byId(
      [...event.markets, ...(event.outrightMarkets ?? [])],
      (market) => `${market.state} ${pricesIn(market)}`,
    ),
  );
}

export function popularPrices(): Record<EventID, Prices> {
  return byId(usePopularEventsStore.getState().items.values(), ({ markets }) =>
    byId(markets, pricesIn),
  );
}

/**
 * A selection without a price shows as "NaN", so a missing price cannot pass for a real one.
 */
export function pricesIn({ selections }: { selections: { price?: unknown }[] }) {
  return selections.map(({ price }) => Number(price)).join(' ');
}

/**
 * Where two items share an id, the later one wins.
 */
export function byId<T extends { id: string }, V>(list: T[], valueOf: (item: T) => V) {
  return Object.fromEntries(list.map((item) => [item.id, valueOf(item)]));
}
