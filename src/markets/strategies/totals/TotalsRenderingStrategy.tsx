/*
 * Draws a card with one row of prices for each totals line. The card reads and titles the lines,
 * while the rows are a separate component that the tabbed version of totals also uses.
 */
import { useLanguage } from '@/app/i18n';
import { MarketTypeGroup } from '../../group/MarketTypeGroup';
import { getCommonName, type Line } from '../../lines/line';
import { useMarketLines } from '../../lines/useMarketLines';
import { LineCells } from '../../selections/LineRows';
import { NearRows } from '../../selections/NearRows';
import type { StrategyProps } from '../strategyProps';
import { totalsOf } from './totalsTable';

/** A table with a row for each total. */
export function TotalsRenderingStrategy({ marketType, isOpen }: StrategyProps) {
  const lines = useMarketLines(marketType._id);
  // The name is taken from all lines, including those that `totalsOf` leaves out of the table.
  const title = getCommonName(lines, useLanguage());
  if (lines.length === 0) return null;
  return (
    <MarketTypeGroup marketType={marketType} title={title} isOpen={isOpen}>
      <TotalsRenderingStrategyRows lines={totalsOf(lines)} />
    </MarketTypeGroup>
  );
}

/**
 * Draws the lines in the order given, so callers sort and filter them beforehand.
 */
export function TotalsRenderingStrategyRows({ lines }: { lines: readonly Line[] }) {
  return (
    <NearRows>
      {lines.map(({ id, selections }) => (
        <LineCells key={id} marketId={id} selectionIds={selections.map((cell) => cell.id)} />
      ))}
    </NearRows>
  );
}
