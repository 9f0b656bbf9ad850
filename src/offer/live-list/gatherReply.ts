import { z } from 'zod';
import { listOf, optionalFields } from '@/kit/data';
import { EVENTS_RESPONSE_MESSAGE_TYPES as TYPE } from '@/vocabulary';
import { PeriodScore } from '../records/matchInfo';
import { createCheck } from '../records/messageCheck';
import { EventFacts, EventState, MarketFacts, MatchFacts } from './eventState';
import {
  type DraftState,
  getDefaultState,
  getEventsUpdateData,
  getFullState,
  getMarketsData,
  getMatchInfoData,
} from './normalisers';
import { MARKET_LISTS, WireEventUpdate, WireItem, WireMarkets, WireMatchInfo } from './wireItem';

const SOURCE = 'liveList';

/** What one event comes down to. An odd market, and what a card can do without, costs only itself. */
export const isValidState = createCheck(EventState, SOURCE, {
  markets: z
    .map(z.string(), z.unknown())
    .transform((byId) => [...byId.values()])
    .pipe(listOf(MarketFacts, { mustKeepSome: true }))
    .transform((fitting) => new Map(fitting.map((market) => [market.marketId, market]))),
  event: EventFacts.extend(
    optionalFields({
      isOutright: EventFacts.shape.isOutright,
      marketsCounter: EventFacts.shape.marketsCounter,
      roundName: EventFacts.shape.roundName,
    }),
  ),
  match: z.object(optionalFields({ ...MatchFacts.shape, periodScores: listOf(PeriodScore) })),
});

/** What replies do to the list, in the order in which a batch hands it over. */
export const LIVE_LIST_ACTIONS = ['set', 'add', 'update', 'delete'] as const;
export type LiveListAction = (typeof LIVE_LIST_ACTIONS)[number];

/** What one batch has gathered: by action, then by event id. */
interface Gathered extends Record<LiveListAction, Map<string, DraftState | null>> {
  /** The server said that the list has no events, which an empty `set` alone does not. */
  isEmptied: boolean;
}

export const createGathered = (): Gathered => ({
  set: new Map(),
  add: new Map(),
  update: new Map(),
  delete: new Map(),
  isEmptied: false,
});

const eventId = z.string();

const isItem = createCheck(WireItem, SOURCE, MARKET_LISTS);
const isReply = createCheck(
  z.discriminatedUnion('type', [
    z.object({ type: z.literal(TYPE.R_EVENTS), items: z.array(z.unknown()).nullish() }),
    z.object({ type: z.literal(TYPE.R_EVENT_DETAILS), item: z.unknown() }),
    z.object({ type: z.literal(TYPE.R_EVENT_UPDATE), eventId, event: WireEventUpdate }),
    z.object({ type: z.literal(TYPE.R_MARKETS_UPDATE), eventId, markets: WireMarkets }),
    z.object({ type: z.literal(TYPE.R_MATCH_INFO_UPDATE), eventId, matchInfo: WireMatchInfo }),
    z.object({ type: z.literal(TYPE.R_EVENT_HIDE), eventId }),
  ]),
  SOURCE,
  MARKET_LISTS,
);

/** Adds one reply to what is gathered. A reply or an item that cannot be read is left out. */
export function gatherReply(gathered: Gathered, reply: unknown) {
  if (!isReply(reply)) return;

  switch (reply.type) {
    case TYPE.R_EVENTS:
      if (reply.items) startAnew(gathered, reply.items);
      return;
    case TYPE.R_EVENT_DETAILS:
      if (isItem(reply.item)) add(gathered, reply.item);
      return;
    case TYPE.R_EVENT_UPDATE:
      Object.assign(updateOf(gathered, reply.eventId).event, getEventsUpdateData(reply.event));
      return;
    case TYPE.R_MARKETS_UPDATE:
      updateOf(gathered, reply.eventId).markets = getMarketsData(reply.markets);
      return;
    case TYPE.R_MATCH_INFO_UPDATE:
      Object.assign(updateOf(gathered, reply.eventId).match, getMatchInfoData(reply.matchInfo));
      return;
    case TYPE.R_EVENT_HIDE:
      gathered.delete.set(reply.eventId, null);
  }
}

/**
 * A full list replaces what the batch has gathered so far. Full lists are handed over before
 * updates, so older updates would overwrite its newer values.
 */
function startAnew(gathered: Gathered, received: unknown[]) {
  const isEmptied = received.length === 0;
  const items = received.filter(isItem);
  if (items.length === 0 && !isEmptied) return;
  Object.assign(gathered, createGathered(), { isEmptied });
  for (const item of items) gathered.set.set(item.id, getFullState(item));
}

/** Replaces what the batch has gathered of this event, for the same reason. */
function add(gathered: Gathered, item: WireItem) {
  gathered.update.delete(item.id);
  gathered.delete.delete(item.id);
  gathered.add.set(item.id, getFullState(item));
}

function updateOf(gathered: Gathered, id: string): DraftState {
  const update = gathered.update.get(id) ?? getDefaultState();
  gathered.update.set(id, update);
  return update;
}
