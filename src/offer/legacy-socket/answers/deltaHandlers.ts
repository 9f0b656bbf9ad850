import { z } from 'zod';
import { EventUpdate } from '../../records/eventDelta';
import { createCheck } from '../../records/messageCheck';
import { bettableFeedSelector } from '../../store/bettable';
import { updateEventItem } from '../../store/eventActions';
import { eventItemSelector } from '../../store/eventSelectors';
import { dispatch, store } from '../../store/store';
import { DELTA_UPDATES_TYPES as UPDATE } from '../../vocabulary';
import { LEGACY_SOCKET_NAME } from '../context';
import { handler } from './handler';

const KNOWN_UPDATES = new Set<string>(Object.values(UPDATE));
const MARKET_UPDATES = new Set<string>([
  UPDATE.MARKETS_UPDATED,
  UPDATE.MARKET_STATE_UPDATED,
  UPDATE.RESULT_UPDATED,
]);

const DeltaMessage = z.object({
  payload: z.object({
    id: z.string(),
    version: z.number().nullish(),
    updates: z.array(z.object({ type: z.string() })),
  }),
});

const areValidUpdates = createCheck(z.array(EventUpdate), LEGACY_SOCKET_NAME);

export const delta = handler(DeltaMessage, applyDelta);

export const detailsDelta = handler(DeltaMessage, (message, { onDetailsMarketsChange }) => {
  const { id, updates } = message.payload;
  if (!applyDelta(message) || !updates.some(({ type }) => MARKET_UPDATES.has(type))) return;
  const state = store.getState();
  const item = eventItemSelector(state, id);
  if (item) onDetailsMarketsChange?.(id, item.event.markets, bettableFeedSelector(state));
});

function applyDelta({ payload }: z.infer<typeof DeltaMessage>): boolean {
  // A kind of update that is new to us must not cost the prices that travel with it.
  const updates = payload.updates.filter(({ type }) => KNOWN_UPDATES.has(type));
  if (!areValidUpdates(updates)) return false;
  dispatch(updateEventItem({ id: payload.id, version: payload.version, updates }));
  return true;
}
