/*
 * Tests the live store together with storage, the socket's replies, the analytics and the
 * bet-builder store. States are put in directly or reached through the store's actions, and a
 * simulated restart then shows what was really written.
 */
import { forgetRecordedCalls, recordedCalls } from '@/platform/recorder';
import { storage } from '@/platform/storage';
import { useBetBuilderStore } from '../bet-builder/store';
import { betSlipSelectionsSelector } from '../selections/selectors';
import { receiveReply } from '../socket/receiveReply';
import {
  A,
  A_GOALS,
  B,
  banker,
  match,
  play,
  priced,
  tab,
  tap,
  updated,
  wireSelection,
} from '../testing/play';
import { initialBetSlipState } from './state';
import { useBetSlipStore } from './store';

const slip = useBetSlipStore.getState;

/**
 * Loads a second copy of the store module, which builds its state from storage. The state is read
 * at once, so storage has to answer synchronously.
 */
function restart() {
  let restarted = useBetSlipStore;
  jest.isolateModules(() => {
    restarted = jest.requireActual<typeof import('./store')>('./store').useBetSlipStore;
  });
  return restarted.getState();
}

// Clearing goes first, so that calls it may record are forgotten too.
beforeEach(() => {
  slip().clearBetSlip();
  forgetRecordedCalls();
});

// The three nulls are fields that the saved schema does not list.
test('a restart brings the slip back, with its dates as dates and without the passing figures', () => {
  const reply = {
    bonuses: { booster: { bonusPercentage: 1.05 } },
    multiwin: { eligibleToReCalculate: true, saveAmount: 3 },
  };
  const saved = play(tap(A, B), tab('system'), priced({}, reply), banker(A));
  useBetSlipStore.setState(saved);
  expect(restart()).toMatchObject({
    ...saved,
    betSlipMultiwin: null,
    betSlipPricedBet: null,
    betSlipPricedSubId: null,
  });
  expect(restart().betSlipSelections[match(1)]?.[A]?.date).toBeInstanceOf(Date);
});

test('a price alone is not written to storage; the next change takes it along', () => {
  const savedPrices = () => betSlipSelectionsSelector(restart()).map(({ price }) => price);
  useBetSlipStore.setState(play(tap(A, B), priced()));
  // This changes nothing but prices, so storage keeps 2 and 2. Removing B then triggers a save
  // that carries A's price of 3.
  useBetSlipStore.setState(updated({ [A]: { price: 3, totalPrice: 3 } }));
  expect(savedPrices()).toEqual([2, 2]);
  slip().removeSelection(B);
  expect(savedPrices()).toEqual([3]);
});

// The second document has the current version but a number for its selections; its readable stake
// of 5 is dropped as well.
test.each([
  ['another version', { version: 5, state: { betSlipStake: '5' } }],
  ['a damaged document', { version: 6, state: { betSlipStake: '5', betSlipSelections: 3 } }],
])('%s is left behind', (_, document) => {
  storage.setItem('bet-slip', JSON.stringify(document));
  expect(restart().betSlipStake).toBe(initialBetSlipState.betSlipStake);
});

// A reply under another sub id does not count, and repeating the right one adds no second call.
test('a selection is counted once, when it gets its first price', () => {
  const answer = (subscriptionId: string) =>
    receiveReply({
      type: 'R_CALCULATE',
      subscriptionId,
      errors: null,
      selections: [wireSelection(A)],
    });
  slip().toggleSelection(A);
  answer('an earlier one');
  expect(recordedCalls('analytics')).toEqual([]);
  answer(slip().betSlipSubId);
  answer(slip().betSlipSubId);
  expect(recordedCalls('analytics').map(({ args }) => args)).toEqual([
    ['add_a_bet', { odds: 2, bet_name: 'Iskra - Grom' }],
  ]);
});

test('what could join a bet builder is forgotten with it, not with one of its legs', () => {
  const markets = [{ id: 1, outcomes: ['1'], specifiers: null }];
  const calculated = () => useBetBuilderStore.getState().ids[match(1)]?.calculatedMarkets;
  slip().toggleSelection(B);
  slip().toggleSelections([A, A_GOALS], true);
  useBetBuilderStore.getState().setCalculatedMarkets([{ eventId: match(1), markets }]);
  slip().removeSelection(A);
  expect(calculated()).toEqual(markets);
  // A_GOALS was still a one-leg builder until now. This plain tap replaces it with A and ends the
  // builder, so the markets go.
  slip().toggleSelection(A);
  expect(calculated()).toEqual([]);
});
