// oxfmt-ignore
import { recordRenders } from '@/event-items/testing/recordRenders'; // Before the renderer loads.
import { act, fireEvent, screen, within } from '@testing-library/react-native';
import { useFeaturesStore } from '@/app/flags';
import {
  betSlipRefIdsSelector,
  initialBetSlipState,
  useBetBuilderOfTheDayStore,
  useBetSlipStore,
} from '@/betslip/model';
import { showRows } from '@/event-items/testing/showRows';
import { clearModals, topModalKeySelector, useModalsStore } from '@/kit/modals';
import { dispatch, pushEventItem } from '@/offer/store';
import { eventId, item, market, name } from '@/offer/testing/records';
import { forgetRecordedCalls, recordedCalls } from '@/platform/recorder';
import { ModalProvider } from '@/ui/modal';
import { BetBuilderOfTheDayItem } from '../bet-builder-of-the-day/BetBuilderOfTheDayItem';
import { BetBuilderOfTheDayList } from '../bet-builder-of-the-day/BetBuilderOfTheDayList';
import { CarouselItemSelections } from '../carousel/banner/CarouselItemSelections';
import { ComboOfTheDayList } from '../combo-of-the-day/ComboOfTheDayList';
import { handleCOTDMessage } from '../combo-of-the-day/feed';
import { handlePlayerPropsMessage } from '../player-props/feed';
import { PlayerPropsList } from '../player-props/PlayerPropsList';
import { builder, combo, playerProp, reply } from './testing/tips';

/**
 * beforeEach adds "Enabled" to each of these to get the key in the feature store.
 */
const FLAGS = ['comboBet', 'betBuilderOfTheDay', 'playerProps', 'advancedPlayerProps'];
/**
 * What an odds button renders for a new price, in the order in which the renders are recorded.
 */
const BUTTON = ['OddsButton', 'PriceText', 'MarkArrow', 'ChangeOddsArrow', 'MarkEdge'];
/**
 * Left out of the records, so that the expected lists name just the components above these.
 */
const PRIMITIVES = ['Pressable', 'PressabilityDebugView', 'View', 'Text', 'TextImpl'];

/**
 * The void keeps the result of the change from act, which would turn asynchronous if it were
 * handed a promise.
 */
const renderedBy = (change: () => unknown) =>
  recordRenders(() => act(() => void change())).filter((name) => !PRIMITIVES.includes(name));
/**
 * Builders go straight into their store, while players and combos pass through their feeds'
 * message handlers as wire replies.
 */
const setBuilders = useBetBuilderOfTheDayStore.getState().setItems;
const setPlayers = (...items: object[]) =>
  handlePlayerPropsMessage(reply('R_SET_PLAYER_PROPS', { items }));
const updateCombo = (item: object) =>
  handleCOTDMessage(reply('R_UPDATE_COMBO_OF_THE_DAY', { item }));
const slip = () => betSlipRefIdsSelector(useBetSlipStore.getState());
const topModal = () => topModalKeySelector(useModalsStore.getState());
/**
 * Searches the whole call as JSON, so the name is found wherever it stands among the arguments.
 */
const logged = (name: string) =>
  recordedCalls('analytics').filter((call) => JSON.stringify(call).includes(name));

/**
 * Runs the timers that wait now, but not those they plan in turn. One call therefore lets a single
 * InTurn mount, and the next one waits for the next call.
 */
const nextFrame = () => act(() => jest.runOnlyPendingTimers());

/**
 * Ten frames are more than enough for the default records: three rows and five cards need eight.
 * With 0 frames nothing inside an InTurn is mounted yet.
 */
function showSections(frames = 10) {
  const router = showRows(
    <>
      <ComboOfTheDayList />
      <BetBuilderOfTheDayList />
      <PlayerPropsList />
      <CarouselItemSelections eventId={eventId(1)} marketType="1" whenAtRest={(act) => act()} />
      <ModalProvider />
    </>,
  );
  for (let frame = 0; frame < frames; frame++) nextFrame();
  return router;
}

// The stores live as long as the module, so each test starts by putting them back and filling them
// anew. The fake timers come first, so that each frame a test plans waits for nextFrame.
beforeEach(() => {
  jest.useFakeTimers();
  clearModals();
  forgetRecordedCalls();
  useBetSlipStore.setState(initialBetSlipState);
  useFeaturesStore.setState({
    features: Object.fromEntries(FLAGS.map((flag) => [`${flag}Enabled`, 'true'])),
  });
  handleCOTDMessage(reply('R_SET_COMBO_OF_THE_DAY', { items: [combo('1'), combo('2')] }));
  setBuilders([builder('5', 2), builder('6', 5)]);
  setPlayers(playerProp('9'));
});
// A frame still planned has to run before the fake timers go. InTurn remembers in a module
// variable that a turn is planned; if that frame were dropped, the variable would stay true and no
// InTurn of a later test would mount.
afterEach(() => {
  nextFrame();
  jest.useRealTimers();
});

// Eight in all: three rows, two combos, two builders and one player. The ninth frame finds nobody
// waiting, so the count stays at 8. The $ after "list" leaves out the "-room" views, which stand
// there before any turn is taken.
test('rows that come near together mount one row or card in each frame', () => {
  showSections(0);
  const mounted = Array.from({ length: 9 }, () => {
    nextFrame();
    return screen.queryAllByTestId(/^(cotd|bbotd|player-props)-(list$|item-)/).length;
  });
  expect(mounted).toEqual([1, 2, 3, 4, 5, 6, 7, 8, 8]);
});

test("one price renders one button; a combo's leg also its own figure", () => {
  showSections();
  // Just the second leg moves, from 3 to 3.5, which takes the total from 6 to 7. The first leg
  // comes again with its old price and does not render.
  expect(renderedBy(() => updateCombo(combo('1', {}, [2, 3.5])))).toEqual([
    'LegOdds',
    'CardText',
    'ComboOfTheDayOddsButton',
    'ReadyBetButton',
    ...BUTTON,
  ]);
  // Builder 6 is sent again as a new object with equal values, and must not render for that.
  expect(renderedBy(() => setBuilders([builder('5', 2, 4.5), builder('6', 5)]))).toEqual([
    'PriceButton',
    'ReadyBetButton',
    ...BUTTON,
  ]);
  expect(renderedBy(() => setPlayers(playerProp('9', { odds: 2.4 })))).toEqual([
    'SelectionArea',
    'PlayerOddsButton',
    ...BUTTON,
  ]);
});

// Each row holds the testID of a button and a way to deliver its tip with a given selection name.
// The test delivers an empty name first, then a real one.
test.each<[string, string, (selectionName: string) => void]>([
  [
    "a banner's selection",
    'carouselOddButton',
    (text) => {
      // Active and with a price, so the missing name is all that can lock the button.
      const selections = [{ id: '1', name: name(text), price: 2, isActive: true }];
      dispatch(pushEventItem(item(1, { markets: [market('1', [], { selections })] })));
    },
  ],
  [
    'a combo',
    'cotd-selection-button',
    (selectionName) => {
      // The first leg keeps its name: one nameless leg out of two is enough to lock the whole
      // combo.
      const [first, second] = combo('1').items;
      const items = [combo('1', { items: [first, { ...second, selectionName }] })];
      handleCOTDMessage(reply('R_SET_COMBO_OF_THE_DAY', { items }));
    },
  ],
  [
    'a builder',
    'bbotd-selection-button',
    (selectionName) => {
      const { selections, ...rest } = builder('5', 2);
      setBuilders([{ ...rest, selections: selections.map((leg) => ({ ...leg, selectionName })) }]);
    },
  ],
  [
    'a player',
    'player-props-selection-button',
    (selectionName) => setPlayers(playerProp('9', { selectionName })),
  ],
])('%s can be pressed once it says what it stands for', (_, button, receive) => {
  receive('');
  showSections();
  expect(screen.getByTestId(button)).toBeDisabled();
  // The cards are mounted by now and listen to the stores, so this delivery needs act; the one
  // before the first render does not.
  act(() => receive('Iskra'));
  expect(screen.getByTestId(button)).toBeEnabled();
});

// The second press takes the legs off without a report, so two presses leave a single analytics
// call. Its odds of 4 and order number 7 are those of the builder record.
test.each([1, 2])('a builder of %i legs is chosen, reported once, and taken off', (legs) => {
  setBuilders([builder('5', legs)]);
  showSections();
  const button = () => screen.getByTestId('bbotd-selection-button');

  fireEvent.press(button());
  expect(slip()).toHaveLength(legs);
  expect(button()).toBeSelected();
  fireEvent.press(button());
  expect(slip()).toEqual([]);
  expect(logged('add_a_bbotd_bet')).toMatchObject([
    { args: ['add_a_bbotd_bet', { odds: 4, bet_name: 'Iskra - Grom', order_number: 7 }] },
  ]);
});

test("a long builder's details list all its legs, and go with their own card only", () => {
  const Cards = ({ ids }: { ids: string[] }) =>
    ids.map((id) => <BetBuilderOfTheDayItem key={id} itemId={id} />);
  // Items are keyed by id and the provider keeps its place, so a rerender with fewer ids unmounts
  // just the cards that were left out.
  const page = (...ids: string[]) => (
    <>
      <Cards ids={ids} />
      <ModalProvider />
    </>
  );
  showRows(page('5', '6'));
  expect(within(screen.getByTestId('bbotd-item-5')).queryByText('Szczegóły')).toBeNull();

  fireEvent.press(screen.getByText('+3 więcej'));
  expect(screen.queryByTestId('selection-stepper-item-has-more')).toBeNull();
  expect(screen.getAllByTestId('bbotd-selection-list')).toHaveLength(2 + 2 + 5);
  // The open details belong to builder 6. They stay when card 5 goes, and close when card 6 goes
  // too.
  screen.rerender(page('6'));
  expect(topModal()).toBe('bet-builder-of-the-day-details-modal');
  screen.rerender(page());
  expect(topModal()).toBeFalsy();
});

test("a combo's details follow its price, and offer nothing once it is withdrawn", () => {
  // One combo instead of the usual two, because getByTestId throws when several elements match.
  handleCOTDMessage(reply('R_SET_COMBO_OF_THE_DAY', { items: [combo('1')] }));
  showSections();
  fireEvent.press(screen.getByTestId('cotd-details-button'));
  act(() => void updateCombo(combo('1', {}, [2, 4])));
  // 2 × 4 is 8.00, found once on the card and once in the open details.
  expect(screen.getAllByText('8.00')).toHaveLength(2);

  act(() => void handleCOTDMessage(reply('R_DEACTIVATE_COMBO_OF_THE_DAY', { itemId: '1' })));
  // The card has left the list with its combo, so the button found here is the one in the details.
  // A press on it adds no legs and still closes them.
  fireEvent.press(screen.getByTestId('cotd-selection-button'));
  expect(slip()).toEqual([]);
  expect(topModal()).toBeFalsy();
});

test("a combo's details show whole the texts that its card cuts", () => {
  handleCOTDMessage(reply('R_SET_COMBO_OF_THE_DAY', { items: [combo('1')] }));
  showSections();
  fireEvent.press(screen.getByTestId('cotd-details-button'));
  // The provider is rendered after the lists, so the card's text is found before that of the
  // details.
  const [onCard, inDetails] = screen.getAllByTestId(`market-name-${eventId(1)}`);
  expect(onCard).toHaveProp('numberOfLines', 1);
  expect(inDetails).not.toHaveProp('numberOfLines');
});

test('a closed selection gives way to a button that opens the player, reported by his place', () => {
  setPlayers(playerProp('9', { active: false }));
  const router = showSections();
  expect(screen.getByTestId('first-name-label-text')).toHaveTextContent('Jan');
  expect(screen.queryByTestId('visitor-logo')).toBeNull();

  fireEvent.press(screen.getByTestId('player-props-see-offer-button'));
  // The player's id comes out of the marketId, the one field of the record that holds it.
  expect(router.mock.calls).toMatchObject([
    [{ params: { eventId: eventId(1), playerId: 'sr:player:7' } }],
  ]);
  // The 1 is his place in the row, counted from one; the record's orderNumber is 9.
  expect(logged('Player_')).toMatchObject([{ args: ['Player_1', { playerName: 'Nowak, Jan' }] }]);

  // The selection is active again but has no price: neither the odds nor the link to the offer is
  // shown. The search stays within the row, as other sections have buttons of their own.
  act(() => void setPlayers(playerProp('9', { odds: 0 })));
  expect(within(screen.getByTestId('player-props-list')).queryByRole('button')).toBeNull();
});
