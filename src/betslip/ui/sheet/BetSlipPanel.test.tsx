// oxfmt-ignore
import { recordRenders } from '@/event-items/testing/recordRenders'; // Before the renderer loads.
import { act, fireEvent, screen } from '@testing-library/react-native';
import { AccessibilityInfo } from 'react-native';
import { useAuthStore } from '@/app/auth';
import { moveMoney } from '@/app/money';
import { BetSlipPlaceProvider, useBetSlipStore } from '@/betslip/model';
import { pick, play, priced, stake, type Step, tap, updated } from '@/betslip/model/testing/play';
import { showRows } from '@/event-items/testing/showRows';
import { ModalEntryContext } from '@/kit/modals';
import { BetSlipPlace } from '../placing/BetSlipPlace';
import { BetSlip } from './BetSlip';

const PICKS = Array.from({ length: 30 }, (_, index) => pick(index + 1));
/**
 * Has to be one of PICKS, which run from pick(1) to pick(30), or a new price would move no card on
 * the screen.
 */
const MOVED = pick(7);
/**
 * Leaves the basic building blocks out of the recorded names. The first group must match the whole
 * name, while the other two match an ending: TouchableView is dropped, FormattedOdds is kept.
 */
const PRIMITIVES = /^(Box|Text|Button|ButtonFrame)$|View$|Pressable$/;

/**
 * Inside act, so the components have rendered the new state before the next line of a test looks
 * at them.
 */
const change = (step: Step) => act(() => useBetSlipStore.setState(step));
/**
 * Sets both prices of the one selection to the same number. The second argument adds other parts
 * of the server's reply, such as the total or the bonuses.
 */
const movePrice = (price: number, reply = {}) =>
  change(updated({ [MOVED]: { price, totalPrice: price } }, reply));

// The fake clock comes before the rendering, so that timers started by the components obey the
// tests. The slip is filled and priced first as well, so the cards start with odds and not with
// placeholders.
beforeEach(() => {
  jest.useFakeTimers();
  useBetSlipStore.setState(play(tap(...PICKS), priced()));
  showRows(<BetSlip.Desktop />);
});
afterEach(() => jest.useRealTimers());

test('among 30 selections one price renders one card and the totals', () => {
  // The win arrives ready in the reply; the button is expected to print 70.4 as 70,40.
  const total = { totalPrice: 8, totalStake: 10, potentialReturnAfterTax: 70.4 };
  const rendered = recordRenders(() => movePrice(2.2, { total }));

  expect(rendered.filter((name) => !PRIMITIVES.test(name))).toEqual([
    'SelectionFace',
    'CardFrame',
    'BetSlipItemDate',
    'BetSlipItemOdds',
    'ChangeOddsArrow',
    'FormattedOdds',
    'BetSlipItemInfo',
    'BetSlipFooterTotalOdds',
    'Total',
    'FormattedOdds',
    'BetSlipBoosterFooter',
    'BetSlipFooterPlaceBet',
    'Amount',
  ]);
  expect(screen.getByTestId(`betSlipOdds.${MOVED}`)).toHaveTextContent('2.20');
  expect(screen.getByTestId('betPlacementButton')).toHaveTextContent(/70,40 PLN/);
  // The same reply a second time must render nothing at all, which holds only while unchanged
  // records and totals keep their identity.
  expect(recordRenders(() => movePrice(2.2, { total }))).toEqual([]);
});

test('a new stake takes the old win off the button until the server has worked out its own', () => {
  const button = screen.getByTestId('betPlacementButton');
  // Changes the stake without a reply, so the win known so far belongs to the old stake. The
  // button shows dots in its place but can still be pressed.
  change(stake('20'));
  expect(button).toHaveTextContent('Zaloguj się i graj o …');
  expect(button).toBeEnabled();
  movePrice(2, { total: { totalPrice: 7, totalStake: 20, potentialReturnAfterTax: 123.2 } });
  expect(button).toHaveTextContent('Zaloguj się i graj o 123,20 PLN');
});

test('an arrow lasts three seconds, and a gap in the price does not hide a fall', () => {
  // Cleared, so that the calls counted at the end are those of this test.
  const say = jest.spyOn(AccessibilityInfo, 'announceForAccessibility').mockClear();
  const arrows = () => screen.queryAllByTestId(/^odds-arrow/).map(({ props }) => props.testID);
  movePrice(2.2);
  expect(arrows()).toEqual(['odds-arrow-up']);
  // Zero stands for the gap. The price then returns to 2.2, the last one known, so no arrow
  // appears. After the second gap 1.95 is compared with 2.2 and not with 0, which makes it a fall.
  movePrice(0);
  movePrice(2.2);
  expect(arrows()).toEqual([]);
  movePrice(0);
  movePrice(1.95);
  expect(arrows()).toEqual(['odds-arrow-down']);
  act(() => jest.advanceTimersByTime(3000));
  expect(arrows()).toEqual([]);
  expect(say.mock.calls.flat()).toEqual([
    'Iskra - Grom (Iskra): kurs zmieniony z\u00A02,00 na 2,20',
    'Iskra - Grom (Iskra): kurs zmieniony z\u00A02,20 na 1,95',
  ]);
});

test('an empty panel says so, and has no footer', () => {
  act(() => useBetSlipStore.getState().clearBetSlip());
  expect(screen.getByTestId('emptyCoupon')).toBeOnTheScreen();
  expect(screen.queryByTestId('betslipFooterContainer')).toBeNull();
});

test('a booster whose next step is not named promises nothing', () => {
  // The percentage is a factor: 1.05 is shown as 5%.
  const bonuses = { taxFree: null, booster: { bonusGranted: true, bonusPercentage: 1.05 } };
  movePrice(2.1, { bonuses });
  expect(screen.getByTestId('receivedBooster')).toHaveTextContent('Wygrana wyższa o 5%');
  // The new booster replaces the old one whole, so bonusGranted is gone and a threshold is all
  // that remains.
  movePrice(2.1, { bonuses: { ...bonuses, booster: { bonusSelectionsThreshold: 3 } } });
  expect(screen.queryByTestId('bonusMessage')).toBeNull();
});

test('a customer whose balance does not come learns why the button rests', () => {
  act(() => useAuthStore.setState({ status: 'signIn', token: 'S101' }));
  expect(screen.getByTestId('betPlacementButton')).toBeDisabled();
  act(() => jest.advanceTimersByTime(2000));
  expect(screen.getByTestId('BetSlipError.waiting-for-balance')).toBeOnTheScreen();
  // The auth store outlives the test and beforeEach resets only the slip, so without this the next
  // test would start signed in.
  act(() => useAuthStore.setState({ status: 'signOut', token: null }));
});

test('a long wait for the answer can be left', () => {
  const close = jest.fn();
  showRows(
    <ModalEntryContext value={{ id: 1, opening: 1, key: 'slip', body: {} }}>
      <BetSlipPlaceProvider>
        <BetSlipPlace onLeave={close}>slip</BetSlipPlace>
      </BetSlipPlaceProvider>
    </ModalEntryContext>,
  );
  // The promise never settles, which keeps the wait going. With void the callback returns nothing,
  // so act does not wait for that promise either.
  act(() => void moveMoney('bet', { send: () => new Promise(() => {}) }));
  // Stops one millisecond short, and the next step completes 5000: the button to leave must be
  // absent before and present after.
  act(() => jest.advanceTimersByTime(4999));
  expect(screen.queryByTestId('leavePlacing')).toBeNull();
  act(() => jest.advanceTimersByTime(1));
  fireEvent.press(screen.getByTestId('leavePlacing'));
  expect(close).toHaveBeenCalledTimes(1);
});
