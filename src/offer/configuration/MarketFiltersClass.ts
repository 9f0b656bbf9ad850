import { z } from 'zod';
import { createStore } from '@/kit/state';
import { Texts } from '../records/name';

export const TabType = {
  None: 'none',
  Sport: 'sport',
  Market: 'market',
  MarketGroup: 'market_group',
} as const;

export const MarketFilterTab = z.object({
  id: z.string(),
  type: z.string(),
  /** For a sport's tab, the sport id. */
  parentId: z.string().nullish(),
  name: z.string(),
  localizations: Texts.nullish(),
  marketTypes: z.array(z.string()).nullish(),
});
export type MarketFilterTab = z.infer<typeof MarketFilterTab>;

/** The tabs that narrow the markets of an event screen. */
export class MarketFiltersClass {
  constructor(private readonly tabs: readonly MarketFilterTab[] = []) {}

  /** The tabs in force, empty until they have arrived. The first list given stays for the run. */
  static getInstance(tabs?: readonly MarketFilterTab[]): MarketFiltersClass {
    if (tabs && useInstance.getState().instance === NO_TABS) {
      useInstance.setState({ instance: new MarketFiltersClass(tabs) });
    }
    return useInstance.getState().instance;
  }

  getSportById(sportId: string): MarketFilterTab[] {
    return this.tabs.filter(({ type, parentId }) => type === TabType.Sport && parentId === sportId);
  }
}

const NO_TABS = new MarketFiltersClass();
const useInstance = createStore(() => ({ instance: NO_TABS }));

/** For components: draws the caller again when the tabs arrive. */
export function useMarketFilters(): MarketFiltersClass {
  return useInstance((state) => state.instance);
}
