// oxfmt-ignore
import { recordRenders } from '@/event-items/testing/recordRenders'; // Before the renderer loads.
import { act, fireEvent, screen } from '@testing-library/react-native';
import { AccessibilityInfo } from 'react-native';
import { FEATURES, useFeaturesStore } from '@/app/flags';
import { betSlipRefIdsSelector, useBetBuilderStore, useBetSlipStore } from '@/betslip/model';
import { setMarketFilters } from '@/offer/configuration';
import type { MarketRecord, SelectionRecord } from '@/offer/records';
import { dispatch, pushEventItem } from '@/offer/store';
import { eventId, item, name } from '@/offer/testing/records';
import { WebView } from '@/ui/web-view';
import { useSearchMarketsStore } from '../filters/searchStore';
import { line, marketType } from '../testing/lines';
import { PARTS_OF_A_BUTTON, receiveMarkets, showMarkets } from '../testing/showMarkets';
import { EventMarkets } from './EventMarkets';

const EVENT = eventId(1);

/**
 * Types 60 and 61 name each other in `groupedMarkets`, so their markets share one card with tabs.
 */
const TYPES = [
  marketType('1'),
  marketType('16', { renderingStrategy: 'handicap' }, { 1: '{competitor1}', 2: '{competitor2}' }),
  marketType('18', { renderingStrategy: 'totals' }),
  marketType('19', { renderingStrategy: 'goals' }),
  marketType('40', { renderingStrategy: 'goalScorer' }),
  marketType('41', { renderingStrategy: 'scoreSlider' }, { 1: '', 2: '', 3: '', 4: 'Other' }),
  marketType('60', { groupedMarkets: '60, 61' }),
  marketType('61', { groupedMarkets: '60, 61' }),
  marketType('62', { groupedMarkets: '62', renderingStrategy: 'threeWayGrouped' }),
  marketType('64', { groupedMarkets: '64', renderingStrategy: 'groupByMarketTypeInline' }),
  marketType('66', { renderingStrategy: 'groupBySelectionsGrouped' }, { 1: '{competitor1}' }),
  marketType('68', { renderingStrategy: 'totalsGrouped', groupBy: 'period' }),
  marketType('901', { renderingStrategy: 'margin0' }),
];

/**
 * The names give the selections 1 to 4 in order, so the score 2:1 is selection 3 and "Other" is
 * selection 4.
 */
const SCORES = line('41', {}, { names: ['0:0', '1:0', '2:1', 'Other'] });
/**
 * The ids 1 to 3 equal those of a line's first three selections, which is how `scorersOf` joins a
 * player to a price. A fourth selection finds nobody.
 */
const players = ['Nowak, Jan', 'Baran, Filip', 'Mazur, Kamil'].map((player, index) => ({
  id: String(index + 1),
  name: name(player),
}));

function show(...markets: MarketRecord[]) {
  const event = item(1, { markets, fixture: { players } });
  showMarkets(
    <EventMarkets eventId={EVENT} showFilters={false} scrollEnabled={false} />,
    event,
    TYPES,
  );
}

/**
 * Returns a changed copy. The event's index and the layout keys are cached per object, so a record
 * altered in place would go on giving its old results.
 */
const withFirst = (market: MarketRecord, change: Partial<SelectionRecord>) => ({
  ...market,
  selections: market.selections.map((old, index) => (index === 0 ? { ...old, ...change } : old)),
});

/** Only the store's side of the mode: what the server would offer, and what still combines. */
function startBetBuilder(type: number, offer: [string | null, string[]][], combining?: string[]) {
  // An offer entry is matched to a line by type and specifiers: `hcp=-1` means the line with that
  // handicap, null a line without any.
  const markets = offer.map(([specifiers, outcomes]) => ({ id: type, specifiers, outcomes }));
  const calculatedMarkets = combining && [{ id: type, specifiers: null, outcomes: combining }];
  const fetchBetBuilder = () => Promise.resolve();
  // The mode starts with the offer alone, and what still combines follows as a second update. The
  // fetch resolves without touching the store, so the state set here stands.
  act(() =>
    useBetBuilderStore.setState({ fetchBetBuilder, ids: { [EVENT]: { isActive: true, markets } } }),
  );
  act(() =>
    useBetBuilderStore.setState({
      ids: { [EVENT]: { isActive: true, markets, calculatedMarkets } },
    }),
  );
}

const press = (testID: string) => fireEvent.press(screen.getByTestId(testID));
/**
 * Each entry reads event, market, selection, joined by dots.
 */
const onSlip = () => betSlipRefIdsSelector(useBetSlipStore.getState());
/**
 * Labels in the order of the screen, such as "Over: 2.00". The query gives an empty list when
 * there are no buttons, so a test can also expect none.
 */
const pricesShown = () =>
  screen
    .queryAllByTestId(/OddsButton\./)
    .map((button) => button.props.accessibilityLabel ?? button.props['aria-label']);

// The tests on loading move the clock by hand, to the millisecond.
beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

describe('among markets of every strategy', () => {
  // Type 41 needs selections that are named as scores; the other types do with the default ones.
  const MARKETS = TYPES.map(({ _id }) => (_id === '41' ? SCORES : line(_id, { hcp: '1' })));

  // Type 61 is left out because it shares the card of type 60, behind a tab of its own.
  test.each(MARKETS.filter(({ marketType: type }) => type !== '61'))(
    'a price of type $marketType renders one button and nothing else',
    (market) => {
      show(...MARKETS);
      // The feed sends no order numbers here, so a first message settles the order.
      receiveMarkets(market);

      // One selection of one market changes, so one button is all that may follow. A selector that
      // returned a new object for an unchanged line would show up here as extra parts.
      const rendered = recordRenders(() => receiveMarkets(withFirst(market, { price: 2.55 })));
      expect(rendered.filter((part) => !PARTS_OF_A_BUTTON.test(part))).toEqual([
        'MarketOddsButton',
      ]);
      // `OddsButton` counts as a part of a button and is filtered out above, so its number is
      // checked separately.
      expect(rendered.filter((part) => part === 'OddsButton')).toHaveLength(1);
      expect(screen.getByText('2.55')).toBeOnTheScreen();
    },
  );
});

test('a line that is replaced by another at the same prices cannot be tapped any more', () => {
  // Both lines have the same selection ids and prices. Only the market differs, so a button that
  // kept its old market would look right and still bet on the wrong line.
  const [old, next] = [line('18', { total: '1.5' }), line('18', { total: '2.5' })];
  show(old);
  receiveMarkets({ ...old, state: 'CLOSED' }, next);

  // The query throws when two buttons match, so this also shows that the closed line's row has
  // gone.
  press('marketSelectionRowOddsButton.1');
  expect(onSlip()).toEqual([`${EVENT}.${next.id}.1`]);
});

test.each(['19', '41'])('a card of type %s is named after the line that it bets', (type) => {
  const half = (period: string) =>
    line(type, { period }, { name: name(`Half ${period}`), names: ['0:0', '1:0'] });
  // The title moves with the first line left: Half 1 is resulted, which leaves Half 2; then the
  // builder accepts period 3 alone, which leaves Half 3.
  show(half('1'), half('2'), half('3'));
  receiveMarkets({ ...half('1'), state: 'RESULTED' });
  expect(screen.getByTestId('marketName')).toHaveTextContent('Half 2');

  startBetBuilder(Number(type), [['period=3', ['1', '2']]]);
  expect(screen.getByTestId('marketName')).toHaveTextContent('Half 3');
});

test('a table is not named after a line that is over', () => {
  // The names "1" and "2" share no word, and in that case `getCommonName` answers with the first
  // line's name. Counting the finished line would therefore give "1".
  const [first, second] = ['1', '2'].map((total) => line('18', { total }, { name: name(total) }));
  show({ ...first!, state: 'RESULTED' }, second!);
  expect(screen.getByTestId('marketName')).toHaveTextContent('2');
});

test('a virtual event has the stream of its competition above the markets', () => {
  // Both placeholders are filled from the event: the competition's id becomes "league" and the
  // extracted id "1".
  const template = 'https://v.example/{competitionId}?m={extractedId}';
  useFeaturesStore.setState({
    features: { [FEATURES.VIRTUAL_SPORTS_STREAM_IFRAME_URL]: template },
  });
  showMarkets(<EventMarkets isVirtual eventId={EVENT} showFilters={false} />, item(1), TYPES);
  expect(screen.UNSAFE_getByType(WebView).props.src).toBe('https://v.example/league?m=1');
});

test('scorers stand by price; one who is off, or not in the squad, has no row', () => {
  // Four selections meet a squad of three, so the fourth gets no row. The empty names show that
  // the rows are named after the players.
  const scorers = line('40', {}, { names: ['', '', '', ''] });
  show(scorers);
  expect(pricesShown()).toEqual(['Jan Nowak: 2.00', 'Filip Baran: 3.00', 'Kamil Mazur: 4.00']);

  // `scorersOf` passes over a selection that is not active, so Nowak's row goes while the others
  // keep their order.
  receiveMarkets(withFirst(scorers, { price: 3.5, isActive: false }));
  expect(pricesShown()).toEqual(['Filip Baran: 3.00', 'Kamil Mazur: 4.00']);

  // No row changes places under a finger: they are put in order when the card opens.
  receiveMarkets(withFirst(scorers, { price: 3.5 }));
  // At 3.50 he is now dearer than Baran at 3.00, yet he returns to his old place at the top.
  expect(pricesShown()).toEqual(['Jan Nowak: 3.50', 'Filip Baran: 3.00', 'Kamil Mazur: 4.00']);
  // The first press closes the card and the second opens it again, which sorts the rows anew:
  // 3.00, 3.50, 4.00.
  fireEvent.press(screen.getByTestId('marketName'));
  fireEvent.press(screen.getByTestId('marketName'));
  expect(pricesShown()).toEqual(['Filip Baran: 3.00', 'Jan Nowak: 3.50', 'Kamil Mazur: 4.00']);
});

test('scorers of whom none is in the squad have no card', () => {
  // No player has this id, so the map from `scorersOf` is empty and the whole card is dropped, not
  // just its rows.
  const strangers = line('40').selections.map((selection) => ({ ...selection, id: 'stranger' }));
  show(line('1'), line('40', {}, { selections: strangers }));
  expect(screen.getByTestId('marketName')).toHaveTextContent('Market 1');
});

test('a scorer whom the squad does not name is locked', () => {
  // The player is in the squad but has no name. Unlike a stranger he keeps his row, with a button
  // that cannot be pressed.
  const event = item(1, { markets: [line('40')], fixture: { players: [{ id: '1' }] } });
  showMarkets(<EventMarkets eventId={EVENT} showFilters={false} />, event, TYPES);
  expect(screen.getByTestId('marketScorerRowOddsButton.1')).toBeDisabled();
});

test('what the feed names with an empty text has its name from the dictionary', () => {
  // The empty texts are present, not missing, so a check for undefined alone would leave the card
  // without a title.
  const nameless = line('1', {}, { name: name(''), names: ['', ''] });
  showMarkets(
    <EventMarkets eventId={EVENT} showFilters={false} scrollEnabled={false} />,
    item(1, { markets: [nameless] }),
    [marketType('1', {}, { 1: '{competitor1}', 2: '{competitor2}' })],
  );
  expect(screen.getByTestId('marketName')).toHaveTextContent('Typ 1');
  // The type's templates are filled with the event's competitors: selection 1 becomes Iskra and
  // selection 2 Team X.
  expect(pricesShown()).toEqual(['Iskra: 2.00', 'Team X: 3.00']);
});

test.each<[string, MarketRecord]>([
  ['suspended', line('19', {}, { state: 'SUSPENDED' })],
  ['inactive', withFirst(line('19'), { isActive: false })],
  ['below the lowest odds', withFirst(line('19'), { price: 1.009 })],
])("the goals' price is locked when its selection is %s", (_, market) => {
  // The line opens with a valid price and the change comes as a message, so the button has to lock
  // while it is on the screen.
  show(line('19'));
  receiveMarkets(market);
  press('goalsRenderingOddsButton');
  expect(screen.getByTestId('odds-button-padlock')).toBeOnTheScreen();
  expect(onSlip()).toEqual([]);
});

describe('the correct score', () => {
  test('offers only scores that exist', () => {
    show(SCORES);
    expect(screen.getByTestId('scoreSelectionButtonAdditionalText')).toHaveTextContent('0:0');
    // The slider starts on 0:0. Moving the second side to 1 would make 0:1, which is not among the
    // selections.
    expect(screen.getByTestId('secondCompetitorScore1')).toBeDisabled();

    // This makes 2:0, which does not exist either, so there is no button to bet with. The next
    // press makes 2:1, selection 3.
    press('firstCompetitorScore2');
    expect(screen.queryByTestId('scoreSelectionButton')).toBeNull();
    press('secondCompetitorScore1');
    press('scoreSelectionButton');
    expect(onSlip()).toEqual([`${EVENT}.${SCORES.id}.3`]);
  });

  test('in a bet builder locks each of its two buttons by its own selection', () => {
    show(SCORES);
    // All four outcomes are offered but only 2 and 4 still combine. The slider stands on 0:0,
    // selection 1, and is locked; "Other" is selection 4 and stays open.
    startBetBuilder(41, [[null, ['1', '2', '3', '4']]], ['2', '4']);
    expect(screen.getByTestId('scoreSelectionBetBuilderButton')).toBeDisabled();
    expect(screen.getByTestId('anyOtherScoreBetBuilderSelectionButton')).toBeEnabled();
  });
});

test('a bet builder shows only the handicaps and sides that it accepts, each under its team', () => {
  show(...['-1', '0', '1'].map((hcp) => line('16', { hcp })));
  startBetBuilder(16, [
    ['hcp=-1', ['2']],
    ['hcp=1', ['1', '2']],
  ]);
  // Handicap 0 is not in the offer and has no row. Handicap -1 keeps its second side alone, which
  // must still be called Team X and not take the first team's name.
  expect(pricesShown()).toEqual(['Team X -1', 'Iskra 1', 'Team X 1']);
});

test("a group whose first member has gone keeps the second under the second competitor's name", () => {
  show(line('60'), line('61', {}, { names: ['Away'] }));
  receiveMarkets(line('60', {}, { state: 'RESULTED' }));
  // The tab's name follows the member's place in the group, not its place among those left;
  // otherwise type 61 would now be called Iskra.
  expect(screen.getByRole('tab')).toHaveTextContent('Team X');
  expect(pricesShown()).toEqual(['Away: 2.00']);
});

test('when the chosen half is over, its tab gives way to the one that is left', () => {
  // The first half has names of its own, so the labels tell which half is showing.
  const [first, second] = [
    line('68', { period: '1' }, { names: ['A', 'B'] }),
    line('68', { period: '2' }),
  ];
  show(first, second);
  // Tabs are counted from 0, so this chooses the second half.
  press(`tab-${EVENT}_1`);
  expect(pricesShown()).toEqual(['Over: 2.00', 'Under: 3.00']);

  receiveMarkets({ ...second, state: 'RESULTED' });
  expect(pricesShown()).toEqual(['A: 2.00', 'B: 3.00']);
});

test('a bet builder locks the prices that it does not accept, and shows the others of their market', () => {
  show(line('1'));
  // Only outcome 2 is accepted. Here the refused side stays in its row, locked, whereas a refused
  // handicap side disappears.
  startBetBuilder(1, [[null, ['2']]]);
  expect(screen.getByRole('button', { name: 'Over' })).toBeDisabled();
  expect(screen.getByRole('button', { name: 'Under' })).toBeEnabled();
});

test('a search finds each card by the title that it shows, and says once that nothing is left', () => {
  // The titles leave out in what the lines differ, or come from the type.
  const lines = TYPES.flatMap(({ _id }) =>
    ['1', '2'].map((hcp) => line(_id, { hcp }, { name: name(`Market ${hcp} of ${_id}`) })),
  );
  show(...lines, { ...SCORES, name: name('Scores') });
  const titles = () => screen.queryAllByTestId('marketName').map(({ props }) => props.children);
  // Taken before the first search, since each search shortens what `titles` returns.
  const all = titles();
  // More cards than types means that some types show a card per line, so titles of single lines
  // are searched as well as shared ones.
  expect(all.length).toBeGreaterThan(TYPES.length);
  for (const title of all) {
    act(() => useSearchMarketsStore.getState().setSearchText(title));
    expect(titles()).toContain(title);
  }

  // The list reports that it is empty only once the event's details are there, so the event is
  // first marked as whole.
  act(() => dispatch(pushEventItem({ ...item(1, { markets: lines }), isWhole: true })));
  // Clears earlier calls, so that the count below covers these two searches alone.
  const say = jest.spyOn(AccessibilityInfo, 'announceForAccessibility').mockClear();
  // Neither text finds anything. The list is already empty at the second, so nothing new is
  // announced.
  for (const text of ['nob', 'nobody'])
    act(() => useSearchMarketsStore.getState().setSearchText(text));
  expect(say.mock.calls).toEqual([['Brak wyników']]);
  // The search text lives in a store and not in the screen, so the test empties it itself.
  act(() => useSearchMarketsStore.getState().clearSearchText());
});

test.each([
  ['on its own screen locked', false, 1],
  ['in the list of a competition left out', true, 0],
])('a suspended market of an outright is %s', (_, isOutrightList, cards) => {
  // `isVisible` picks its set of hidden states by `isOutrightList`, so the same suspended market
  // gives one card or none.
  const winner = line('1', {}, { state: 'SUSPENDED' });
  const outright = item(1, {
    markets: [],
    outrightMarkets: [winner],
    fixture: { isOutright: true },
  });
  showMarkets(
    <EventMarkets eventId={EVENT} {...{ isOutrightList }} showFilters={false} />,
    outright,
    TYPES,
  );
  expect(screen.queryAllByTestId('marketName')).toHaveLength(cards);
  expect(screen.queryAllByRole('button', { name: 'Over: Zakład zawieszony' })).toHaveLength(cards);
});

describe('the filter tabs', () => {
  // One market type per tab. The parent id equals the `sportId` that the test passes in.
  const TABS = ['1', '18'].map((id) => ({
    id: `tab-${id}`,
    type: 'sport',
    parentId: '1',
    name: id,
    marketTypes: [id],
  }));
  const tabs = () => screen.getAllByRole('tab').map((tab) => tab.props.testID);

  test('stay while their markets are suspended; one whose markets are over gives way to all', () => {
    setMarketFilters(TABS);
    const [winner, total] = [line('1'), line('18', { total: '1.5' })];
    showMarkets(
      <EventMarkets eventId={EVENT} sportId="1" />,
      item(1, { markets: [winner, total] }),
      TYPES,
    );
    press('badge-tab-18');
    expect(pricesShown()).toHaveLength(2);

    receiveMarkets({ ...winner, state: 'SUSPENDED' }, { ...total, state: 'SUSPENDED' });
    // Two tabs of the filter and the one for all markets.
    expect(tabs()).toHaveLength(3);
    expect(pricesShown()).toHaveLength(2);

    receiveMarkets(winner, { ...total, state: 'RESULTED' });
    // With its only market over, the chosen tab disappears and the selection falls back to all,
    // where just the winner market is left.
    expect(tabs()).toHaveLength(2);
    expect(screen.getByRole('tab', { selected: true })).toHaveTextContent('Wszystkie');
    expect(screen.getByTestId('marketName')).toHaveTextContent('Market 1');

    // The list must not change under a finger when the tab comes back.
    receiveMarkets(total);
    // Both cards are still there: the selection stays on all and does not jump back to the
    // returned tab.
    expect(screen.getAllByTestId('marketName')).toHaveLength(2);
  });
});

test('a bet builder whose offer does not come is no empty one', () => {
  const fetchBetBuilder = jest.fn(() => Promise.reject(new Error('503')));
  show(line('1'));
  // The mode is active without any `markets`, which means an offer still awaited and not an empty
  // one.
  act(() => useBetBuilderStore.setState({ fetchBetBuilder, ids: { [EVENT]: { isActive: true } } }));
  // After eight seconds the wait ends in a failure message, not in the message for an empty offer.
  act(() => jest.advanceTimersByTime(8000));
  expect(screen.getByTestId('loading-failed')).toBeOnTheScreen();
  expect(screen.queryByTestId('noBetBuilderMarketsListView')).toBeNull();

  const markets = [{ id: 1, specifiers: null, outcomes: ['1', '2'] }];
  // An offer that comes after the failure still replaces the message with prices.
  act(() => useBetBuilderStore.setState({ ids: { [EVENT]: { isActive: true, markets } } }));
  expect(pricesShown()).toHaveLength(2);
});

test('an event without visible markets says so once its details are there, until one comes', () => {
  const closed = line('1', {}, { state: 'CLOSED' });
  show(closed);
  // One millisecond short of the eight seconds: a closed market alone is no proof that the event
  // has nothing to show.
  act(() => jest.advanceTimersByTime(7999));
  expect(screen.queryByTestId('noBetBuilderMarketsListView')).toBeNull();
  // `isWhole` marks the event's details as received, and from then on the empty list is a fact
  // that can be told at once.
  act(() => dispatch(pushEventItem({ ...item(1, { markets: [closed] }), isWhole: true })));
  expect(screen.getByTestId('noBetBuilderMarketsListView')).toBeOnTheScreen();

  receiveMarkets(line('1'));
  expect(pricesShown()).toHaveLength(2);
});
