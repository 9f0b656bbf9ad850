import { z } from 'zod';
import { EventUpdate } from '../../records/eventDelta';
import { MarketRecords } from '../../records/eventItem';
import { LooseFixture } from '../../records/fixture';
import { LooseMatchInfo } from '../../records/matchInfo';
import { createCheck } from '../../records/messageCheck';
import { updateEventItem } from '../../store/eventActions';
import { dispatch } from '../../store/store';
import { LEGACY_SOCKET_NAME } from '../context';
import { handler } from './handler';

const DeltaMessage = z.object({
  payload: z.object({
    id: z.string(),
    version: z.number().nullish(),
    updates: z.array(z.unknown()),
  }),
});

const LOOSE = {
  updatedMarkets: MarketRecords,
  fixture: LooseFixture,
  matchInfo: LooseMatchInfo,
};

// One compiled check for each kind of update. Engines run small functions faster, and a price need
// not pass the checks of the other kinds.
const UPDATE_CHECKS = new Map<string, (update: unknown) => boolean>(
  EventUpdate.options.map((kind) => [
    kind.shape.type.value,
    createCheck(kind, LEGACY_SOCKET_NAME, LOOSE),
  ]),
);

const hasType = createCheck(z.object({ type: z.string() }), LEGACY_SOCKET_NAME);

/** An odd update is reported. One of an unknown kind is skipped without a report. */
const isValidUpdate = (update: unknown): update is EventUpdate =>
  hasType(update) && (UPDATE_CHECKS.get(update.type)?.(update) ?? false);

/** A bad update must not cost the suspension that travels with it. */
export const delta = handler(DeltaMessage, ({ payload }) => {
  const { id, version } = payload;
  const updates = payload.updates.filter(isValidUpdate);
  if (updates.length > 0) dispatch(updateEventItem({ id, version, updates }));
});
