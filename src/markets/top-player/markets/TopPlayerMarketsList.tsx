import { View } from 'react-native';
import { useLanguage } from '@/app/i18n';
import { createThemedStyles } from '@/ui/theme';
import { getMarketName } from '../../lines/line';
import { NewMarketSelectionRow } from '../../selections/SelectionRow';
import { type PlayerRow, SELECTIONS_ROWS_LIMIT, selectionRows } from '../offer/selectionRows';
import { useTopPlayer } from '../TopPlayerProvider';
import { TopPlayerNoOfferPlaceholder } from './TopPlayerNoOfferPlaceholder';

/** The active player's markets under the active tab; with `isLimit` only the first few. */
export function TopPlayerMarketsList({ isLimit }: { isLimit?: boolean }) {
  const { activePlayerId, activeTabId, lines } = useTopPlayer();
  if (!activePlayerId || !activeTabId || lines.length === 0) return <TopPlayerNoOfferPlaceholder />;

  const shown = isLimit ? lines.slice(0, SELECTIONS_ROWS_LIMIT) : lines;
  return selectionRows(shown, activeTabId, activePlayerId).map((row) => (
    <TopPlayerSelectionRow key={`${row.line.id}.${row.selectionIds[0]}`} {...row} />
  ));
}

function TopPlayerSelectionRow({ line, selectionIds, hasMarketName }: PlayerRow) {
  const styles = useStyles();
  const language = useLanguage();
  return (
    <View style={styles.row}>
      {selectionIds.map((selectionId) => (
        <NewMarketSelectionRow
          key={selectionId}
          isCell
          marketId={line.id}
          selectionId={selectionId}
          alternativeName={hasMarketName ? getMarketName(line, language) : undefined}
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
