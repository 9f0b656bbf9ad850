/*
 * Describes the replies about combos of the day and checks them at run time. The `type` of a reply
 * picks its schema: a full list, one item to activate or update, or just the id of an item to
 * deactivate.
 */
import { z } from 'zod';
import { numeric } from '@/kit/data';
import { EventID, MarketID, SelectionID } from '@/vocabulary';
import { dateTime, reply } from './replyFields';

export const COTDResponses = {
  SET_COMBO_OF_THE_DAY: 'R_SET_COMBO_OF_THE_DAY',
  ACTIVATE_COMBO_OF_THE_DAY: 'R_ACTIVATE_COMBO_OF_THE_DAY',
  DEACTIVATE_COMBO_OF_THE_DAY: 'R_DEACTIVATE_COMBO_OF_THE_DAY',
  UPDATE_COMBO_OF_THE_DAY: 'R_UPDATE_COMBO_OF_THE_DAY',
} as const;

/**
 * The two names may be null but not absent. `odds` may come as "2.5" or 2.5 and is a number once
 * read.
 */
const COTDEvent = z.object({
  eventId: EventID,
  eventName: z.string(),
  marketId: MarketID,
  marketName: z.string().nullable(),
  selectionId: SelectionID,
  selectionName: z.string().nullable(),
  startTime: dateTime,
  odds: numeric,
});
export type COTDEvent = z.infer<typeof COTDEvent>;

const COTDItem = z.object({
  id: z.string(),
  title: z.string(),
  items: z.array(COTDEvent),
  orderNumber: z.number(),
  startEventDate: dateTime,
  active: z.boolean(),
  totalOdds: numeric,
});
export type COTDItem = z.infer<typeof COTDItem>;

/**
 * Parsing is all or nothing: one unfit event inside one item fails the whole reply.
 */
export const COTDWebSocketResponses = z.discriminatedUnion('type', [
  reply(COTDResponses.SET_COMBO_OF_THE_DAY, { items: z.array(COTDItem) }),
  reply(COTDResponses.ACTIVATE_COMBO_OF_THE_DAY, { item: COTDItem }),
  reply(COTDResponses.DEACTIVATE_COMBO_OF_THE_DAY, { itemId: z.string() }),
  reply(COTDResponses.UPDATE_COMBO_OF_THE_DAY, { item: COTDItem }),
]);
