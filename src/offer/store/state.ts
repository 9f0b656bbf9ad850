import { IdMap } from '@/kit/id-map';
import type { EventID, OddsSource } from '@/vocabulary';
import type { EventItem } from '../records/eventItem';

export interface FeedStatus {
  source: OddsSource;
  isOk: boolean;
}

/** The health of the odds feeds. A market is on offer only while its feed is OK. */
interface BettableSlice {
  /** By feed key, in the order of their first report. */
  feedStatuses: ReadonlyMap<string, FeedStatus>;
  downSources: readonly OddsSource[];
}

export interface EventsSlice {
  items: IdMap<EventItem>;
  /**
   * Stands for everything that decides which list an event belongs to: it is a new object when an
   * event comes, goes or moves, closes or reopens before its start, or a fixture changes, and the
   * same one after a price or a score.
   */
  listing: object;
  /** Events that a screen still names although they are over. One that only did not answer is not here. */
  over: ReadonlySet<EventID>;
}

type Subscriptions = Readonly<Record<string, { eventIds: readonly EventID[] }>>;

/** Who needs which events. An event that nobody needs any more leaves the store. */
interface SubscriptionsSlice {
  /** Prematch lists, by subscription id. */
  events: Subscriptions;
  liveEvents: Subscriptions;
  /** Events that a screen names one by one, by an id of that screen's own. */
  details: Subscriptions;
  /** For each event, how many of all these name it. */
  counts: IdMap<number>;
}

export interface OfferState {
  bettable: BettableSlice;
  events: EventsSlice;
  subscriptions: SubscriptionsSlice;
}

export const initialState: OfferState = {
  bettable: { feedStatuses: new Map(), downSources: [] },
  events: { items: IdMap.empty(), listing: {}, over: new Set() },
  subscriptions: { events: {}, liveEvents: {}, details: {}, counts: IdMap.empty() },
};

/** An action is the step from one state to the next; one that changes nothing returns the same. */
export type OfferAction = (state: OfferState) => OfferState;
