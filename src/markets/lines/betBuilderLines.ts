/*
 * Reduces an event's lines to what the bet builder offers, while keeping object identity wherever
 * nothing was cut.
 */
import { type BetSlipAvailableMarket, doesEventMarketMatchSpecifiers } from '@/betslip/model';
import type { Line } from './line';

/** The lines that the bet builder offers, cut to the outcomes that it accepts. */
export function filterBetBuilderMarkets(
  lines: readonly Line[],
  offered: readonly BetSlipAvailableMarket[],
): readonly Line[] {
  const kept = lines.flatMap((line) => {
    const outcomes = acceptedOutcomes(line, offered);
    const selections = line.selections.filter(({ id }) => outcomes.includes(id));
    if (selections.length === 0) return [];
    return selections.length === line.selections.length ? line : { ...line, selections };
  });
  // Returns the input array itself if no line changed. Dropping B from A, B, C leaves C at index
  // 1, so the comparison fails and the shorter array is returned.
  return lines.every((line, index) => line === kept[index]) ? lines : kept;
}

/**
 * Outcomes of several matching offers are joined; without a match the result is empty and the line
 * is dropped.
 */
function acceptedOutcomes(line: Line, offered: readonly BetSlipAvailableMarket[]) {
  return offered
    .filter((market) => String(market.id) === line.marketType)
    .filter((market) => doesEventMarketMatchSpecifiers(market, line.id, line.specifierValues))
    .flatMap(({ outcomes }) => outcomes);
}
