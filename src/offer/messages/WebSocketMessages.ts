/*
 * Builds the JSON texts that ask the offer sockets for data and withdraw those questions. Entries
 * without parameters are finished strings, made once when the module loads; the functions build a
 * new text at each call. Where an id is a parameter, the caller needs to keep it, as replies and
 * withdrawals are matched by it.
 */
import { generateUUID4 } from '@/platform/uuid';
import {
  type EventID,
  type PlayerID,
  EVENTS_QUERY_MESSAGE_TYPES,
  type FantasyCategory,
  NODE_ID,
  NUMBER_OF_EVENTS_DISPLAYED,
  SUB_IDS,
  WEBSOCKET_QUERY_MESSAGE_TYPES as QUERY,
} from '@/vocabulary';

export const COTDQuestion = 'Q_COMBO_OF_THE_DAY';
export const PlayerPropsQuestion = 'Q_PLAYER_PROPS';
export const FantasyQuestion = 'Q_FANTASY';
export const AdvancedPlayerPropsQuestion = EVENTS_QUERY_MESSAGE_TYPES.Q_EVENT_DETAILS;
/**
 * Serves both as the `type` of the live list question and as the `unsubFrom` of its withdrawal, so
 * the two must stay the same constant.
 */
export const LiveListQuestion = EVENTS_QUERY_MESSAGE_TYPES.Q_EVENTS;
export const BetBuilderOfTheDayQuestion = 'Q_CALCULATION_BUILDER_MINIMAL';

type HierarchyQuestion =
  | 'Q_PREMATCH_HIERARCHY'
  | 'Q_LIVE_HIERARCHY'
  | 'Q_VIRTUAL_PREMATCH_HIERARCHY';

/**
 * Only `path` is required. A `live` of false is still written into the text, whereas an undefined
 * one leaves the field out.
 */
export interface EventListQuestion {
  path: string;
  subId?: string;
  size?: number;
  live?: boolean;
  /** The round of a virtual competition. */
  virtualGroup?: string | null;
}

/**
 * `JSON.stringify` drops fields that are undefined and keeps those that are null, which is why the
 * builders below turn blank optional values into undefined. Fields come out in the order they are
 * written in, so reordering a literal changes the text.
 */
const text = (message: object) => JSON.stringify(message);

/** A question that is asked under one id for the whole run. */
const standing = (type: string) => text({ type, subscriptionId: generateUUID4() });

/** Every text that screens send to the offer sockets. The order of the fields is part of each. */
export const WebSocketMessages = {
  // The legacy socket.
  qNavLiveItems: text({
    op: QUERY.Q_NAV_LIVE_ITEMS,
    path: NODE_ID.ALL_SPORTS,
    subId: SUB_IDS.ALL_SPORTS_LIVE_ROOT_NODE,
  }),
  // With no `subId`, a fresh one goes into the text and is not handed back, so a caller that has
  // to withdraw the question or recognise its replies should pass its own.
  qEvents: ({
    path,
    subId = generateUUID4(),
    size = NUMBER_OF_EVENTS_DISPLAYED.DEFAULT,
    live,
    virtualGroup,
  }: EventListQuestion) =>
    text({
      bundle: true,
      offset: 0,
      op: QUERY.Q_EVENTS,
      recursive: true,
      subId,
      path,
      size,
      live,
      virtualGroup: virtualGroup || undefined,
    }),
  qMatchInfo: (subId = generateUUID4(), sport: string = NODE_ID.ALL_SPORTS) =>
    text({ op: QUERY.Q_MATCH_INFO, sport, subId }),
  qMatchInfoByIds: (subId: string, eventsIds: readonly EventID[]) =>
    text({ op: QUERY.Q_MATCH_INFO_BY_IDS, eventsIds, subId }),
  unsub: (subIds: readonly string[]) => text({ op: QUERY.UNSUB, subIds }),
  subscribeBase: (ids: readonly EventID[]) => text({ op: QUERY.SUBSCRIBE_BASE, ids }),
  unsubscribeBase: (ids: readonly EventID[]) => text({ op: QUERY.UNSUBSCRIBE_BASE, ids }),
  // Called without ids, it still sends the field, as an empty list.
  subscribeDetails: (ids: readonly EventID[] = []) => text({ op: QUERY.SUBSCRIBE_DETAILS, ids }),
  unsubscribeDetails: (ids: readonly EventID[]) => text({ op: QUERY.UNSUBSCRIBE_DETAILS, ids }),

  // The notifications socket.
  subscribeSportHierarchy: (type: HierarchyQuestion, path: string, subscriptionId: string) =>
    text({ type, path, subscriptionId }),
  subscribeVirtualActiveSeason: (path: string, subscriptionId: string) =>
    text({ type: QUERY.Q_ACTIVE_SEASON, path, subscriptionId }),
  subscribeComboOfTheDay: standing(COTDQuestion),
  subscribePlayerProps: standing(PlayerPropsQuestion),
  // Unlike the standing questions, each call gets a new id, so two calls for one category give
  // different texts. Keep the returned text if it has to be compared or sent again.
  subscribeFantasy: (category: FantasyCategory) =>
    text({ type: FantasyQuestion, subscriptionId: generateUUID4(), category }),
  // `useLiveList` registers its listener under this same id, and replies that carry another id are
  // dropped by the queue.
  subscribeLiveList: (paths: readonly string[], subscriptionId: string) =>
    text({
      type: LiveListQuestion,
      subscriptionId,
      paths,
      live: true,
      size: NUMBER_OF_EVENTS_DISPLAYED.ALL,
    }),
  // Without a `query` the field is absent from the text, and the question is for the event as a
  // whole.
  subscribeEventDetails: (
    eventId: EventID,
    subscriptionId: string,
    query?: { playerId: PlayerID },
  ) => text({ type: AdvancedPlayerPropsQuestion, subscriptionId, eventId, query }),

  // The sockets of the popular list, the featured menu, the slip and My bets.
  qPopularOffer: (subscriptionId: string) => text({ type: QUERY.Q_POPULAR_OFFER, subscriptionId }),
  subscribeFeaturedMenuOffer: text({ subscription: QUERY.FEATURED_MENU_OFFER }),
  subscribeBetBuilderOfTheDay: standing(BetBuilderOfTheDayQuestion),
  unsubscribe: QUERY.UNSUBSCRIBE,

  // Withdrawals on all the newer sockets.
  qUnsubscribe: (subscriptionId: string) => text({ type: QUERY.Q_UNSUBSCRIBE, subscriptionId }),
  // A missing or blank id leaves the field out, so the withdrawal then names only the question
  // type.
  unsubscribeFrom: (questionType: string, subscriptionId?: string) =>
    text({
      type: QUERY.Q_UNSUBSCRIBE,
      unsubFrom: questionType,
      subscriptionId: subscriptionId || undefined,
    }),
};
