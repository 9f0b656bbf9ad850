// oxfmt-ignore
import { recordRenders } from '@/event-items/testing/recordRenders'; // Before the renderer loads.
import { act, screen } from '@testing-library/react-native';
import { CouponsChatProvider } from '@/coupons';
import { showRows } from '@/event-items/testing/showRows';
import { onMyBetsWebSocketMessage } from '../feed/onMyBetsWebSocketMessage';
import { MyBetsPropsProvider } from '../model/MyBetsProps';
import { clearMyBetItems, pushMyBetItem } from '../model/store';
import { offerOf, slipWith } from '../testing/slipWith';
import { MyBetItemsList } from './MyBetItemsList';

/**
 * React Native's own building blocks are left out, so the expected lists name just the components
 * above them.
 */
const PRIMITIVES = ['Pressable', 'PressabilityDebugView', 'View', 'Text', 'TextImpl'];

/**
 * `act` applies the message and flushes the renders it causes while the recording still runs.
 */
const renderedBy = (message: object) =>
  recordRenders(() => act(() => onMyBetsWebSocketMessage(message))).filter(
    (name) => !PRIMITIVES.includes(name),
  );

const matchAt = (time: string) => ({ eventStatus: 'LIVE', matchTime: { time } });

const offer = (entityId: string, amount: string) => ({
  type: 'ODDS_UPDATE',
  betSlipWithCashoutOffer: { entityId, bet: { cashoutOffer: offerOf(amount) } },
});

// The store outlives a test, so it is emptied before the bets go in. Bet 3 gets event `e3`, bet
// 100 gets `e100`: an update can thus be aimed at a single card.
beforeEach(() => {
  jest.useFakeTimers();
  clearMyBetItems();
  for (let number = 1; number <= 100; number++) {
    const eventId = `e${number}`;
    const selections = [{ refid: number, eventId, price: '2.10' }];
    const events = [{ eventId, matchInfo: matchAt('30:00') }];
    pushMyBetItem(slipWith({ entityId: number, selections, events }), 100);
  }
  showRows(
    <CouponsChatProvider>
      <MyBetsPropsProvider showCashoutSection showBarActionButtons showDetailsModal>
        <MyBetItemsList tabStatus="OPEN" onLoadMore={jest.fn()} />
      </MyBetsPropsProvider>
    </CouponsChatProvider>,
  );
});
afterEach(() => jest.useRealTimers());

test("among 100 bets one changed offer renders one card's button", () => {
  // Confirms that the list is virtual: most of the 100 bets have no mounted card, which the last
  // expectation below relies on.
  expect(screen.getAllByTestId(/^myBetItem-\d+$/).length).toBeLessThan(20);

  expect(renderedBy(offer('3', '9.10'))).toEqual([
    'CashoutButton',
    'Button',
    'ButtonFrame',
    'TouchableView',
    'BasePressable',
    'FittingText',
    'Amount',
  ]);
  expect(screen.getByTestId('cashoutButton-active-3')).toHaveTextContent('Cashout 9,10 PLN');

  // The same amount again replaces the stored offer with an equal one, and comparison by content
  // stops the render.
  expect(renderedBy(offer('3', '9.10'))).toEqual([]);
  // Bet 100 has no card on the screen, and its new offer must not wake the list either.
  expect(renderedBy(offer('100', '9.10'))).toEqual([]);
});

test("a match's new minute renders its badge, a new second nothing", () => {
  const tick = (time: string) => ({
    type: 'EVENT_UPDATE',
    eventId: 'e3',
    sportEventUpdate: { type: 'match-info-updated', matchInfo: matchAt(time) },
  });
  // From 30:00 to 30:10 the minute stays 30, so nothing renders; 31:00 changes it, and only the
  // badge on the card of bet 3 follows.
  expect(renderedBy(tick('30:10'))).toEqual([]);
  expect(renderedBy(tick('31:00'))).toEqual(['LegLiveBadge', 'LiveBadge']);
});
