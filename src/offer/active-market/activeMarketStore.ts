import { createStore, createWithEqFunction } from '@/kit/state';
import type { MarketTypeID } from '@/vocabulary';
import { useConfigurationStore } from '../configuration/configurationStore';
import type { EventItem, MarketRecord } from '../records/eventItem';
import { listedEventItemsSelector } from '../store/eventSelectors';
import { store } from '../store/store';
import { filteredMarkets, totalOf } from './filteredMarkets';

interface ActiveMarket {
  /** The market type that the sport's rows show. */
  activeMarketId: MarketTypeID;
  /** What can be chosen, as the first list of the sport brought it. */
  activeMarkets: MarketRecord[];
  activeMarketTotal?: string;
}

export interface ActiveMarketState {
  /** By sport id. */
  items: Record<string, ActiveMarket>;
  /** Gives each sport of the list its choices, unless it has them already. */
  setActiveMarkets: (list: readonly EventItem[]) => void;
  setActiveMarketId: (sportId: string, marketType: MarketTypeID) => void;
  setActiveMarketTotal: (sportId: string, total: string) => void;
  clearActiveMarkets: () => void;
}

export const useActiveMarketStore = createStore<ActiveMarketState>((set, get) => {
  const put = (sportId: string, entry: ActiveMarket) =>
    set({ items: { ...get().items, [sportId]: entry } });

  return {
    items: {},

    setActiveMarkets(list) {
      const { baseMarkets } = useConfigurationStore.getState();
      for (const sportId of new Set(list.map(({ event }) => event.fixture?.path?.sportId))) {
        if (!sportId || get().items[sportId]) continue;
        const activeMarkets = filteredMarkets(sportId, list, baseMarkets);
        const [first] = activeMarkets;
        if (first) put(sportId, { activeMarketId: first.marketType, activeMarkets });
      }
    },

    setActiveMarketId(sportId, activeMarketId) {
      const entry = get().items[sportId];
      if (entry && activeMarketId)
        put(sportId, { activeMarketId, activeMarkets: entry.activeMarkets });
    },

    setActiveMarketTotal(sportId, activeMarketTotal) {
      const entry = get().items[sportId];
      if (entry && activeMarketTotal) put(sportId, { ...entry, activeMarketTotal });
    },

    clearActiveMarkets: () => set({ items: {} }),
  };
});

// Lists that came before the base markets get their choices now.
useConfigurationStore.subscribe(
  (state) => state.baseMarkets,
  () =>
    useActiveMarketStore.getState().setActiveMarkets(listedEventItemsSelector(store.getState())),
);

export const useActiveMarketStoreWithEq = createWithEqFunction(useActiveMarketStore);

/** @public */
export const activeMarketsSelector = (sportId: string) => (state: ActiveMarketState) =>
  state.items[sportId]?.activeMarkets ?? null;

export const currentActiveMarketTypeSelector = (sportId: string) => (state: ActiveMarketState) =>
  state.items[sportId]?.activeMarketId ?? null;

/** The total lines of the chosen type. */
export const totalMarketsSelector = (sportId: string) => (state: ActiveMarketState) => {
  const { activeMarkets = [], activeMarketId } = state.items[sportId] ?? {};
  return activeMarkets.filter((market) => market.marketType === activeMarketId && totalOf(market));
};

export const hasTotalMarketsSelector = (sportId: string) => (state: ActiveMarketState) =>
  totalMarketsSelector(sportId)(state).length > 0;

/** The chosen total if the type offers it, else its first. */
export const currentActiveMarketTotalSelector = (sportId: string) => (state: ActiveMarketState) => {
  const totals = totalMarketsSelector(sportId)(state).map(totalOf);
  const chosen = state.items[sportId]?.activeMarketTotal;
  return totals.includes(chosen) ? chosen : totals[0];
};
