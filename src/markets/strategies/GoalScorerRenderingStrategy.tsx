import { useLanguage } from '@/app/i18n';
import { Selection } from '@/event-items';
import { useEvent } from '@/offer/event';
import { useEventFacts } from '@/offer/store';
import { MarketTypeGroup } from '../group/MarketTypeGroup';
import { getMarketName, type Line } from '../lines/line';
import { useMarketLines } from '../lines/useMarketLines';
import { useOrderedSelectionIds } from '../selections/LineRows';
import { NearRows } from '../selections/NearRows';
import { SelectionRow } from '../selections/SelectionRow';
import type { StrategyProps } from './strategyProps';

/** A card for each line, with the players who can still score, the favourite first. */
export function GoalScorerRenderingStrategy({ marketType, isOpen }: StrategyProps) {
  const language = useLanguage();
  return useMarketLines(marketType._id).map((line) => (
    <MarketTypeGroup
      key={line.id}
      marketType={marketType}
      marketId={line.id}
      title={getMarketName(line, language)}
      isOpen={isOpen}
    >
      <ScorerRows line={line} />
    </MarketTypeGroup>
  ));
}

function ScorerRows({ line }: { line: Line }) {
  const event = useEventFacts(useEvent().eventId);
  const rows = useOrderedSelectionIds(line.id, true).flatMap((selectionId) => {
    const selection = new Selection(
      line.selections.find(({ id, isActive }) => id === selectionId && isActive),
    );
    const player = selection.getPlayer(event);
    if (!player) return [];
    return (
      <SelectionRow
        key={selectionId}
        testID="marketScorerRowOddsButton"
        marketId={line.id}
        selectionId={selectionId}
        name={selection.getPlayerName(player)}
      />
    );
  });
  return <NearRows>{rows}</NearRows>;
}
