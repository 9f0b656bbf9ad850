// oxfmt-ignore
import { recordDrawings } from '@/event-items/testing/recordDrawings'; // Before the renderer loads.
import { act, screen } from '@testing-library/react-native';
import { useBetSlipStore } from '@/betslip/model';
import { pick, play, priced, type Step, tap, updated } from '@/betslip/model/testing/play';
import { showRows } from '@/event-items/testing/showRows';
import { BetSlip } from './BetSlip';

const PICKS = Array.from({ length: 30 }, (_, index) => pick(index + 1));
const MOVED = pick(7);
const PRIMITIVES = /^(Box|Text|Button|ButtonFrame)$|View$|Pressable$/;

const change = (step: Step) => act(() => useBetSlipStore.setState(step));
const movePrice = (price: number, reply = {}) =>
  change(updated({ [MOVED]: { price, totalPrice: price } }, reply));

beforeEach(() => {
  jest.useFakeTimers();
  useBetSlipStore.setState(play(tap(...PICKS), priced()));
  showRows(<BetSlip.Desktop />);
});
afterEach(() => jest.useRealTimers());

test('among 30 selections one price draws one card and the totals', () => {
  const total = { totalPrice: 8, totalStake: 10, potentialReturnAfterTax: 70.4 };
  const drawn = recordDrawings(() => movePrice(2.2, { total }));

  expect(drawn.filter((name) => !PRIMITIVES.test(name))).toEqual([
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
  expect(recordDrawings(() => movePrice(2.2, { total }))).toEqual([]);
});

test('an arrow lasts three seconds, and a gap in the price does not hide a fall', () => {
  const arrows = () => screen.queryAllByTestId(/^odds-arrow/).map(({ props }) => props.testID);
  movePrice(2.2);
  expect(arrows()).toEqual(['odds-arrow-up']);
  movePrice(0);
  movePrice(2.2);
  expect(arrows()).toEqual([]);
  movePrice(0);
  movePrice(1.95);
  expect(arrows()).toEqual(['odds-arrow-down']);
  act(() => jest.advanceTimersByTime(3000));
  expect(arrows()).toEqual([]);
});

test('an empty panel says so, and has no footer', () => {
  act(() => useBetSlipStore.getState().clearBetSlip());
  expect(screen.getByTestId('emptyCoupon')).toBeOnTheScreen();
  expect(screen.queryByTestId('betslipFooterContainer')).toBeNull();
});
