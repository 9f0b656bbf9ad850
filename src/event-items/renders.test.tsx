// oxfmt-ignore
import { recordRenders } from './testing/recordRenders'; // Before the renderer loads.
import { act, fireEvent, screen } from '@testing-library/react-native';
import { i18n } from '@/app/i18n';
import { betSlipRefIdsSelector, initialBetSlipState, useBetSlipStore } from '@/betslip/model';
import { setBaseMarkets } from '@/offer/configuration';
import { EventProvider } from '@/offer/event';
import { onUnifiedOfferMessage, usePopularEventsStore } from '@/offer/popular';
import { dispatch, pushEventItem, setFeedStatuses } from '@/offer/store';
import { eventId, item, market } from '@/offer/testing/records';
import { createScreen } from '@/testing/createScreen';
import { clock, popular, score } from './testing/events';
import { showRows } from './testing/showRows';
import { BaseEvent, EventItemList, PopularEventDataProvider } from '.';

const LIVE = { ...clock('30:00'), ...score([1, 0], [[1, 0]]) };
/**
 * The expectations compare whole lists, so the order of these names counts as much as the names.
 */
const MARK = ['MarkArrow', 'ChangeOddsArrow', 'MarkEdge'];
/** Not even the button's pressable frame is among them. */
const ONE_BUTTON = ['EventItemOddsButton', 'OddsButton', 'PriceText', ...MARK];
/**
 * Left out of the recorded names, so that the expectations speak of the app's own components.
 */
const PRIMITIVES = ['Pressable', 'PressabilityDebugView', 'View', 'Text', 'TextImpl'];

/**
 * `act` flushes the state updates and effects of the change, so the renders they cause are in the
 * list as well.
 */
const renderedBy = (change: () => void) =>
  recordRenders(() => act(change)).filter((name) => !PRIMITIVES.includes(name));

/**
 * Messages go to event 2, the middle card and the one that is live. A render in either neighbour
 * would therefore show up as a surplus name.
 */
const receive = (type: string, fields: object) =>
  onUnifiedOfferMessage({ type, subscriptionId: 'S', eventId: eventId(2), ...fields });

/**
 * Sends the markets alone, without the rest of the event that `popular` builds.
 */
const movePrices = (prices: number[]) =>
  receive('R_MARKETS_UPDATE', { markets: popular(2, { prices }).markets });

/**
 * Fills the store before the cards mount, so their first render already has its data. The returned
 * screen lets a test take the focus away and give it back.
 */
function showPopularCards() {
  const events = [popular(1), popular(2, { matchInfo: LIVE }), popular(3)];
  usePopularEventsStore.getState().setItems(events);
  const home = createScreen();
  showRows(
    <home.Screen>
      {events.map(({ id }) => (
        <EventProvider key={id} eventId={id} isPopular>
          <PopularEventDataProvider>
            <BaseEvent />
          </PopularEventDataProvider>
        </EventProvider>
      ))}
    </home.Screen>,
  );
  return home;
}

// The slip's store outlives a test, so a selection pressed in one would still be chosen in the
// next. Fake timers let a test reach the end of an arrow without waiting.
beforeEach(() => {
  jest.useFakeTimers();
  useBetSlipStore.setState(initialBetSlipState);
});
afterEach(() => jest.useRealTimers());

describe('among popular cards', () => {
  test('one price renders one button, and so does the end of its arrow', () => {
    showPopularCards();
    expect(renderedBy(() => movePrices([2, 3.5, 4]))).toEqual(ONE_BUTTON);
    expect(screen.getByText('3.50')).toBeOnTheScreen();

    // After three seconds the arrow goes. The button and its marks render for that, but neither
    // the row's component around it nor the price text.
    expect(renderedBy(() => jest.advanceTimersByTime(3000))).toEqual(['OddsButton', ...MARK]);
    // The same prices once more are no change, even though they come in a new message.
    expect(renderedBy(() => movePrices([2, 3.5, 4]))).toEqual([]);
  });

  test('a new minute renders the clock, a new second nothing', () => {
    showPopularCards();
    const tick = (time: string) => () =>
      receive('R_MATCH_INFO_UPDATE', popular(2, { matchInfo: { ...LIVE, ...clock(time) } }));

    // From 30:00 to 30:10 the minute stays the same, so nothing renders; 31:00 changes the text on
    // the badge.
    expect(renderedBy(tick('30:10'))).toEqual([]);
    expect(renderedBy(tick('31:00'))).toEqual(['LiveEventItemBadge', 'LiveBadge']);
    expect(screen.getByTestId('matchTime')).toHaveTextContent("• 31'");
  });

  test('a press renders its button and the badge of its card', () => {
    showPopularCards();
    // Cards share the test ids of their selections, and index 0 takes the button on the first
    // card.
    const rendered = renderedBy(() => fireEvent.press(screen.getAllByTestId('selection.3')[0]!));

    // Looks only at names that begin with "Event", which is enough to show that no other card and
    // no other odds button of this card took part.
    expect(rendered.filter((name) => name.startsWith('Event'))).toEqual([
      'EventItemNumberOfOtherItemsBadge',
      'EventBaseMarketsNumber',
      'EventItemOddsButton',
    ]);
    // The slip keeps the event, the market and the selection in one id, here selection 3 of market
    // 1.
    expect(betSlipRefIdsSelector(useBetSlipStore.getState())).toEqual([
      `${eventId(1)}.${eventId(1)}#1.3`,
    ]);
  });

  test('a screen without focus renders nothing, and catches up when it has it again', () => {
    const home = showPopularCards();
    home.blur();
    expect(renderedBy(() => movePrices([2, 3.5, 4]))).toEqual([]);
    // The price that moved during the blur arrives with the focus, and again only its one button
    // renders.
    expect(renderedBy(home.focus)).toEqual(ONE_BUTTON);
  });

  test('names follow the language', async () => {
    showPopularCards();
    await act(() => i18n.changeLanguage('en'));
    // One match for each of the three cards.
    expect(screen.getAllByText('Spark')).toHaveLength(3);
    // The language is shared by the whole file, so it is put back for the tests that follow.
    await act(() => i18n.changeLanguage('pl'));
  });
});

test('a list row waits for its base market and its feed; then one price renders one button', () => {
  const source = { providerId: 'p1', subProviderId: 'a' };
  // Uses the same source as the market's `oddsSource` below; the status of another source would
  // not open this row.
  const setFeed = (isOk: boolean) =>
    dispatch(setFeedStatuses({ feedStatuses: [{ source, isOk }] }));
  const setPrices = (prices: number[]) =>
    dispatch(pushEventItem(item(1, { markets: [market('1', prices, { oddsSource: source })] })));

  setPrices([2, 3, 4]);
  // `getByTestId` fails on more than one match, so this also shows that the unknown event adds no
  // button of its own.
  showRows(<EventItemList eventIds={[eventId(1), 'of#op:match:unknown']} />);
  expect(screen.getByTestId('betNowButton')).toBeOnTheScreen();

  const base = { marketId: '1', sportId: '1', active: true, orderNumber: 1 };
  act(() => setBaseMarkets([base]));
  // The base market is known now, but nothing has been heard of its feed: three prices give three
  // padlocks.
  expect(screen.getAllByTestId(/^mainSelection/)).toHaveLength(3);

  act(() => setFeed(true));
  const feeders = ['EventItemDataProvider', 'EventDataProvider'];
  // Here the frame renders too: it tells a screen reader the price.
  const rendered = renderedBy(() => setPrices([2, 3, 4.2])).filter(
    (name) => name !== 'BasePressable',
  );
  expect(rendered).toEqual([...feeders, ...ONE_BUTTON]);

  // When the feed goes down, the row must hide a price that it has already shown.
  act(() => setFeed(false));
  expect(screen.queryByText('4.20')).toBeNull();
});
