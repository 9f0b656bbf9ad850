import { createFedList, type FedList } from '@/kit/fed-list';
import { createWithEqFunction } from '@/kit/state';
import type { EventID } from '@/vocabulary';
import { keepEvent } from '../records/keepUnchanged';
import type { PopularEvent } from './eventSchema';

export type PopularEventsState = FedList<PopularEvent>;

export const POPULAR_LIST_LENGTHS = { UPPER: 3 } as const;

/** Never cleared: the home page shows the last list at once and the next answer refreshes it. */
export const usePopularEventsStore = createFedList<PopularEvent>({ keepUnchanged: keepEvent });

/** @public */
export const usePopularEventsStoreWithEq = createWithEqFunction(usePopularEventsStore);

/** The same object until the event changes, so the plain hook will do. */
export const popularEventSelector = (id: EventID) => (state: PopularEventsState) =>
  state.items.get(id);
