/*
 * Checks that presses which arrive together, before the screen has been drawn again, end in the
 * state the user meant. Each test fills the store by playing steps, renders, sends its presses
 * through one act and then reads the store. What they share is that a handler may not rely on a
 * render having happened since the press before.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { betSlipRefIdsSelector, betSlipSelectionSelector, useBetSlipStore } from '@/betslip/model';
import {
  A_ZERO,
  A,
  B,
  C,
  choose,
  play,
  priced,
  type Step,
  tab,
  tap,
  tapZero,
} from '@/betslip/model/testing/play';
import { OddsButtonWrapper } from '@/event-items';
import { showRows } from '@/event-items/testing/showRows';
import { ModalProvider } from '@/ui/modal';
import { BetSlip } from './sheet/BetSlip';

// A busy phone hands over in one go what waited, before anything has rendered.

const slip = useBetSlipStore.getState;
/**
 * fireEvent has an act of its own, but within an outer one React holds back rendering until the
 * outer one ends. All the presses therefore meet the same drawn tree.
 */
const press = (...testIds: string[]) =>
  act(() => {
    for (const id of testIds) fireEvent.press(screen.getAllByTestId(id)[0]!);
  });

/**
 * The store is filled before rendering, so the slip is drawn with the selections already in it.
 */
function show(...steps: Step[]) {
  useBetSlipStore.setState(play(...steps));
  showRows(
    <>
      <BetSlip.Desktop />
      <ModalProvider />
    </>,
  );
}

// Both presses in the first call meet a button drawn as not picked, so the second must not remove
// A. The third comes after a render and does remove it.
test('a pick that is tapped twice, as nothing moves, stays', () => {
  const [eventId, marketId, selectionId] = A.split('.') as [string, string, string];
  useBetSlipStore.setState(play(tap(B)));
  showRows(<OddsButtonWrapper {...{ eventId, marketId, selectionId }} testID="odds" />);
  press('odds', 'odds');
  expect(betSlipRefIdsSelector(slip())).toEqual([B, A]);
  press('odds');
  expect(betSlipRefIdsSelector(slip())).toEqual([B]);
});

// Saving is part of the same batch, so it has to find a choice that was never drawn.
test('the settings save the last choice, which a second tap does not take back', () => {
  show(tap(A), priced());
  press('infoIcon');
  const choice = 'radio-selection-HIGHER';
  press(choice, choice, 'betslip-settings-save-changes');
  expect(slip().betSlipSettings.betSlipAcceptedOdds).toBe('HIGHER');
});

// The slip starts with 3/3 chosen. One press adds 1/3, two presses on 2/3 count as one, and the
// last press takes 3/3 away.
test('all systems count that were ticked, or ticked off, just before the confirmation', () => {
  show(tap(A, B, C), tab('system'), priced(), choose('3/3'));
  press('selectCombinationInput');
  const boxes = ['1/3', '2/3', '2/3', '3/3'].map((system) => `systemCheckbox_${system}`);
  press(...boxes, 'activeSystemsConfirmButton');
  expect(Object.keys(slip().betSlipSystem.selectedCombinations)).toEqual(['1/3', '2/3']);
});

test('a banker is one after two taps', () => {
  show(tap(A, B, C), tab('system'), priced());
  press('bankerButton', 'bankerButton');
  expect(betSlipSelectionSelector(A)(slip())?.banker).toBe(true);
});

// A second swap would bring A_ZERO back and contradict the message.
test('two taps change the odds without a margin once, as the message says', () => {
  show(tapZero(A_ZERO, A), priced());
  press('betSlipMarginZeroToggle', 'betSlipMarginZeroToggle');
  expect(screen.getByTestId('BetSlipError.margin_zero_swapped_to_regular')).toBeOnTheScreen();
  expect(betSlipRefIdsSelector(slip())).toEqual([A]);
});
