/*
 * Renders a player's page from records in the store and reads back the titles, the names and the
 * open state of its cards. `show` mounts the page with a fixed dictionary of types, and later
 * steps change the favourites or push a new item to see the page follow. The last test turns to
 * the event's own screen, which shares the store entry with the player's page.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { useFavouritesStore } from '@/favourites';
import type { MarketRecord } from '@/offer/records';
import { dispatch, pushEventItem, store } from '@/offer/store';
import { eventId, item } from '@/offer/testing/records';
import { getEventMarketsMainInformationSelector } from '../lines/eventSelectors';
import { EventMarkets } from '../list/EventMarkets';
import { line, marketType } from '../testing/lines';
import { showMarkets } from '../testing/showMarkets';
import { AdvancedPlayerPropsMarkets } from './AdvancedPlayerPropsMarkets';

const PLAYER = 'sr:player:7';
const SCORER = { renderingStrategy: 'goalScorer', advancedPlayerTab: 'goals' } as const;

/**
 * Three scorer types with a common tab, which can therefore share a card, and one type of totals.
 * The name of the latter loses both placeholders and appears as "Strzały".
 */
const TYPES = [
  ...['40', '41', '42'].map((id) => marketType(id, SCORER)),
  { ...marketType('236'), lc: { pl: '{player} - strzały {total}' } },
];

/**
 * One selection by default, which lets the type join a shared card; two names keep it out.
 */
const scorer = (type: string, names = ['Nowak']) => line(type, {}, { names });
/**
 * `shots('0.5', 'Over')` is a line at 0.5 with the one selection "Over 0.5".
 */
const shots = (total: string, ...sides: string[]) =>
  line('236', { total }, { names: sides.map((side) => `${side} ${total}`) });

const texts = (found: { props: { children?: unknown } }[]) =>
  found.map(({ props }) => props.children);
const titles = () => texts(screen.queryAllByTestId('marketName'));
// A screen reader hears them from the buttons only.
const names = (beginning: RegExp) =>
  texts(screen.queryAllByText(beginning, { includeHiddenElements: true }));
const rows = () => names(/^(Over|Under) /);

/**
 * `playerId` is whose markets the store holds. The page itself is for `PLAYER` in each case, so
 * another id makes it wait.
 */
function show(markets: MarketRecord[], playerId = PLAYER, options: object = {}) {
  showMarkets(
    <AdvancedPlayerPropsMarkets
      eventId={eventId(1)}
      playerId={PLAYER}
      onClose={() => {}}
      {...options}
    />,
    { ...item(1, { markets }), playerId },
    TYPES,
  );
}

// The pins are in a store that outlives a test, and they change the order of the cards.
beforeEach(() => useFavouritesStore.setState({ marketIds: [] }));

test('scorer types of one selection share a card at the place of the first; a pinned type leads', () => {
  // Types 40 and 41 merge where 40 stands. Type 42 has two selections and gets its own card, and 9
  // is not in the dictionary, so it gets none.
  show([scorer('40'), shots('0.5', 'Over'), scorer('42', ['Yes', 'No']), scorer('41'), line('9')]);
  expect(titles()).toEqual(['Gole', 'Strzały', 'Typ 42']);
  expect(names(/^Market /)).toEqual(['Market 40', 'Market 41']);

  act(() => useFavouritesStore.getState().addMarketId('236'));
  expect(titles()).toEqual(['Strzały', 'Gole', 'Typ 42']);
});

test('the cards asked for start open, and the pinned ones before them', () => {
  useFavouritesStore.setState({ marketIds: ['236'] });
  show([scorer('40'), scorer('41'), shots('0.5', 'Over'), line('42')], PLAYER, {
    initOpenMarketsNumber: 1,
  });
  // One pinned card and the one asked for start open, which leaves just the third of the three
  // closed.
  expect(titles()).toEqual(['Strzały', 'Gole', 'Typ 42']);
  expect(rows()).toEqual(['Over 0.5']);
  expect(names(/^Market /)).toContain('Market 41');
  expect(screen.getAllByRole('button', { expanded: false })).toHaveLength(1);
});

test('totals start on their overs, and a tab without rows leaves the way back', () => {
  show([shots('0.5', 'Over'), shots('1.5', 'Over')]);
  expect(rows()).toEqual(['Over 0.5', 'Over 1.5']);
  // There are no unders, yet the card stays because the overs still count, and with it the tab
  // that leads back.
  fireEvent.press(screen.getByText('Poniżej'));
  expect(rows()).toEqual([]);
  fireEvent.press(screen.getByText('Powyżej'));
  expect(rows()).toHaveLength(2);
});

test("another player's markets are not shown while his own are awaited", () => {
  show([shots('3.5', 'Over', 'Under')], 'sr:player:8');
  expect(titles()).toEqual([]);

  // The same event, now with his id on it, ends the waiting.
  const own = item(1, { markets: [shots('0.5', 'Under')] });
  act(() => dispatch(pushEventItem({ ...own, playerId: PLAYER })));
  expect(rows()).toEqual(['Under 0.5']);
});

test("an event's screen takes a player's markets neither for its offer nor for its end", () => {
  const his = (...markets: MarketRecord[]) => ({ ...item(1, { markets }), playerId: PLAYER });
  const markets = <EventMarkets eventId={eventId(1)} showFilters={false} scrollEnabled={false} />;
  showMarkets(markets, his(line('9')), [marketType('9')]);
  expect(titles()).toEqual([]);

  // His only market is closed, which must not count as the end of the match.
  act(() => dispatch(pushEventItem(his(line('9', {}, { state: 'CLOSED' })))));
  const main = getEventMarketsMainInformationSelector(store.getState(), eventId(1), 'pl');
  expect(main?.isClose).toBe(false);

  // An item without a player's id is the event's own offer, so its market appears.
  act(() => dispatch(pushEventItem(item(1, { markets: [line('9')] }))));
  expect(titles()).toEqual(['Market 9']);
});
