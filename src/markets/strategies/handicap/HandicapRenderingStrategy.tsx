/*
 * Lays out handicap lines as a table, with one column per selection id and one row per line. The
 * lines are sorted by handicap, the columns are gathered from the ids of all lines together, and
 * each row then looks up its own selection for every column. A cell works out its name from the
 * handicap as its side reads it, and leaves the name out for a locked selection of an outright.
 */
import { Text, View } from 'react-native';
import { Selection } from '@/event-items';
import { type Event, useEvent } from '@/offer/event';
import type { MarketType } from '@/offer/market-types';
import { getCompetitorsArguments } from '@/offer/names';
import { useAppSelector, useEventFacts } from '@/offer/store';
import { MarketTypeGroup } from '../../group/MarketTypeGroup';
import { getCommonName, type Line, type LineSelection } from '../../lines/line';
import { compareTexts } from '../../lines/ordering';
import { selectionDataById } from '../../lines/selectors';
import { useMarketLines } from '../../lines/useMarketLines';
import { SelectionCells } from '../../selections/LineRows';
import { NearRows } from '../../selections/NearRows';
import { SelectionRow } from '../../selections/SelectionRow';
import { useRowStyles } from '../../selections/useRowStyles';
import type { StrategyProps } from '../strategyProps';
import { columnHeading, parseMarketSpecifierValues, sortMarketsByHcp } from './handicapTable';

/** A table with a row for each handicap and a column for each side. */
export function HandicapRenderingStrategy({ marketType, isOpen }: StrategyProps) {
  const styles = useRowStyles();
  const event = useEventFacts(useEvent().eventId);
  // The sort returns a new array, so the one from the hook keeps its order.
  const lines = sortMarketsByHcp(useMarketLines(marketType._id));
  if (lines.length === 0) return null;

  // The bet builder may offer one side of a line only. It must still stand under its own name.
  const ids = new Set(lines.flatMap((line) => line.selections.map(({ id }) => id)));
  // Sorting the ids keeps the columns in place whichever line comes first. With one line offering
  // only "1715" and another offering both "1714" and "1715", there are two columns, and the first
  // line has a gap under "1714".
  const columns = [...ids].sort(compareTexts).map((id) => ({
    id,
    heading: columnHeading(marketType, id, getCompetitorsArguments(event), event.language),
  }));

  const title = getCommonName(lines, event.language);
  return (
    <MarketTypeGroup marketType={marketType} title={title} isOpen={isOpen}>
      <SelectionCells>
        {/* Hidden from a screen reader, since the label of each price below names its side. */}
        {columns.map(({ id, heading }) => (
          <Text key={id} aria-hidden style={styles.heading}>
            {heading}
          </Text>
        ))}
      </SelectionCells>
      <NearRows>
        {lines.map((line) => (
          <SelectionCells key={line.id}>
            {columns.map(({ id, heading }) => {
              // Matched by id and not by position, as a line with one side would otherwise show it
              // in the first column.
              const selection = line.selections.find((candidate) => candidate.id === id);
              // The empty view takes the cell's styles, so the remaining price stays under its own
              // heading.
              return selection ? (
                <HandicapCell key={id} {...{ event, marketType, line, selection, heading }} />
              ) : (
                <View key={id} style={[styles.selection, styles.cell]} />
              );
            })}
          </SelectionCells>
        ))}
      </NearRows>
    </MarketTypeGroup>
  );
}

interface CellProps {
  event: Event;
  marketType: MarketType;
  line: Line;
  selection: LineSelection;
  heading: string;
}

/**
 * A component of its own because it calls a store hook, which could not be called a varying number
 * of times inside the table's loop.
 */
function HandicapCell({ event, marketType, line, selection, heading }: CellProps) {
  const ids = { marketId: line.id, selectionId: selection.id };
  // An outright does not name those who are out of the running.
  const isNameHidden = useAppSelector(
    (state) => event.isOutright && selectionDataById(state, event.id, ids).isLocked,
  );
  // A handicap of "-0.5" becomes "-0.5" for selection "1714" and "+0.5" for "1715". One such as
  // "0:1" is not a number and comes back unchanged.
  const specifiers = parseMarketSpecifierValues(selection.id, line.specifierValues);
  const name = isNameHidden
    ? ''
    : new Selection(selection).getName(event, marketType, specifiers, event.isOutright);

  return <SelectionRow {...ids} isCell name={name} spokenName={`${heading} ${name}`} />;
}
