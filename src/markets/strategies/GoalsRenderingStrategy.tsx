/*
 * Draws one market line as a row of option buttons with a single odds button for the chosen
 * option. The line's selections are sorted by type id and reduced to ids and titles, and the
 * chosen id is kept in the card's state. Each render looks that id up among the current options,
 * so the highlighted option and the priced selection come from the same entry.
 */
import { useLanguage } from '@/app/i18n';
import { Box } from '@/kit/ui';
import { getSelectionName } from '@/offer/names';
import type { SelectionID } from '@/vocabulary';
import { MarketTypeGroup } from '../group/MarketTypeGroup';
import { getMarketName } from '../lines/line';
import { compareTexts } from '../lines/ordering';
import { useMarketLines } from '../lines/useMarketLines';
import { useCardState } from '../list/cardMemory';
import { MarketOddsButton, useIsBetBuilder } from '../selections/MarketOddsButton';
import { OptionButtons } from '../selections/OptionButtons';
import type { StrategyProps } from './strategyProps';

/** The first line as a row of options, with the price of the chosen one below. */
export function GoalsRenderingStrategy({ marketType, isOpen }: StrategyProps) {
  const language = useLanguage();
  const isBetBuilder = useIsBetBuilder();
  const [line] = useMarketLines(marketType._id);
  const [chosenId, setChosenId] = useCardState<SelectionID | undefined>('option', undefined);

  // Spread into a new array first, because `sort` works in place and would reorder the line's own
  // selections.
  const options = [...(line?.selections ?? [])]
    .sort((a, b) => compareTexts(a.typeId ?? '', b.typeId ?? ''))
    .map((option) => ({ id: option.id, title: getSelectionName(option, language) ?? '' }));
  // The remembered id may match nothing, before a first choice or once that selection is gone. The
  // first option then stands in without being written to the state.
  const chosen = options.find(({ id }) => id === chosenId) ?? options[0];
  if (!line || !chosen) return null;
  const marketName = getMarketName(line, language);

  return (
    <MarketTypeGroup marketType={marketType} title={marketName} isOpen={isOpen}>
      <Box className="gap-2 p-2">
        <OptionButtons
          testID="goalsButton-"
          label={marketName}
          options={options}
          chosenId={chosen.id}
          onChoose={setChosenId}
        />
        <MarketOddsButton
          testID={isBetBuilder ? 'betBuilderGoalsRenderingOddsButton' : 'goalsRenderingOddsButton'}
          marketId={line.id}
          selectionId={chosen.id}
          name={chosen.title}
          isChangeOddsType={false}
        />
      </Box>
    </MarketTypeGroup>
  );
}
