/*
 * Makes match-ups for tests and passes messages to the feed's own handler, so tests fill the store
 * the way the feed does.
 */
import type { WireEvent } from '@/offer/records';
import { item } from '@/offer/testing/records';
import { handleFantasyMessage } from '../feed/handleFantasyMessage';

export const matchUp = (number: number, fields?: Partial<WireEvent>, category = 'CLASSICS') => ({
  event: item(number, fields).event,
  category,
});

export const receive = (type: string, fields: object) =>
  handleFantasyMessage({ type, subscriptionId: 'S', ...fields });
