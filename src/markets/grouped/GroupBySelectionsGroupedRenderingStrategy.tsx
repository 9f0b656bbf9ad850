/*
 * Builds the card of a single market type whose tabs divide selections instead of types. The lines
 * are read here only to decide whether there is a card at all; the body reads them again through
 * the active tab and keeps the selections which that tab allows.
 */
import { useRazoruzuTranslation } from '@/app/i18n';
import { useEvent } from '@/offer/event';
import { useEventFacts } from '@/offer/store';
import { useMarketLines } from '../lines/useMarketLines';
import type { StrategyProps } from '../strategies/strategyProps';
import { GroupedMarketsCard } from './GroupedMarketsCard';
import { buildSelectionTabs, cleanedName } from './groupTabs';
import { GroupedSelectionsList } from './tabBodies';

/** One type whose selections are split over the tabs first competitor, draw, second competitor. */
export function GroupBySelectionsGroupedRenderingStrategy({ marketType, isOpen }: StrategyProps) {
  const { t } = useRazoruzuTranslation();
  const event = useEventFacts(useEvent().eventId);
  const lines = useMarketLines(marketType._id);
  if (lines.length === 0) return null;

  // A template that begins with neither competitor placeholder goes to the draw tab, and a tab
  // without selections is left out.
  return (
    <GroupedMarketsCard
      testID="group-by-selections-rendering-strategy"
      title={cleanedName(marketType, event.language)}
      marketTypeIds={[marketType._id]}
      tabs={buildSelectionTabs(marketType, event.competitors, t('sb_base:draw'))}
      isOpen={isOpen}
      Body={GroupedSelectionsList}
    />
  );
}
