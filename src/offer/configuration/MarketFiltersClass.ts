/*
 * Describes the configured filter tabs and looks them up by type or sport. Each look-up filters
 * the tabs into a new array, keeps their given order and is empty when nothing matches.
 */
import { z } from 'zod';
import { Texts } from '../records/name';

export const TabType = {
  None: 'none',
  Sport: 'sport',
  Market: 'market',
  MarketGroup: 'market_group',
} as const;
type TabType = (typeof TabType)[keyof typeof TabType];

/**
 * `type` accepts any string, so a tab of a type that `TabType` lacks still parses.
 */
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
  constructor(private readonly tabs: readonly MarketFilterTab[]) {}

  getSportById(sportId: string): MarketFilterTab[] {
    return this.getByType(TabType.Sport).filter(({ parentId }) => parentId === sportId);
  }

  getByType(type: TabType): MarketFilterTab[] {
    return this.tabs.filter((tab) => tab.type === type);
  }
}
