/*
 * Chooses the component that draws a row of the market list by looking up the row's strategy in a
 * table. The row then hands its market type, members and flags to that component. The exported
 * version is memoized on the content of the row, so a rebuilt row with equal values is not drawn
 * again.
 */
import { deepEqual } from 'fast-equals';
import { type ComponentType, memo } from 'react';
import { GroupBySelectionsGroupedRenderingStrategy } from '../grouped/GroupBySelectionsGroupedRenderingStrategy';
import {
  GroupedMarketsInlineTabsRenderingStrategy,
  GroupedMarketsRenderingStrategy,
} from '../grouped/GroupedMarketsRenderingStrategy';
import { ThreeWayGroupedRenderingStrategy } from '../grouped/ThreeWayGroupedRenderingStrategy';
import type { MarketRow } from '../rows/marketRows';
import { STRATEGY, type Strategy } from '../rows/strategyOf';
import { AdvancedPlayerRenderingStrategy } from '../top-player/AdvancedPlayerRenderingStrategy';
import { GoalScorerRenderingStrategy } from './GoalScorerRenderingStrategy';
import { GoalsRenderingStrategy } from './GoalsRenderingStrategy';
import { HandicapRenderingStrategy } from './handicap/HandicapRenderingStrategy';
import {
  MarginZeroRenderingStrategy,
  NewDefaultRenderingStrategy,
} from './NewDefaultRenderingStrategy';
import { ScoreSliderRenderingStrategy } from './score-slider/ScoreSliderRenderingStrategy';
import type { GroupStrategyProps } from './strategyProps';
import { TotalsGroupedRenderingStrategy } from './totals/TotalsGroupedRenderingStrategy';
import { TotalsRenderingStrategy } from './totals/TotalsRenderingStrategy';

/**
 * Typed as a `Record` over `Strategy`, so a strategy without a component fails to compile.
 * Components that declare only `StrategyProps` fit here too, since they simply ignore `members`.
 */
const STRATEGIES: Record<Strategy, ComponentType<GroupStrategyProps>> = {
  [STRATEGY.DEFAULT]: NewDefaultRenderingStrategy,
  [STRATEGY.MARGIN_ZERO]: MarginZeroRenderingStrategy,
  [STRATEGY.HANDICAP]: HandicapRenderingStrategy,
  [STRATEGY.TOTALS]: TotalsRenderingStrategy,
  [STRATEGY.TOTALS_GROUPED]: TotalsGroupedRenderingStrategy,
  [STRATEGY.GOALS]: GoalsRenderingStrategy,
  [STRATEGY.SCORE_SLIDER]: ScoreSliderRenderingStrategy,
  [STRATEGY.GOAL_SCORER]: GoalScorerRenderingStrategy,
  [STRATEGY.GROUPED]: GroupedMarketsRenderingStrategy,
  [STRATEGY.GROUP_BY_MARKET_TYPE_INLINE]: GroupedMarketsInlineTabsRenderingStrategy,
  [STRATEGY.THREE_WAY_GROUPED]: ThreeWayGroupedRenderingStrategy,
  [STRATEGY.GROUP_BY_SELECTIONS_GROUPED]: GroupBySelectionsGroupedRenderingStrategy,
  [STRATEGY.TOP_PLAYER]: AdvancedPlayerRenderingStrategy,
};

/**
 * Strategies in this folder such as totals and handicaps fetch their lines by market type id
 * through `useMarketLines`. The row carries no lines, so skipping a render here does not hold back
 * what those hooks deliver.
 */
function Row({
  row: { strategy, marketType, members, isOpen, isOutrightList },
}: {
  row: MarketRow;
}) {
  // The capital letter matters: JSX takes a lowercase tag for a built-in element. If a row's
  // strategy changes, this becomes another component type, and React mounts it afresh.
  const Renderer = STRATEGIES[strategy];
  return <Renderer {...{ marketType, members, isOpen, isOutrightList }} />;
}

/** One row of the list. All rows are made anew when one market changes; most say the same. */
export const MarketsRenderingStrategy = memo(Row, (a, b) => deepEqual(a.row, b.row));
