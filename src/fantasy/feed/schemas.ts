import { z } from 'zod';
import { listOf } from '@/kit/data';
import { NOTIFICATIONS_SOCKET_NAME } from '@/offer/notifications-socket';
import { createCheck, createEventCheck, WireEvent } from '@/offer/records';
import { type Category, CATEGORY_NAMES } from '../categories';

export interface FantasyItem {
  event: WireEvent;
  category: Category;
}

const CategoryName = z.enum(CATEGORY_NAMES);

/** An event that does not fit is reported, and costs only itself. */
export const isEvent = createEventCheck(NOTIFICATIONS_SOCKET_NAME);

/** A category that we do not know is shown and opened as a classic. */
export const WireItem = z.object({
  event: z.looseObject({}),
  category: CategoryName.catch('CLASSICS'),
});

export const WireItems = listOf(WireItem);

/** The grid shows no prices, so they are not kept. */
const GridEvent = WireEvent.pick({ id: true, fixture: true });

const isGridEvent = createCheck(GridEvent, NOTIFICATIONS_SOCKET_NAME);

const GridColumn = z
  .array(z.unknown())
  .nullish()
  .transform((events) =>
    (events ?? []).filter(isGridEvent).map(({ id, fixture }) => ({ id, fixture })),
  );

export const FantasyGrid = z.object({
  CLASSICS: GridColumn,
  DERBY: GridColumn,
  PLAYERS: GridColumn,
});
export type FantasyGrid = z.output<typeof FantasyGrid>;
