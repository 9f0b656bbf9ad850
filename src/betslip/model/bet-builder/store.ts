import { BETBUILDER_URL } from '@/app/endpoints';
import { askGateway } from '@/app/gateway';
import { recordByRecord } from '@/kit/data';
import { createStore } from '@/kit/state';
import {
  type BetBuilderState,
  clearCalculatedMarkets,
  keepOnly,
  setCalculatedMarkets,
  withEntry,
} from './availability';
import { BetSlipAvailableSelection } from './schemas';

interface BetBuilderStore extends BetBuilderState {
  fetchBetBuilder(eventId: string): Promise<void>;
  setCalculatedMarkets(available: readonly BetSlipAvailableSelection[] | undefined): void;
  /** Forgets every event but those of the slip and the one on screen. */
  clear(eventIds: readonly string[], eventId: string): void;
  clearAllCalculatedMarkets(): void;
  clearCalculatedMarkets(eventId: string): void;
  setIsActive(eventId: string, isActive: boolean): void;
}

export const useBetBuilderStore = createStore<BetBuilderStore>((set) => ({
  ids: {},
  async fetchBetBuilder(askedId) {
    const { eventId, markets } = await fetchAvailableSelections(askedId);
    set((state) => withEntry(state, eventId, { markets }));
  },
  setCalculatedMarkets(available) {
    if (available) set((state) => setCalculatedMarkets(state, available));
  },
  clear: (eventIds, eventId) => set((state) => keepOnly(state, [...eventIds, eventId])),
  clearAllCalculatedMarkets: () => set((state) => setCalculatedMarkets(state, [])),
  clearCalculatedMarkets: (eventId) => set((state) => clearCalculatedMarkets(state, eventId)),
  setIsActive: (eventId, isActive) => set((state) => withEntry(state, eventId, { isActive })),
}));

async function fetchAvailableSelections(eventId: string): Promise<BetSlipAvailableSelection> {
  try {
    const url = `${BETBUILDER_URL}/${encodeURIComponent(eventId)}/available-selections`;
    return await askGateway(url, recordByRecord(BetSlipAvailableSelection));
  } catch {
    // Many events have no bet builder. The screen says so, and asks again at its next focus.
    return { eventId, markets: [] };
  }
}
