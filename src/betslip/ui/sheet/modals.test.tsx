/*
 * Checks what the slip holds after a modal gets several presses before React has rendered between
 * them. Each test opens one modal on a prepared slip, fires its presses together with the
 * confirming one, and then reads the store.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import type { ReactElement } from 'react';
import { useBetSlipStore } from '@/betslip/model';
import { A, B, C, choose, play, priced, tab, tap } from '@/betslip/model/testing/play';
import { showRows } from '@/event-items/testing/showRows';
import { openModal } from '@/kit/modals';
import { ModalProvider } from '@/ui/modal';
import { BetSlipFooterOddsModal } from '../settings/BetSlipFooterOddsModal';
import { BetSlipSystemModal } from '../systems/BetSlipSystemModal';

/** What a busy phone hands over in one go, before anything has rendered. */
function pressInOneGo(modal: ReactElement, ...testIds: string[]) {
  showRows(<ModalProvider />);
  act(() => void openModal('modal', modal));
  // One act around all the presses holds the re-render back until the last of them, so each press
  // meets the handlers of the first render. An act for each press would render in between and test
  // something else.
  act(() => {
    for (const id of testIds) fireEvent.press(screen.getByTestId(id));
  });
}

beforeEach(() => {
  // Three selections on the system tab with 3/3 already chosen, so the system modal opens with
  // that box ticked.
  useBetSlipStore.setState(play(tap(A, B, C), tab('system'), priced(), choose('3/3')));
});

test('the settings save the last choice, however often it was pressed', () => {
  // The choice is a radio button, so a second press on it must not take it back.
  const [choice, save] = ['radio-selection-HIGHER', 'betslip-settings-save-changes'];
  pressInOneGo(<BetSlipFooterOddsModal />, choice, choice, save);
  expect(useBetSlipStore.getState().betSlipSettings.betSlipAcceptedOdds).toBe('HIGHER');
});

test('all systems count that were ticked, or ticked off, just before the confirmation', () => {
  const boxes = ['1/3', '2/3', '2/3', '3/3'].map((system) => `systemCheckbox_${system}`);
  pressInOneGo(<BetSlipSystemModal />, ...boxes, 'activeSystemsConfirmButton');
  const { selectedCombinations } = useBetSlipStore.getState().betSlipSystem;
  expect(Object.keys(selectedCombinations)).toEqual(['1/3', '2/3']);
});
