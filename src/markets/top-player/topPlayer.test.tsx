// oxfmt-ignore
import { recordRenders } from '@/event-items/testing/recordRenders'; // Before the renderer loads.
import { act, fireEvent, screen, within } from '@testing-library/react-native';
import { cloneElement, isValidElement } from 'react';
import { View } from 'react-native';
import { FEATURES, useFeaturesStore } from '@/app/flags';
import { betSlipRefIdsSelector, useBetSlipStore } from '@/betslip/model';
import { clearModals, ModalEntryContext, useModalsStore } from '@/kit/modals';
import { useEventsDataStore } from '@/offer/events-data';
import type { MarketRecord } from '@/offer/records';
import { dispatch, pushEventItem, removeEventItem } from '@/offer/store';
import { eventId, item, name } from '@/offer/testing/records';
import { EventMarkets } from '../list/EventMarkets';
import { line, marketType } from '../testing/lines';
import { PARTS_OF_A_BUTTON, receiveMarkets, showMarkets } from '../testing/showMarkets';

const EVENT = eventId(1);

const explained = (description: string) => ({ tooltip: { name: '', description } });
/**
 * 235 and 240 share the goals tab, so a test can tell a tab's first market from the shown one. 238
 * has no tooltip, which leaves its tab without an explanation.
 */
const TYPES = [
  { ...marketType('235', { advancedPlayerTab: 'goals' }), ...explained('Any goal') },
  { ...marketType('236', { advancedPlayerTab: 'shots' }), ...explained('Any shot') },
  marketType('238', { advancedPlayerTab: 'cards' }),
  { ...marketType('240', { advancedPlayerTab: 'goals' }), ...explained('Many goals') },
];

/**
 * Order by shown name differs from order by surname: Adam Mazur comes before Filip Baran, though
 * Baran comes before Mazur. Only Tiago plays for the second team.
 */
const PLAYERS = [
  { id: 'nowak', name: name('Nowak, Jan'), competitorId: 'c1' },
  { id: 'baran', name: name('Baran, Filip'), competitorId: 'c1' },
  { id: 'mazur', name: name('Mazur, Adam'), competitorId: 'c1' },
  { id: 'visser', name: name('Visser, Abel'), competitorId: 'c1' },
  { id: 'tiago', name: name('Tiago'), competitorId: 'c2' },
];

/**
 * One market for all scorers, with the player's id as the selection's id. The selection "nobody"
 * is the one that is no player.
 */
const scorers = (prices: Record<string, number>) =>
  line('235', undefined, {
    name: name('Scores'),
    selections: Object.entries(prices).map(([id, price]) => ({
      id,
      price,
      isActive: true,
      isPlayer: id !== 'nobody',
    })),
  });
/**
 * A line of its own for each total, with two selections, so every call adds a pair of buttons.
 */
const shots = (player: string, total = '1') =>
  line('236', { player, total }, { names: [`Over ${total}`, `Under ${total}`] });
/**
 * A single market with one selection for each name.
 */
const cards = (player: string, ...names: string[]) => line('238', { player }, { names });
const closed = (market: MarketRecord): MarketRecord => ({ ...market, state: 'CLOSED' });

const FIVE_NAMES = ['a', 'b', 'c', 'd', 'e'];
/**
 * By price: nobody 1.5, nowak 2, tiago 3, baran 4. The lowest price is no player's, so the
 * likeliest scorer is Nowak.
 */
const SCORERS = scorers({ nobody: 1.5, baran: 4, nowak: 2, tiago: 3 });
/**
 * Four pairs make eight buttons, one pair more than the block shows.
 */
const FOUR_SHOTS = ['1', '2', '3', '4'].map((total) => shots('nowak', total));

/** The bodies of the open modals, outside every event's providers as in the app. */
function Modals() {
  return useModalsStore((state) => state.modals).map((entry) => (
    <ModalEntryContext key={entry.id} value={entry}>
      {isValidElement(entry.body) && cloneElement(entry.body)}
    </ModalEntryContext>
  ));
}

const marketsOf = (id: string) => (
  <View testID={id}>
    <EventMarkets eventId={id} showFilters={false} scrollEnabled={false} />
  </View>
);

/**
 * The order number is the index, so markets stand in the order in which a test lists them. The
 * numbered records are returned for a test to send again, changed or closed, without moving them.
 * The second event's block is mounted from the start, before that event has any data.
 */
function show(markets: MarketRecord[], players = PLAYERS) {
  const ordered = markets.map((market, index) => ({ ...market, orderNumber: index }));
  showMarkets(
    <>
      {marketsOf(EVENT)}
      {marketsOf(eventId(2))}
      <Modals />
    </>,
    item(1, { markets: ordered, fixture: { players } }),
    TYPES,
  );
  return ordered;
}

type Area = ReturnType<typeof within>;
const block = (id = EVENT) => within(screen.getByTestId(id));
const modal = (kind: string) => within(screen.getByTestId(`top-player-${kind}-modal`));
const press = (area: Area, testID: string) => fireEvent.press(area.getByTestId(testID));
/**
 * The label may be under either prop, depending on the component that was found.
 */
const labelOf = ({ props }: { props: Record<string, string> }) =>
  props.accessibilityLabel ?? props['aria-label'];
/**
 * Labels of the buttons in the order of the screen, such as "Over 1: 2.00", so one comparison
 * checks names, prices and order.
 */
const prices = (area: Area) => area.queryAllByTestId(/OddsButton\./).map(labelOf);
/**
 * The picker's label begins with the player's name; what follows the dash is cut off.
 */
const shownPlayer = (id?: string) =>
  labelOf(block(id).getByTestId('top-player-picker'))?.split(' – ')[0];
const onSlip = () => betSlipRefIdsSelector(useBetSlipStore.getState());

function pick(player: string) {
  fireEvent.press(modal('picker').getByText(player));
}

// Modals and the second event live in stores that outlast a test, so they are cleared before the
// next one.
beforeEach(() => {
  jest.useFakeTimers();
  clearModals();
  dispatch(removeEventItem(eventId(2)));
});
afterEach(() => jest.useRealTimers());

// Nobody at 1.50 is passed over for Nowak at 2.00. After the update Tiago at 3.00 is likelier than
// Nowak at 5.00, yet the block stays.
test('one block starts on the likeliest scorer, and stays with him when the prices move', () => {
  show([SCORERS, shots('baran'), shots('nowak')]);
  expect(prices(block())).toEqual(['Scores: 2.00']);

  // The order number is given again because this record is built anew and did not go through show.
  receiveMarkets({ ...scorers({ nobody: 1.5, baran: 4, nowak: 5, tiago: 3 }), orderNumber: 0 });
  expect([shownPlayer(), ...prices(block())]).toEqual(['Jan Nowak', 'Scores: 5.00']);
  // The slip's id joins event, market and selection, and for a scorer the selection is the player.
  press(block(), 'marketSelectionRowOddsButton.nowak');
  expect(onSlip()).toEqual([`${EVENT}.${SCORERS.id}.nowak`]);
});

test('without scorers it starts on the first player by name; without a squad there is none', () => {
  show([shots('baran'), shots('mazur')]);
  expect(shownPlayer()).toBe('Adam Mazur');

  // The next show then mounts a new block, which has no player kept from the first half.
  screen.unmount();
  show([shots('baran')], []);
  expect(block().queryByTestId('advanced-player-rendering-strategy')).toBeNull();
});

test('a changed price renders its one button, in the block and in the modal', () => {
  const markets = show(FOUR_SHOTS);
  press(block(), 'top-player-show-more');
  // Only the first selection gets a new object; the others keep theirs, so a render of their
  // buttons would be a needless one. The filter drops the inner parts of a button and leaves
  // OddsButton itself to be counted.
  function renderedBy(market: MarketRecord) {
    const selections = market.selections.map((old, at) => (at ? old : { ...old, price: 2.55 }));
    const rendered = recordRenders(() => receiveMarkets({ ...market, selections }));
    return rendered.filter((part) => part === 'OddsButton' || !PARTS_OF_A_BUTTON.test(part));
  }
  const ONE_BUTTON = ['MarketOddsButton', 'OddsButton'];

  // The block shows the first three lines, the modal all four.
  expect(renderedBy(markets[3]!).sort()).toEqual(ONE_BUTTON);
  // The first line is in the block and in the modal. With the modal closed, its new price has just
  // one button to render.
  press(modal('markets'), 'modal-header-close-button');
  expect(renderedBy(markets[0]!).sort()).toEqual(ONE_BUTTON);
  expect(prices(block())[0]).toBe('Over 1: 2.55');
});

// Three lines of two fill the block with six buttons, and a fourth brings "show more". Five
// selections in one market of type 236 are all shown without it, while type 238 with the same five
// names has it. In the last row Nowak's scorer button and his pair make three.
test.each<[string, MarketRecord[], buttons: number, hasMore: boolean]>([
  ['three pairs', FOUR_SHOTS.slice(1), 6, false],
  ['four pairs', FOUR_SHOTS, 6, true],
  ['an odd selection', [line('236', { player: 'nowak' }, { names: FIVE_NAMES })], 5, false],
  ['one long market', [cards('nowak', ...FIVE_NAMES)], 5, true],
  ["a scorer's own goal line", [SCORERS, line('240', { player: 'nowak' })], 3, false],
])('%s', (_, markets, buttons, hasMore) => {
  show(markets);
  expect(prices(block())).toHaveLength(buttons);
  expect(block().queryAllByTestId('top-player-show-more')).toHaveLength(Number(hasMore));
});

// Nowak at 2 and Baran at 4 lead by price; Abel and Adam follow by name. The stranger has a market
// but is not in the squad, so he is left out, and Tiago is under the other team.
test('the picker lists a team: scorers by price, then the others by name', () => {
  show([SCORERS, shots('mazur'), shots('visser'), shots('stranger')]);
  press(block(), 'top-player-picker');
  const listed = () => modal('picker').getAllByRole('radio');
  const expected = ['Jan Nowak', 'Filip Baran', 'Abel Visser', 'Adam Mazur'];
  expect(listed()).toHaveLength(expected.length);
  listed().forEach((row, index) => expect(row).toHaveTextContent(expected[index]!));
  expect(listed()[0]).toBeChecked();

  press(modal('picker'), 'badge-tab-c2');
  pick('Tiago');
  expect([shownPlayer(), ...prices(block())]).toEqual(['Tiago', 'Scores: 3.00']);

  // Opened again, the picker starts on the team of the player now chosen, where Tiago is alone.
  press(block(), 'top-player-picker');
  expect(listed()).toHaveLength(1);
});

// Baran has a goals and a shots tab. Closing goals moves the block to his shots; closing both
// leaves him with a notice, although Nowak still has an open market.
test('the chosen player outlives his tabs, and the type at which the block stood', () => {
  const [goals, baranShots] = show([SCORERS, shots('baran'), shots('nowak')]);
  press(block(), 'top-player-picker');
  pick('Filip Baran');

  receiveMarkets(closed(goals!));
  expect([shownPlayer(), ...prices(block())]).toEqual([
    'Filip Baran',
    'Over 1: 2.00',
    'Under 1: 3.00',
  ]);
  // A tab that comes back does not take the list from under the finger.
  receiveMarkets(goals!);
  // Two buttons are still the shots pair; the goals tab would show one.
  expect(prices(block())).toHaveLength(2);

  receiveMarkets(closed(goals!), closed(baranShots!));
  expect(block().getByTestId('top-player-no-offer')).toBeOnTheScreen();
});

// Choosing cards in the modal leaves the block at its six shots buttons, and choosing Tiago there
// leaves it on Nowak.
test("the modal's tab and player are its own", () => {
  const markets = show([...FOUR_SHOTS, cards('nowak', 'Booked'), cards('tiago', 'Sent off')]);
  press(block(), 'top-player-show-more');
  expect(prices(modal('markets'))).toHaveLength(8);
  press(modal('markets'), 'top-player-tab-cards');
  expect([prices(modal('markets')), prices(block()).length]).toEqual([['Booked: 2.00'], 6]);

  // The first five are all of Nowak's markets. With them closed the modal has nothing for him and
  // offers the way to other players, where Tiago's card market is still open.
  receiveMarkets(...markets.slice(0, 5).map(closed));
  fireEvent.press(modal('markets').getByText('Sprawdź innych zawodników'));
  press(modal('picker'), 'badge-tab-c2');
  pick('Tiago');
  expect([prices(modal('markets')), shownPlayer()]).toEqual([['Sent off: 2.00'], 'Jan Nowak']);
});

test('two events each show and bet their own players, and take only their own modal away', () => {
  show(FOUR_SHOTS);
  const theirs = ['1', '2', '3', '4'].map((total) => shots('tiago', total));
  // The suffix sets these market ids apart from the helper's own, so the id on the slip proves
  // which event's market was bet.
  const markets = theirs.map((market) => ({ ...market, id: `${market.id}#other` }));
  const other = item(2, { markets, fixture: { players: PLAYERS } });
  act(() => {
    dispatch(pushEventItem(other));
    useEventsDataStore.getState().pushEventData(other.event);
  });
  expect([shownPlayer(), shownPlayer(other.id)]).toEqual(['Jan Nowak', 'Tiago']);

  press(block(other.id), 'top-player-show-more');
  // The open modal belongs to the other event, so it must survive this removal and still take a
  // bet.
  act(() => dispatch(removeEventItem(EVENT)));
  fireEvent.press(modal('markets').getByLabelText('Over 4: 2.00'));
  expect(onSlip()).toEqual([`${other.id}.${markets[3]!.id}.1`]);

  // Now its own event goes, and the modal with it.
  act(() => dispatch(removeEventItem(other.id)));
  expect(useModalsStore.getState().modals).toEqual([]);
});

// The block shows Nowak, so the tooltip opens on his market, 235, although 240 stands first among
// the goals. No tab is selected until one is pressed; then the tab's first market is explained.
// The cards tab is there although only Mazur has cards.
test("the tooltip starts on the shown market and has the whole event's tabs", () => {
  show([line('240', { player: 'baran' }), SCORERS, shots('tiago'), cards('mazur', 'Booked')]);
  expect(screen.queryByTestId('marketTooltipTrigger')).toBeNull();
  act(() => useFeaturesStore.setState({ features: { [FEATURES.MARKET_TOOLTIP_ENABLED]: 'true' } }));

  // The HTML renderer warns of too many updates while the clock stands.
  act(() => jest.advanceTimersByTime(1000));
  press(block(), 'marketTooltipTrigger');
  const explanation = () => screen.queryByTestId('topPlayerTooltipModalContent');
  expect(explanation()).toHaveTextContent('Any goal');
  expect(modal('tooltip').queryByRole('tab', { selected: true })).toBeNull();

  act(() => jest.advanceTimersByTime(1000));
  press(modal('tooltip'), 'top-player-tab-goals');
  expect(explanation()).toHaveTextContent('Many goals');
  press(modal('tooltip'), 'top-player-tab-cards');
  expect(explanation()).toBeNull();
});
