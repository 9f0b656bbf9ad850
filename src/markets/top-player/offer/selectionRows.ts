import type { SelectionID } from '@/vocabulary';
import type { Line } from '../../lines/line';
import type { StatsTabId } from './playerOffer';

/** The block shows this many markets, and offers more once they all have more rows than this. */
export const SELECTIONS_ROWS_LIMIT = 3;

export interface PlayerRow {
  line: Line;
  /** Side by side. */
  selectionIds: SelectionID[];
  /** The selection is the player himself, so the row says what the market is. */
  hasMarketName?: boolean;
}

/** The rows that a player's markets take under one tab. */
export function selectionRows(lines: readonly Line[], tabId: StatsTabId, playerId: string) {
  return lines.flatMap((line): PlayerRow[] => {
    const ids = line.selections.map(({ id }) => id);
    // A goals market of one player has no selection with his id: it gets plain rows.
    if (tabId === 'goals' && ids.includes(playerId)) {
      return [{ line, selectionIds: [playerId], hasMarketName: true }];
    }
    if (tabId === 'shots' || tabId === 'passes') {
      return ids.flatMap((_, index) =>
        index % 2 ? [] : { line, selectionIds: ids.slice(index, index + 2) },
      );
    }
    return ids.map((id) => ({ line, selectionIds: [id] }));
  });
}
