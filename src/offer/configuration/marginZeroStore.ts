import { z } from 'zod';
import { createStore, createWithEqFunction } from '@/kit/state';
import type { EventID } from '@/vocabulary';
import { fetchConfigurationList } from './fetchConfigurationList';

interface MarginZeroState {
  /** The events that have markets without a margin ("top odds"). */
  ids: EventID[];
  /** Until the first request has ended, well or not. */
  isLoading: boolean;
  /** The operator has named the events, or none. After a failure the earlier answer stays. */
  hasAnswer: boolean;
  fetchMarginZeroEvents: () => Promise<void>;
}

export const useMarginZeroStore = createStore<MarginZeroState>((set) => ({
  ids: [],
  isLoading: true,
  hasAnswer: false,

  async fetchMarginZeroEvents() {
    try {
      const events = await fetchConfigurationList('/margin', z.object({ eventId: z.string() }));
      set({ ids: events.map(({ eventId }) => eventId), hasAnswer: true });
    } finally {
      set({ isLoading: false });
    }
  },
}));

export const useMarginZeroStoreWithEq = createWithEqFunction(useMarginZeroStore);

export const idsSelector = (state: MarginZeroState) => state.ids;
/** @public */
export const isLoadingSelector = (state: MarginZeroState) => state.isLoading;
