/*
 * Renders whole cards from made-up slips and checks the text, result icons and presses a user
 * would meet. showCard puts a slip in the store and mounts a card that finds it by its id; later
 * changes go through the store, as live updates would. The bets and modals live in stores outside
 * the components, so they are emptied before each test.
 */
import { act, fireEvent, screen, within } from '@testing-library/react-native';
import { setStringAsync } from 'expo-clipboard';
import { FEATURES, useFeaturesStore } from '@/app/flags';
import { showRows } from '@/event-items/testing/showRows';
import { clearModals, useModalsStore } from '@/kit/modals';
import { MyBetItem } from '../list/MyBetItem';
import { type MyBetsProps, MyBetsPropsProvider } from '../model/MyBetsProps';
import { clearMyBetItems, pushMyBetItem, updateMyBetItem } from '../model/store';
import { slipWith } from '../testing/slipWith';
import { MyBetDetailsItem } from './MyBetDetailsItem';

// The native clipboard is not there in a test. The mock also lets a test refuse the copy.
jest.mock('expo-clipboard', () => ({ setStringAsync: jest.fn() }));

/**
 * Must be the id that slipWith gives its slip, because the card looks the bet up by it.
 */
const ID = '50001';
/**
 * Leg numbers start at 1 and event ids at 0. `more` goes into every leg alike.
 */
const legs = (count: number, more: object = {}) =>
  Array.from({ length: count }, (_, index) => ({ refid: index + 1, eventId: index, ...more }));
const ended = (status: string) => ({ settlement: { status } });
/**
 * Settled by hand: the real outcome and the amount sit in manualSettlement, beside a general
 * status. The 20 differs from the usual 18,48, so a row shows which amount was taken.
 */
const byHand = (status: string) => ({
  ...ended('MANUAL_SETTLED'),
  manualSettlement: { status, settlementAmount: '20' },
});
/**
 * A system with its sizes, such as "3/5", and a minimum win of 4.
 */
const system = (types: string[], selections: object[]) => ({
  selections,
  bet: {
    betType: 'SYSTEM',
    combinationTypes: types.map((type) => ({ type })),
    total: { minPotentialReturnAfterTax: '4' },
  },
});

/**
 * `changes` alter the slip, `options` are the props of the surrounding list, and `Card` picks the
 * list card or the details.
 */
function showCard(changes: object, options: MyBetsProps = {}, Card = MyBetItem) {
  pushMyBetItem(slipWith({ validationNumber: 'V1', ...changes }), 1);
  showRows(
    <MyBetsPropsProvider {...options}>
      <Card myBetId={ID} />
    </MyBetsPropsProvider>,
  );
}

/**
 * Matches by the beginning of the id, since the rest varies. It fails if a card has two summaries.
 */
const summary = () => screen.getByTestId(/^myBetItem-summary/);
/**
 * The results are icons, so their labels are read. No icon gives an empty list, not an error.
 */
const resultsIn = (view: ReturnType<typeof summary>) =>
  within(view)
    .queryAllByRole('img')
    .map(({ props }) => props['aria-label']);

beforeEach(() => {
  clearMyBetItems();
  clearModals();
});

const paidOut = { cashout: { cashout: { cashoutAmount: { returnAmountAfterTax: '8.36' } } } };

// Each row gives the win label with its amount, then the result icons. A lost bet has no label, so
// the whole win block is missing. In the last row the label stands without an amount, because an
// unknown figure is left out rather than shown as 0,00.
test.each([
  ['open', {}, 'Możliwa wygrana18,48 PLN', []],
  ['won', ended('WIN'), 'Wygrana18,48 PLN', ['Wygrany']],
  ['lost', ended('LOSE'), '', ['Przegrany']],
  ['void', ended('VOID'), 'Zwrot18,48 PLN', ['Zwrócony']],
  ['cancelled', ended('CANCEL'), 'Możliwa wygrana18,48 PLN', ['Anulowany']],
  [
    'cashed out',
    { ...ended('TOTALLY_CASHED_OUT'), bet: paidOut },
    'Cashout8,36 PLN',
    ['Zamknięty przez cashout'],
  ],
  ['won by hand', byHand('WIN'), 'Wygrana20,00 PLN', ['Wygrany']],
  ['lost by hand', byHand('LOSE'), '', ['Przegrany']],
  ['without its amount', ended('TOTALLY_CASHED_OUT'), 'Cashout', ['Zamknięty przez cashout']],
])('a single, %s', (_, changes, win, results) => {
  showCard(changes);
  // The fixture has no total odds: the label stands alone.
  expect(summary()).toHaveTextContent(`KuponSolo10,00 PLNKurs${win}`);
  expect(resultsIn(summary())).toEqual(results);
});

// Sizes are sorted as numbers, so 9 comes before 10. A banker is taken out of both sides: 3/5 and
// 4/5 with one banker become 2/3 of 4, plus 1B.
test.each([
  ['sizes in order of their numbers', system(['10/12', '9/12'], legs(12)), '9/10 z 12'],
  ['without its banker', system(['3/5', '4/5'], [{ banker: true }, ...legs(4)]), '2/3 z 4 + 1B'],
  ['no types', system([], legs(3)), ''],
])('a system: %s', (_, changes, played) => {
  showCard(changes);
  expect(screen.getByTestId('myBetPlayedSystems')).toHaveTextContent(`Zagrane systemy${played}`);
  // The end of the pattern is fixed, so nothing may follow the maximum. The odds label is missing
  // for a system.
  expect(summary()).toHaveTextContent(/Min. wygrana4,00 PLNMaks. wygrana18,48 PLN$/);
  expect(screen.queryByText('Kurs')).toBeNull();
});

// The chip counts the outer legs only: two legs with two selections each still read (2). An
// accumulator lists three legs but not four, while a single builder lists all six.
test.each([
  ['ACCUMULATOR', legs(3), 'AKO (3)', true],
  ['ACCUMULATOR', legs(4), 'AKO (4)', false],
  ['SYSTEM', legs(2), 'System (2)', false],
  ['BUILDER', legs(6), 'Bet Builder (6)', true],
  ['ACCUMULATOR_BUILDER', legs(2, { selections: legs(2) }), 'Bet Builder (2)', false],
])('in the list, case %#: %s', (betType, selections, chip, showsLegs) => {
  showCard({ selections, bet: { betType } });
  expect(screen.getByText(chip)).toBeOnTheScreen();
  expect(screen.queryByTestId(`myBetSelectionItemsList-${ID}`) !== null).toBe(showsLegs);
});

// The maximum of 110 already includes the bonus of 10, so the details split it into 100 and 10
// with the total below.
test('a bonus is broken down only in the details, and takes its badges along', () => {
  const total = {
    maxPotentialReturnAfterTax: '110',
    maxPotentialBonusAfterTax: '10',
    bonusPercentage: '1.10',
  };
  const boosted = { bet: { total }, bonusDetails: { activeBoosterType: ['BOOSTER', 'TAX_FREE'] } };
  const win = () => screen.getByTestId(`myBetWinAmount-${ID}`);
  const badge = ['my-bet-item-booster-badge', { includeHiddenElements: true }] as const;

  showCard(boosted);
  expect(win()).toHaveTextContent('Możliwa wygrana110,00 PLN');
  expect(screen.getByTestId(...badge)).toBeOnTheScreen();
  screen.unmount();

  showCard(boosted, {}, MyBetDetailsItem);
  // The first plus stands between the two badges, the second before the bonus.
  expect(win()).toHaveTextContent('Możliwa wygrana100,00 PLN+ +10,00 PLN110,00 PLN');
  // Each lookup fails on a second match, so the badge is in the win block and nowhere else on the
  // card.
  expect(within(win()).getByTestId(...badge)).toBe(screen.getByTestId(...badge));
});

test('a leg shows its result as soon as it is known', () => {
  showCard({ selections: legs(2, { price: '1.5' }), bet: { betType: 'ACCUMULATOR' } });
  // Names its leg by a string, while the leg itself carries the number 2. Only the second leg may
  // change.
  const selectionState = [{ refId: '2', status: 'LOSE' }];
  act(() => updateMyBetItem(ID, { bet: { settlement: { selectionState } } }));

  const results = screen.getAllByTestId(/^myBetBaseSelectionItem/).map(resultsIn);
  expect(results).toEqual([[], ['Przegrany']]);
});

test('a press opens the details; one on the number copies it, or fails in silence', async () => {
  const openKeys = () => useModalsStore.getState().modals.map(({ key }) => key);
  jest.mocked(setStringAsync).mockRejectedValue(new Error('refused'));
  showCard({}, { showDetailsModal: true });

  // The asynchronous act lets the refused copy settle before the checks. The empty list of modals
  // shows that the press did not go through to the card.
  await act(async () => fireEvent.press(screen.getByText('V1')));
  expect(setStringAsync).toHaveBeenCalledWith('V1');
  expect(openKeys()).toEqual([]);

  fireEvent.press(summary());
  expect(openKeys()).toEqual(['details']);
});

// The list's own handler goes before showDetailsModal, so no modal opens although both are given.
test('a list may take the press on a card itself', () => {
  const onMyBetItemPress = jest.fn();
  showCard({}, { showDetailsModal: true, onMyBetItemPress });
  fireEvent.press(summary());
  expect(onMyBetItemPress).toHaveBeenCalledTimes(1);
  expect(useModalsStore.getState().modals).toEqual([]);
});

// With neither showDetailsModal nor a press handler the card does nothing when pressed. The button
// appears once the flag is set, passes on just the id, and goes away when the bet turns into a
// system.
test("the chat's picker offers its button under its flag, and never for a system", () => {
  const onAddToChatButtonPress = jest.fn();
  showCard({}, { onAddToChatButtonPress });
  fireEvent.press(summary());
  expect(useModalsStore.getState().modals).toEqual([]);
  expect(screen.queryByTestId('addtoChat')).toBeNull();

  // The store keeps flags as strings, hence 'true' in quotes.
  const features = { [FEATURES.WATCHERS_POST_MESSAGES_ENABLED]: 'true' };
  act(() => useFeaturesStore.setState({ features }));
  fireEvent.press(screen.getByTestId('addtoChat'));
  expect(onAddToChatButtonPress.mock.calls).toEqual([[ID]]);

  act(() => updateMyBetItem(ID, { bet: { betType: 'SYSTEM' } }));
  expect(screen.queryByTestId('addtoChat')).toBeNull();
});
