/*
 * Lets the user pick a correct score by choosing goals for each side, then offers the price of
 * that exact score and, where there is one, of any other score. The outer component finds the line
 * and builds the grid of scores, and draws nothing unless both exist and the event has two
 * competitors. The inner one keeps the chosen pair in the card's state and looks it up in the grid
 * at each render. Changing the first side's goals may clear the second's.
 */
import { Selection } from '@/event-items';
import { Box, Text } from '@/kit/ui';
import { type Event, useEvent } from '@/offer/event';
import { getSelectionName } from '@/offer/names';
import { useEventFacts } from '@/offer/store';
import { OddsButton } from '@/ui/odds-button';
import { MarketTypeGroup } from '../../group/MarketTypeGroup';
import { getMarketName, type Line } from '../../lines/line';
import { useMarketLines } from '../../lines/useMarketLines';
import { useCardState } from '../../list/cardMemory';
import { MarketOddsButton, useIsBetBuilder } from '../../selections/MarketOddsButton';
import { OptionButtons } from '../../selections/OptionButtons';
import type { StrategyProps } from '../strategyProps';
import {
  firstScoreOf,
  goalsOf,
  type ScoreGrid,
  scoreGridOf,
  selectionAt,
  withFirstGoals,
} from './scoreGrid';

/**
 * The prefix for the two text ids defaults to the button's id. With "anyOtherScoreSelectionButton"
 * and "anyOtherScore", the button keeps the long id while its odds are found under
 * "anyOtherScoreOdds".
 */
const testIds = (testID: string, textPrefix = testID) => ({
  testID,
  oddsTestID: `${textPrefix}Odds`,
  additionalTextTestID: `${textPrefix}AdditionalText`,
});

/**
 * Has the same shape as the bet builder's set below, so the picker can choose one set and spread
 * it into its buttons.
 */
const PRICE_TEST_IDS = {
  exact: testIds('scoreSelectionButton'),
  anyOther: testIds('anyOtherScoreSelectionButton', 'anyOtherScore'),
};
const BUILDER_TEST_IDS = {
  exact: testIds('scoreSelectionBetBuilderButton'),
  anyOther: testIds('anyOtherScoreBetBuilderSelectionButton', 'anyOtherScoreBetBuilder'),
};

/** The correct score: goals to choose for each side, and the price of that score below. */
export function ScoreSliderRenderingStrategy({ marketType, isOpen }: StrategyProps) {
  const event = useEventFacts(useEvent().eventId);
  const [line] = useMarketLines(marketType._id);
  // The grid is missing when the line has no specifier values or when none of its selections can
  // be placed.
  const grid = line?.specifierValues && scoreGridOf(line.selections, marketType, event.language);
  // This check stands outside the picker, because the picker's state starts from the first score
  // of the grid and its hooks cannot follow an early return.
  if (!line || !grid || event.competitors?.length !== 2) return null;
  return <ScorePicker {...{ marketType, isOpen, event, line, grid }} />;
}

interface PickerProps extends StrategyProps {
  event: Event;
  line: Line;
  grid: ScoreGrid;
}

/**
 * The first side's options are all open, while the second side's are blocked when their pair with
 * the first is not in the grid. Suppose 1:2 is chosen and the first side goes to 3: if "3:2" is
 * not on offer, the score becomes just a first of 3, and the second has to be chosen again.
 */
function ScorePicker({ marketType, isOpen, event, line, grid }: PickerProps) {
  const ids = useIsBetBuilder() ? BUILDER_TEST_IDS : PRICE_TEST_IDS;
  // Starts at the first exact score in the grid's order, which need not be the lowest.
  const [score, setScore] = useCardState('score', firstScoreOf(grid));
  const [firstName = '', secondName = ''] = event.competitors?.map(({ name }) => name) ?? [];
  // Undefined while the second side's goals are unset, since a key such as "3:undefined" is not in
  // the grid. A blocked button without a price is then shown.
  const exact = selectionAt(grid, score);
  const exactName = getSelectionName(exact, event.language) ?? '';
  const { anyOther } = grid;
  const otherName = new Selection(anyOther).getName(event, marketType, line.specifierValues);

  return (
    <MarketTypeGroup
      marketType={marketType}
      title={getMarketName(line, event.language)}
      isOpen={isOpen}
    >
      <Box className="gap-2 p-2">
        {/* The options say it too. */}
        <Text aria-hidden className="px-1 text-md font-medium">
          {firstName}
        </Text>
        <OptionButtons
          testID="firstCompetitorScore"
          label={firstName}
          options={goalsOf(grid, 'first').map((id) => ({ id, title: String(id) }))}
          chosenId={score.first}
          onChoose={(first) => setScore(withFirstGoals(grid, score, first))}
        />
        <Text aria-hidden className="px-1 text-md font-medium">
          {secondName}
        </Text>
        <OptionButtons
          testID="secondCompetitorScore"
          label={secondName}
          options={goalsOf(grid, 'second').map((id) => ({
            id,
            title: String(id),
            isBlocked: !selectionAt(grid, { first: score.first ?? 0, second: id }),
          }))}
          chosenId={score.second}
          onChoose={(second) => setScore({ ...score, second })}
        />
        <Box className="mt-1 gap-2">
          {exact ? (
            <MarketOddsButton
              {...ids.exact}
              marketId={line.id}
              selectionId={exact.id}
              name={exactName}
              additionalText={exactName}
              isChangeOddsType={false}
            />
          ) : (
            <OddsButton isBlocked />
          )}
          {anyOther && (
            <MarketOddsButton
              {...ids.anyOther}
              marketId={line.id}
              selectionId={anyOther.id}
              name={otherName}
              additionalText={otherName}
            />
          )}
        </Box>
      </Box>
    </MarketTypeGroup>
  );
}
