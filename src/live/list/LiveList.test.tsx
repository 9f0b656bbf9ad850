// oxfmt-ignore
import { recordRenders } from '@/event-items/testing/recordRenders'; // Before the renderer loads.
import { act, fireEvent, screen, within } from '@testing-library/react-native';
import { betSlipRefIdsSelector, initialBetSlipState, useBetSlipStore } from '@/betslip/model';
import { showRows } from '@/event-items/testing/showRows';
import { useFavouritesStore } from '@/favourites';
import { getQueryClient } from '@/kit/query';
import type { EventState, LiveListAction, MarketFacts } from '@/offer/live-list';
import { MARKET_TYPES_KEY, type MarketType } from '@/offer/market-types';
import { eventId, marketType } from '@/offer/testing/records';
import { RefreshControlProvider } from '@/ui/scroll';
import { LiveEventTabsProvider } from '../sport-tabs/LiveEventTabsProvider';
import { goals, liveEvent, marketsOf, states, winner } from '../testing/liveEvents';
import { LiveList } from './LiveList';
import { useLiveListStore } from './liveListStore';

/**
 * Building blocks of React Native that are dropped from the recorded names, so the expected lists
 * don't depend on how it nests them.
 */
const PRIMITIVES = ['Pressable', 'PressabilityDebugView', 'View', 'Text', 'TextImpl'];
/**
 * The starting point for the update test, whose changes each replace a part of it.
 */
const MATCH = { time: '30:00', homeScore: 0, awayScore: 0 };

/**
 * Numbers the selections upwards from the first id: named(12, 'Over {total}', 'Under {total}')
 * gives 12 for Over and 13 for Under.
 */
const named = (firstId: number, ...names: string[]): MarketType['selections'] =>
  Object.fromEntries(
    names.map((name, at) => [firstId + at, { name, lc: {}, alternativeNames: {} }]),
  );

/**
 * Types 1 and 2 differ only in letter case and hyphen, which the test on equal names needs.
 */
const DICTIONARY = new Map([
  [
    '1',
    marketType({ n: 'Match winner', selections: named(1, '{competitor1}', 'X', '{competitor2}') }),
  ],
  ['2', marketType({ n: 'match-Winner' })],
  [
    '18',
    marketType({ n: 'Goals {total}', selections: named(12, 'Over {total}', 'Under {total}') }),
  ],
]);

/**
 * Feeds the store as the server would and lets React finish drawing before the test goes on. A
 * null event is used with delete.
 */
const receive = (action: LiveListAction, events: Record<number, EventState | null>) =>
  act(() => useLiveListStore.getState()[action](states(events)));

/**
 * The names of the components that a change draws, in the order recorded.
 */
const renderedBy = (change: () => void) =>
  recordRenders(change).filter((name) => !PRIMITIVES.includes(name));

/**
 * Keeps a query within one card, since the cards share their test ids.
 */
const card = (number: number) => within(screen.getByTestId(`event_live_${eventId(number)}`));
const slip = () => betSlipRefIdsSelector(useBetSlipStore.getState());
const bar = () => screen.getByTestId('active-market-header');
const step = (way: string) => fireEvent.press(screen.getByTestId(`base-market-total-${way}`));

/**
 * Starts the list empty and then sends it the events. The returned router is a mock that shows
 * whether a card was opened.
 */
function showList(events: Record<number, EventState>) {
  const router = showRows(
    <RefreshControlProvider>
      <LiveEventTabsProvider>
        <LiveList />
      </LiveEventTabsProvider>
    </RefreshControlProvider>,
  );
  receive('set', events);
  // Fake timers stand still by themselves, so a second is run by hand for what the first render
  // has scheduled.
  act(() => jest.advanceTimersByTime(1000));
  return router;
}

// The stores and the query cache outlive a test, so what one test picks, marks or folds would
// otherwise reach the next.
beforeEach(() => {
  jest.useFakeTimers();
  // Puts the market types straight into the cache, so the names are there at the first render.
  getQueryClient().setQueryData([MARKET_TYPES_KEY], DICTIONARY);
  useBetSlipStore.setState(initialBetSlipState);
  useFavouritesStore.setState({ liveEvents: [] });
  useLiveListStore.getState().clear();
});
afterEach(() => {
  getQueryClient().clear();
  jest.useRealTimers();
});

test('one price renders one button, a goal its column, a new minute the clock, a new second nothing', () => {
  showList({ 1: liveEvent(), 2: liveEvent({ match: MATCH }), 3: liveEvent() });
  // Changes the middle one of three cards, so that a neighbour drawn along with it would show up
  // in the names.
  const update = (change: EventState) => renderedBy(() => receive('update', { 2: change }));

  // The comparison is exact: one component more, such as the whole card, fails the test.
  expect(update({ markets: marketsOf(winner(3.5)) })).toEqual([
    'LiveListMiniatureSelection',
    'OddsButton',
    // It tells a screen reader the price.
    'BasePressable',
    'PriceText',
    'MarkArrow',
    'ChangeOddsArrow',
    'MarkEdge',
  ]);
  expect(card(2).getByText('3.50')).toBeOnTheScreen();

  // From 30:00 to 30:10 the minute stays the same, so nothing may be drawn; 31:00 then reaches the
  // clock.
  expect(update({ match: { time: '30:10' } })).toEqual([]);
  expect(update({ match: { time: '31:00' } })).toEqual(['LiveListMiniatureStatus', 'LiveBadge']);
  // Column stands here once, because the away side has not changed.
  expect(update({ match: { homeScore: 1 } })).toEqual([
    'LiveListMiniatureScore',
    'ScoreBlock',
    'Column',
    'EventBaseScore',
  ]);
});

test('a new list and a match that leaves draw no piece of the cards that stay', () => {
  showList({ 1: liveEvent(), 2: liveEvent(), 3: liveEvent() });
  // The second list has equal values in new objects, so a comparison by reference alone would draw
  // the cards again. Then event 3 ends and leaves two cards.
  const rendered = [
    ...renderedBy(() => receive('set', { 1: liveEvent(), 2: liveEvent(), 3: liveEvent() })),
    ...renderedBy(() => receive('update', { 3: { event: { eventStatus: 'ENDED' } } })),
  ];
  expect(screen.getAllByTestId(/^event_live_/)).toHaveLength(2);
  // The list around the cards may draw again; the pattern looks just at the cards and their
  // pieces.
  expect(rendered.filter((name) => /^(Card|LiveListMiniature.+|OddsButton)$/.test(name))).toEqual(
    [],
  );
});

test('a price goes on the slip, the star marks the event, and only the card itself opens it', () => {
  const router = showList({ 1: liveEvent(), 2: liveEvent() });
  const rendered = renderedBy(() => fireEvent.press(card(2).getByTestId('selection.winner.3')));
  // Of the six price buttons on the two cards, just the pressed one may draw.
  expect(rendered.filter((name) => name === 'OddsButton')).toHaveLength(1);
  expect(slip()).toEqual([`${eventId(2)}.winner.3`]);

  fireEvent.press(card(2).getByTestId('favouriteLiveEventIcon'));
  expect(useFavouritesStore.getState().liveEvents).toEqual([
    { id: eventId(2), sportId: '1', competitionId: 'league' },
  ]);
  // Checked before the card is pressed, to prove that neither the price nor the star has opened
  // it.
  expect(router).not.toHaveBeenCalled();

  fireEvent.press(card(2).getByText('Grom'));
  expect(router.mock.calls).toMatchObject([[{ params: { liveEventId: eventId(2) } }]]);
});

test('whoever taps again because a busy phone shows nothing has picked and marked it once', () => {
  showList({ 1: liveEvent(), 2: liveEvent() });
  // One act around all the presses holds back the drawing between them, so later taps meet the
  // buttons as they were before the first.
  const tapInOneGo = (...ids: string[]) =>
    act(() => ids.forEach((id) => fireEvent.press(card(2).getByTestId(id))));

  // Selection 3 takes the place of 1, and its second tap must not take it off again.
  tapInOneGo('selection.winner.1', 'selection.winner.3', 'selection.winner.3');
  expect(slip()).toEqual([`${eventId(2)}.winner.3`]);
  // Both taps mean removal. If each one simply toggled, the second would put the selection back.
  tapInOneGo('selection.winner.3', 'selection.winner.3');
  expect(slip()).toEqual([]);

  tapInOneGo('favouriteLiveEventIcon', 'favouriteLiveEventIcon');
  expect(useFavouritesStore.getState().liveEvents).toHaveLength(1);
});

test('types of one name are one market, and a single market cannot be picked', () => {
  // The two events use types 1 and 2. They must share one bar entry, and the card with type 2 must
  // still show its three prices.
  showList({ 1: liveEvent(), 2: liveEvent({ markets: [winner(3, { marketTypeId: '2' })] }) });
  expect(bar()).toHaveTextContent('Match winner1X2');
  // With one market there is nothing to choose, so the bar offers no button.
  expect(within(bar()).queryByRole('button')).toBeNull();
  expect(card(2).getAllByTestId(/^selection\./)).toHaveLength(3);
});

test('market and line hold while the list offers them; else the first and the smallest do', () => {
  const withLines = (...lines: string[]) => liveEvent({ markets: lines.map(goals) });
  // The lines on offer are 0.5, 2.5 and 10.5, spread over two events.
  showList({ 1: withLines('10.5', '0.5'), 2: withLines('2.5') });
  expect(bar()).toHaveTextContent('GoalsUnder 0.5Over 0.5');
  // At 0.5 there is nothing smaller, so the first step changes nothing. The next goes to 2.5;
  // sorted as text it would land on 10.5.
  step('decrease');
  step('increase');
  expect(bar()).toHaveTextContent('GoalsUnder 2.5Over 2.5');
  // Event 1 has no line of 2.5, so its card shows a button in place of prices.
  expect(card(1).getByTestId('betNowButton')).toBeOnTheScreen();

  // Match winner is now on offer too, but the chosen market and line stay.
  receive('set', { 1: withLines('10.5', '0.5'), 2: withLines('2.5'), 3: liveEvent() });
  expect(bar()).toHaveTextContent('GoalsUnder 2.5Over 2.5');
  receive('delete', { 2: null });
  expect(bar()).toHaveTextContent('GoalsUnder 0.5Over 0.5');
  receive('delete', { 1: null });
  expect(bar()).toHaveTextContent('Match winner1X2');
});

test('a selection that a market comes without keeps its column, on its card and in the bar', () => {
  // Changes the market it is given, so each call needs a fresh one. The ids are rebuilt from the
  // data to keep the two in step.
  const without = (id: string, market: MarketFacts) => {
    market.selections!.data.delete(id);
    market.selections!.ids = [...market.selections!.data.keys()];
    return market;
  };
  // Reads the buttons from left to right, with 'locked' for one that shows no price.
  const prices = (number: number) =>
    card(number)
      .getAllByTestId(/^selection\./)
      .map((button) => within(button).queryByTestId('odds')?.props.children ?? 'locked');

  showList({ 1: liveEvent({ markets: [without('1', winner())] }) });
  expect(prices(1)).toEqual(['locked', '3.00', '4.00']);

  // Under, selection 13, stands in the first column. Event 2 lacks it, so its first column is
  // locked and 1.50 stays under Over.
  receive('set', {
    1: liveEvent({ markets: [goals('2.5')] }),
    2: liveEvent({ markets: [without('13', goals('2.5'))] }),
  });
  expect(bar()).toHaveTextContent('GoalsUnder 2.5Over 2.5');
  expect([prices(1), prices(2)]).toEqual([
    ['2.50', '1.50'],
    ['locked', '1.50'],
  ]);
});

test('a folded competition stays folded through a new list; an empty answer says so at once', () => {
  showList({ 1: liveEvent() });
  fireEvent.press(screen.getByTestId('EventBaseGroupHeader.Press'));
  // Event 2 is new to the folded competition and must be hidden with it; unfolding then shows
  // both.
  receive('set', { 1: liveEvent(), 2: liveEvent() });
  expect(screen.queryAllByTestId(/^event_live_/)).toEqual([]);
  fireEvent.press(screen.getByTestId('EventBaseGroupHeader.Press'));
  expect(screen.getAllByTestId(/^event_live_/)).toHaveLength(2);

  // No timer is run after the empty list, so the message must not wait for one.
  receive('set', {});
  expect(screen.getByText('Brak wydarzeń na żywo')).toBeOnTheScreen();
});
