/*
 * Draws the goal-scorer cards of a market type from its lines and the event's squad. `scorersOf`
 * is applied twice: first to leave out lines without a scorer, then inside each card to pick and
 * name its rows.
 */
import { useLanguage } from '@/app/i18n';
import { Selection } from '@/event-items';
import { useEvent } from '@/offer/event';
import { useEventFacts } from '@/offer/store';
import { MarketTypeGroup } from '../group/MarketTypeGroup';
import { getMarketName, type Line } from '../lines/line';
import { scorersOf } from '../lines/scorers';
import { useMarketLines } from '../lines/useMarketLines';
import { useOrderedSelectionIds } from '../selections/LineRows';
import { NearRows } from '../selections/NearRows';
import { SelectionRow } from '../selections/SelectionRow';
import type { StrategyProps } from './strategyProps';

/** A card for each line that has players who can still score, the favourite first. */
export function GoalScorerRenderingStrategy({ marketType, isOpen }: StrategyProps) {
  const language = useLanguage();
  const { fixture } = useEventFacts(useEvent().eventId);
  const lines = useMarketLines(marketType._id);
  return lines
    .filter((line) => scorersOf(line, fixture?.players).size > 0)
    .map((line) => (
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

/**
 * A component of its own because the order of the rows is held in a hook, which cannot be called
 * inside the `map` over lines.
 */
function ScorerRows({ line }: { line: Line }) {
  const { fixture } = useEventFacts(useEvent().eventId);
  const scorers = scorersOf(line, fixture?.players);
  // Filtering after ordering keeps the places fixed at mount, and leaves only ids for which
  // `scorers` has a player to name.
  const ids = useOrderedSelectionIds(line.id, true).filter((id) => scorers.has(id));
  return (
    <NearRows>
      {ids.map((selectionId) => (
        <SelectionRow
          key={selectionId}
          testID="marketScorerRowOddsButton"
          marketId={line.id}
          selectionId={selectionId}
          name={new Selection().getPlayerName(scorers.get(selectionId))}
        />
      ))}
    </NearRows>
  );
}
