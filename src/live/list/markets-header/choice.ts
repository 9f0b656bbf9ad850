import { scoreRoomOf } from '@/event-items';
import { type BaseMarketType, normalizeString } from './baseMarketTypes';

/** What the bar shows, or was last asked to. */
export interface Choice {
  marketName?: string;
  total?: string;
}

const MAX_ODDS_WIDTH = 184;
const ODDS_SHARE_OF_WINDOW = 0.455;
/** Squeezed further than this, a button no longer stands under its own title. */
const LEAST_SHARE_OF_ODDS = 0.8;
/** With its gap. A narrower one has no room for a price below 10.00 and its arrow. */
const LEAST_BUTTON = 44;

/** A choice holds while the list offers it; else the first market does, or the smallest line. */
export function resolveChoice(types: readonly BaseMarketType[], { marketName, total }: Choice) {
  const wanted = marketName && normalizeString(marketName);
  const kept = types.find((type) => normalizeString(type.marketName) === wanted);
  const market = kept ?? types[0];

  const lines = [...(market?.totals.keys() ?? [])].sort((a, b) => Number(a) - Number(b));
  const at = kept && total ? Math.max(lines.indexOf(total), 0) : 0;
  const line = lines[at];

  return {
    market,
    total: line,
    lowerTotal: lines[at - 1],
    higherTotal: lines[at + 1],
    selectionNames: (line ? market?.totals.get(line) : market?.selectionNames) ?? [],
  };
}

/**
 * The room of a card's buttons, and of their titles in the bar. Names and score share the line with
 * them, so two buttons take less than three, unless their titles are the steps of a total.
 */
export function widthsOf(
  width: number,
  { buttonsCount, isTotal, boxScale }: { buttonsCount: number; isTotal: boolean; boxScale: number },
) {
  const widest = Math.min(MAX_ODDS_WIDTH, width * ODDS_SHARE_OF_WINDOW);
  const oddsWidth = Math.round(buttonsCount === 2 && !isTotal ? widest * 0.65 : widest);
  const besides = Math.max(oddsWidth * LEAST_SHARE_OF_ODDS, buttonsCount * LEAST_BUTTON);
  return { oddsWidth, scoreRoom: scoreRoomOf({ width, besides, boxScale }) };
}
