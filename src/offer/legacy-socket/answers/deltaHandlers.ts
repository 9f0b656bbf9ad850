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
    updates: z.array(z.object({ type: z.string() })),
  }),
});

// A check for each kind: engines make small code fast, and a price pays for no other kind's.
const UPDATE_CHECKS = new Map<string, (update: unknown) => boolean>(
  EventUpdate.options.map((kind) => [kind.shape.type.value, createCheck(kind, LEGACY_SOCKET_NAME)]),
);

const isKnownUpdate = ({ type }: { type: string }) => UPDATE_CHECKS.has(type);
const isValidUpdate = (update: { type: string }): update is EventUpdate =>
  UPDATE_CHECKS.get(update.type)?.(update) ?? false;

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
  const updates = payload.updates.filter(isKnownUpdate);
  if (!updates.every(isValidUpdate)) return false;
  dispatch(updateEventItem({ id: payload.id, version: payload.version, updates }));
  return true;
}
