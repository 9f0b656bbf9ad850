import { z } from 'zod';
import { listOf } from '@/kit/data';
import { EVENTS_RESPONSE_MESSAGE_TYPES as TYPE } from '@/vocabulary';
import { PeriodScore } from '../records/matchInfo';
import { createCheck } from '../records/messageCheck';
import { EventState, MarketFacts, MatchFacts } from './eventState';
import {
  type DraftState,
  getDefaultState,
  getEventsUpdateData,
  getFullState,
  getMarketsData,
  getMatchInfoData,
} from './normalisers';
import type { RegisteredAction } from './registryStore';
import { MARKET_LISTS, WireEventUpdate, WireItem, WireMarkets, WireMatchInfo } from './wireItem';

export const REGISTRY_NAME = 'registerEvents';

const markets = z
  .map(z.string(), z.unknown())
  .transform((byId) => [...byId.values()])
  .pipe(listOf(MarketFacts, { mustKeepSome: true }))
  .transform((fitting) => new Map(fitting.map((market) => [market.marketId, market])));

// Not beside the queue, which every message of the socket loads: the home page needs no live list.
/** What one event comes down to. An odd market or period costs only itself. */
export const isValidState = createCheck(EventState, REGISTRY_NAME, {
  markets,
  outrights: markets,
  match: MatchFacts.extend({ periodScores: listOf(PeriodScore.strict()).optional() }),
});

/** What one batch has gathered for one subscription: by action, then by event id. */
export interface Gathered extends Record<RegisteredAction, Map<string, DraftState | null>> {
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

const isItem = createCheck(WireItem, REGISTRY_NAME, MARKET_LISTS);
const isReply = createCheck(
  z.discriminatedUnion('type', [
    z.object({
      type: z.literal([TYPE.R_EVENTS, TYPE.R_EVENT_DETAILS_LIST]),
      items: z.array(z.unknown()).nullish(),
    }),
    z.object({ type: z.literal(TYPE.R_EVENT_DETAILS), item: WireItem }),
    z.object({ type: z.literal(TYPE.R_EVENT_UPDATE), eventId, event: WireEventUpdate }),
    z.object({
      type: z.literal(TYPE.R_MARKETS_UPDATE),
      eventId,
      markets: WireMarkets,
      outrightMarkets: WireMarkets,
    }),
    z.object({ type: z.literal(TYPE.R_MATCH_INFO_UPDATE), eventId, matchInfo: WireMatchInfo }),
    z.object({ type: z.literal(TYPE.R_EVENT_HIDE), eventId }),
  ]),
  REGISTRY_NAME,
  MARKET_LISTS,
);

/** Adds one reply to what is gathered. A reply or an item that cannot be read is left out. */
export function gatherReply(gathered: Gathered, reply: unknown) {
  if (!isReply(reply)) return;

  if (reply.type === TYPE.R_EVENTS && reply.items?.length === 0) {
    Object.assign(gathered, createGathered(), { isEmptied: true });
  }

  switch (reply.type) {
    case TYPE.R_EVENTS:
    case TYPE.R_EVENT_DETAILS_LIST:
      return startAnew(gathered, 'set', reply.items?.filter(isItem) ?? []);
    case TYPE.R_EVENT_DETAILS:
      return startAnew(gathered, 'add', [reply.item]);
    case TYPE.R_EVENT_UPDATE:
      Object.assign(updateOf(gathered, reply.eventId).event, getEventsUpdateData(reply.event));
      return;
    case TYPE.R_MARKETS_UPDATE: {
      const update = updateOf(gathered, reply.eventId);
      update.markets = getMarketsData(reply.markets);
      update.outrights = getMarketsData(reply.outrightMarkets);
      return;
    }
    case TYPE.R_MATCH_INFO_UPDATE:
      Object.assign(updateOf(gathered, reply.eventId).match, getMatchInfoData(reply.matchInfo));
      return;
    case TYPE.R_EVENT_HIDE:
      gathered.delete.set(reply.eventId, null);
  }
}

/** A full reply is handed over first, so whatever came before it would be laid over newer facts. */
function startAnew(gathered: Gathered, action: RegisteredAction, items: WireItem[]) {
  if (items.length === 0) return;
  Object.assign(gathered, createGathered());
  for (const item of items) gathered[action].set(item.id, getFullState(item));
}

function updateOf(gathered: Gathered, id: string): DraftState {
  const update = gathered.update.get(id) ?? getDefaultState();
  gathered.update.set(id, update);
  return update;
}
