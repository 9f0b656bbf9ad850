// oxfmt-ignore
import { recordRenders } from '@/event-items/testing/recordRenders'; // Before the renderer loads.
import { act, fireEvent, screen } from '@testing-library/react-native';
import { AccessibilityInfo } from 'react-native';
import { showRows } from '@/event-items/testing/showRows';
import { setBaseMarkets } from '@/offer/configuration';
import { dispatch, setFeedStatuses } from '@/offer/store';
import { market, name } from '@/offer/testing/records';
import { SkeletonLoaderProvider } from '@/ui/skeleton';
import { useFantasyStore } from '../feed/store';
import { FantasyPopularGrid } from '../landing/FantasyPopularGrid';
import { matchUp, receive } from '../testing/matchUps';
import { FantasyList } from './FantasyList';

/**
 * The market and the feed status have to name the same source: `priced` puts it on the odds, and
 * the setup before each test reports it as working.
 */
const SOURCE = { providerId: 'p1', subProviderId: 'a' };

/**
 * Market '1' is also the one base market configured before each test.
 */
const priced = (prices: number[]) => ({ markets: [market('1', prices, { oddsSource: SOURCE })] });

/**
 * The grid serves as the header, so one message to the store can reach a grid cell and a card in
 * the same render. The result of `showRows` is passed on, because the navigation test needs the
 * router in it.
 */
const show = () =>
  showRows(
    <SkeletonLoaderProvider>
      <FantasyList header={<FantasyPopularGrid />} />
    </SkeletonLoaderProvider>,
  );

beforeEach(() => {
  jest.useFakeTimers();
  // The store outlives a test, so match-ups or a search text from the one before would otherwise
  // still be there.
  useFantasyStore.setState(useFantasyStore.getInitialState());
  setBaseMarkets([{ marketId: '1', sportId: '1', active: true, orderNumber: 1 }]);
  dispatch(setFeedStatuses({ feedStatuses: [{ source: SOURCE, isOk: true }] }));
});
afterEach(() => jest.useRealTimers());

// One mounted list goes through its states in order: skeleton, failure, empty, one card, empty
// again, and empty because of a search. Each step builds on the store as the last one left it.
test('a silent feed can be asked again, an empty list says so, and a late answer still brings the cards', () => {
  show();
  expect(screen.getByTestId('fantasy-popular-list-skeleton')).toBeOnTheScreen();
  act(() => jest.advanceTimersByTime(8000));
  expect(screen.getByTestId('loading-failed')).toBeOnTheScreen();
  expect(screen.queryByTestId('fantasy-popular-grid-skeleton')).toBeNull();

  // An answer without items still counts as an answer, so the failure gives way to the empty view.
  act(() => void receive('R_FANTASY_EVENTS', { items: [] }));
  expect(screen.getByTestId('no-data-fantasy')).toBeOnTheScreen();
  act(() => void receive('R_FANTASY_EVENTS', { items: [matchUp(1)] }));
  expect(screen.getByTestId('fantasy-list-event-action_CLASSICS')).toBeOnTheScreen();
  const closed = { matchInfo: { eventStatus: 'ENDED' as const } };
  // No new list is sent here: the changed status alone takes the card away.
  act(() => void receive('R_UPDATE_FANTASY_EVENT', { item: matchUp(1, closed).event }));
  expect(screen.getByTestId('no-data-fantasy')).toBeOnTheScreen();
  // Spied on only now, so the single expected call belongs to the search and not to the steps
  // before it.
  const say = jest.spyOn(AccessibilityInfo, 'announceForAccessibility').mockReturnValue();
  act(() => useFantasyStore.getState().setSearchText('nobody'));
  expect(screen.getByTestId('no-filtered-data-fantasy')).toBeOnTheScreen();
  expect(say.mock.calls).toEqual([['Brak pasujących wydarzeń']]);
});

// Guards how far a price change spreads. All three match-ups stand in the grid and in the list,
// and the update is for the second.
test('one price renders one button: no card, no cell, no list', () => {
  const items = [1, 2, 3].map((number) => matchUp(number, priced([2, 3, 4])));
  receive('R_FANTASY_EVENTS', { items });
  receive('R_FANTASY_GRID', { grid: { CLASSICS: items.map(({ event }) => event) } });
  show();

  // Only the third price moves, from 4 to 4.2. The buttons of 2 and 3 must therefore stay
  // untouched.
  const item = matchUp(2, priced([2, 3, 4.2])).event;
  const rendered = recordRenders(() => act(() => void receive('R_UPDATE_FANTASY_EVENT', { item })));
  // `FantasyListItem` is expected because it selects the whole item from the store. The pattern
  // also covers the card, the cells and the list, so a render of one of those makes the comparison
  // fail.
  expect(
    rendered.filter((one) => /Fantasy|Card|Cell|Column|Sides|List|EventItem/.test(one)),
  ).toEqual(['FantasyListItem', 'EventItemOddsButton']);
  expect(screen.getByText('4.20')).toBeOnTheScreen();
});

// With 200 match-ups and five rows rendered at first, 20 leaves room for the list to add a few
// more, but not for all.
test('a long list renders only its first cards', () => {
  receive('R_FANTASY_EVENTS', { items: Array.from({ length: 200 }, (_, index) => matchUp(index)) });
  show();
  expect(screen.getAllByTestId(/^fantasy-list-event-action/).length).toBeLessThan(20);
});

test.each([
  ['DERBY', 'Łódź vs. Wola', '/fantasy/derby/lodz_wola'],
  ['PLAYERS', '?', '/fantasy/players/-'],
  ['UNKNOWN', '', '/fantasy/classics/-'],
])('a card of %s named "%s" opens its page', (category, title, path) => {
  const fixture = { eventName: name(title) };
  receive('R_FANTASY_EVENTS', { items: [matchUp(1, { fixture }, category)] });
  // The name becomes part of the path: "Łódź vs. Wola" gives `lodz_wola`, while "?" and an empty
  // name leave nothing usable and give `-`. A category that is not known opens as classics. The
  // event id is escaped, so `#` turns into `%23` and `:` into `%3A`.
  const router = show();
  fireEvent.press(screen.getByTestId(/^fantasy-list-event-action/));
  expect(router).toHaveBeenCalledWith({ path: `${path}/of%23op%3Amatch%3A1` });
});
