/*
 * Shows the active player's markets as rows of selection cells. The provider supplies the lines,
 * selectionRows decides how many rows a line takes and which selections share one, and the row
 * component looks up the names. A missing player, tab or line leads to the placeholder.
 */
import { View } from 'react-native';
import { createThemedStyles } from '@/ui/theme';
import { useLineNames } from '../../lines/useNaming';
import { SelectionRow } from '../../selections/SelectionRow';
import { type PlayerRow, SELECTIONS_ROWS_LIMIT, selectionRows } from '../offer/selectionRows';
import { useTopPlayer } from '../TopPlayerProvider';
import { TopPlayerNoOfferPlaceholder } from './TopPlayerNoOfferPlaceholder';

/** The active player's markets under the active tab; with `isLimit` only the first few. */
export function TopPlayerMarketsList({ isLimit }: { isLimit?: boolean }) {
  const { activePlayerId, activeTabId, lines } = useTopPlayer();
  if (!activePlayerId || !activeTabId || lines.length === 0) return <TopPlayerNoOfferPlaceholder />;

  // The limit cuts markets, not rows. Three shots markets with four selections apiece give six
  // rows.
  const shown = isLimit ? lines.slice(0, SELECTIONS_ROWS_LIMIT) : lines;
  // One line can make several rows, so its id alone would repeat as a key; the row's first
  // selection tells them apart.
  return selectionRows(shown, activeTabId, activePlayerId).map((row) => (
    <TopPlayerSelectionRow key={`${row.line.id}.${row.selectionIds[0]}`} {...row} />
  ));
}

/**
 * A row whose selection is the player himself is labelled with the market's name, as his own name
 * would say nothing new.
 */
function TopPlayerSelectionRow({ line, selectionIds, hasMarketName }: PlayerRow) {
  const styles = useStyles();
  const { marketName, selectionNameOf } = useLineNames(line.id);
  return (
    <View style={styles.row}>
      {selectionIds.map((selectionId) => (
        <SelectionRow
          key={selectionId}
          isCell
          marketId={line.id}
          selectionId={selectionId}
          name={hasMarketName ? marketName : selectionNameOf(selectionId)}
          style={styles.cell}
        />
      ))}
    </View>
  );
}

const useStyles = createThemedStyles(({ colors, spacing }) => ({
  row: {
    flexDirection: 'row',
    gap: 36,
    padding: spacing.sm,
    borderBottomWidth: 1,
    borderBottomColor: colors.divider1,
  },
  cell: { paddingVertical: 0, paddingLeft: 0, paddingRight: 0 },
}));
