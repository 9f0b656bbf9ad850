/*
 * Holds, per event, the bet-builder markets, those that still go with the slip, and whether the
 * event's screen shows its builder. The actions fetch or receive data and leave each state change
 * to the pure functions of the availability module, which return a new state and keep an event's
 * other fields.
 */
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
  /** Rejects when it fails, and then leaves what is known. */
  fetchBetBuilder(eventId: string): Promise<void>;
  /**
   * Undefined changes nothing, while an empty list clears the calculated markets of every event.
   */
  setCalculatedMarkets(available: readonly BetSlipAvailableSelection[] | undefined): void;
  /** Forgets the markets of every event but those of the slip and the one on screen. */
  clear(eventIds: readonly string[], eventId: string): void;
  clearAllCalculatedMarkets(): void;
  clearCalculatedMarkets(eventId: string): void;
  setIsActive(eventId: string, isActive: boolean): void;
}

export const useBetBuilderStore = createStore<BetBuilderStore>((set) => ({
  ids: {},
  async fetchBetBuilder(askedId) {
    const url = `${BETBUILDER_URL}/${encodeURIComponent(askedId)}/available-selections`;
    // A failed request or an invalid reply throws here, before anything is written, so the last
    // good markets stay.
    const { eventId, markets } = await askGateway(url, recordByRecord(BetSlipAvailableSelection));
    // The entry is filed under the event id of the reply, and its active flag and calculated
    // markets survive.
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
