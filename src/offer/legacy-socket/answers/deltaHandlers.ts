import { z } from 'zod';
import { DELTA_UPDATES_TYPES as UPDATE } from '@/vocabulary';
import { EventUpdate } from '../../records/eventDelta';
import { createCheck } from '../../records/messageCheck';
import { bettableFeedSelector } from '../../store/bettable';
import { updateEventItem } from '../../store/eventActions';
import { eventItemSelector } from '../../store/eventSelectors';
import { dispatch, store } from '../../store/store';
import { LEGACY_SOCKET_NAME } from '../context';
import { handler } from './handler';

const MARKET_UPDATES = new Set<string>([
  UPDATE.MARKETS_UPDATED,
  UPDATE.MARKET_STATE_UPDATED,
  UPDATE.RESULT_UPDATED,
]);

const DeltaMessage = z.object({
  payload: z.object({
    id: z.string(),
    version: z.number().nullish(),
    updates: z.array(z.unknown()),
  }),
});

// A check for each kind: engines make small code fast, and a price pays for no other kind's.
const UPDATE_CHECKS = new Map<string, (update: unknown) => boolean>(
  EventUpdate.options.map((kind) => [kind.shape.type.value, createCheck(kind, LEGACY_SOCKET_NAME)]),
);

const hasType = createCheck(z.object({ type: z.string() }), LEGACY_SOCKET_NAME);

/** An odd update is reported; one of a kind that is new to us is only passed over. */
const isValidUpdate = (update: unknown): update is EventUpdate =>
  hasType(update) && (UPDATE_CHECKS.get(update.type)?.(update) ?? false);

export const delta = handler(DeltaMessage, applyDelta);

export const detailsDelta = handler(DeltaMessage, (message, { onDetailsMarketsChange }) => {
  if (!applyDelta(message).some(({ type }) => MARKET_UPDATES.has(type))) return;
  const state = store.getState();
  const item = eventItemSelector(state, message.payload.id);
  if (item) onDetailsMarketsChange?.(item.id, item.event.markets, bettableFeedSelector(state));
});

/** Gives the updates that counted. A bad one must not cost the suspension that travels with it. */
function applyDelta({ payload }: z.infer<typeof DeltaMessage>): EventUpdate[] {
  const { id, version } = payload;
  const updates = payload.updates.filter(isValidUpdate);
  if (updates.length > 0) dispatch(updateEventItem({ id, version, updates }));
  return updates;
}
