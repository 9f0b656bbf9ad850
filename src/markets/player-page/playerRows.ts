import { groupBy } from '@/kit/data';
import type { MarketType } from '@/offer/market-types';
import { RENDERING_STRATEGY } from '@/vocabulary';
import { isVisible } from '../lines/line';
import { listedTypeIds, type RowsInput } from '../rows/marketRows';

/** One type, or several goal-scorer types that share a tab. */
export type PlayerPageRow = [MarketType, ...MarketType[]];

/** The rows of a player's page. A group stands where its first type would. */
export function buildAdvancedPlayerPropsMarketTypesList(input: RowsInput): PlayerPageRow[] {
  const types = listedTypeIds(input).flatMap((id) => input.getMarketTypeById(id) ?? []);
  return [...groupBy(types, (type) => sharedTabOf(type, input.lines) ?? type).values()];
}

/** Only markets of one selection can each be a line of a common card. */
function sharedTabOf({ _id, properties }: MarketType, lines: RowsInput['lines']) {
  const canShare =
    properties.renderingStrategy === RENDERING_STRATEGY.GOAL_SCORER &&
    lines.every(
      (line) => line.marketType !== _id || !isVisible(line) || line.selections.length === 1,
    );
  return canShare ? properties.advancedPlayerTab : undefined;
}
