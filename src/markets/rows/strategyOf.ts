import type { MarketType } from '@/offer/market-types';
import { type MarketTypeID, RENDERING_STRATEGY } from '@/vocabulary';

const { HEAD_2_HEAD: _onlyNamesSelections, ...NAMED } = RENDERING_STRATEGY;

/** The ways to render a market type: those that the dictionary names, and two that follow from it. */
export const STRATEGY = { ...NAMED, GROUPED: 'grouped', TOP_PLAYER: 'topPlayer' } as const;
export type Strategy = (typeof STRATEGY)[keyof typeof STRATEGY];

const NAMED_FOR_GROUPS: Strategy[] = [
  STRATEGY.GROUP_BY_SELECTIONS_GROUPED,
  STRATEGY.THREE_WAY_GROUPED,
  STRATEGY.GROUP_BY_MARKET_TYPE_INLINE,
];

export function strategyOf({ properties }: MarketType, isBetBuilder: boolean): Strategy {
  const isNamed = (strategy: Strategy) => strategy === properties.renderingStrategy;
  if (properties.groupedMarkets) return NAMED_FOR_GROUPS.find(isNamed) ?? STRATEGY.GROUPED;
  if (properties.advancedPlayerTab && !isBetBuilder) return STRATEGY.TOP_PLAYER;
  return Object.values(NAMED).find(isNamed) ?? STRATEGY.DEFAULT;
}

/** The members of the type's group, in order. A type that its own list does not name has none. */
export function parseGroupedMarkets({ _id, properties }: MarketType): MarketTypeID[] {
  const members = (properties.groupedMarkets ?? '')
    .split(',')
    .map((id) => id.trim())
    .filter(Boolean);
  return members.includes(_id) ? members : [];
}
