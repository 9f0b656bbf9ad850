import { useLanguage } from '@/app/i18n';
import { Selection } from '@/event-items';
import { type Event, useEvent } from '@/offer/event';
import { useEventFacts } from '@/offer/store';
import type { SelectionID } from '@/vocabulary';
import { MarketTypeGroup } from '../group/MarketTypeGroup';
import { getMarketName, type Line } from '../lines/line';
import { useMarketLines } from '../lines/useMarketLines';
import { useOrderedSelectionIds } from '../selections/LineRows';
import { NearRows } from '../selections/NearRows';
import { SelectionRow } from '../selections/SelectionRow';
import type { StrategyProps } from './strategyProps';

/** A card for each line that has players who can still score, the favourite first. */
export function GoalScorerRenderingStrategy({ marketType, isOpen }: StrategyProps) {
  const language = useLanguage();
  const event = useEventFacts(useEvent().eventId);
  const lines = useMarketLines(marketType._id).filter((line) => scorerNames(line, event).size > 0);
  return lines.map((line) => (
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
  const names = scorerNames(line, useEventFacts(useEvent().eventId));
  const ids = useOrderedSelectionIds(line.id, true).filter((id) => names.has(id));
  return (
    <NearRows>
      {ids.map((selectionId) => (
        <SelectionRow
          key={selectionId}
          testID="marketScorerRowOddsButton"
          marketId={line.id}
          selectionId={selectionId}
          name={names.get(selectionId) ?? ''}
        />
      ))}
    </NearRows>
  );
}

/** By selection, of those that are on and stand for a player of the event. */
function scorerNames({ selections }: Line, event: Event): ReadonlyMap<SelectionID, string> {
  const names = new Map<SelectionID, string>();
  for (const record of selections) {
    const selection = new Selection(record);
    const player = record.isActive && selection.getPlayer(event);
    if (player) names.set(record.id, selection.getPlayerName(player));
  }
  return names;
}
