import { act, fireEvent, screen } from '@testing-library/react-native';
import axios from 'axios';
import { useAuthStore } from '@/app/auth';
import { forgetMoneyRequest } from '@/app/money';
import { markWalletRead, useBetSlipStore, WalletType } from '@/betslip/model';
import {
  pick,
  play,
  priced,
  stake,
  type Step,
  tap,
  updated,
  wallet,
} from '@/betslip/model/testing/play';
import { showRows } from '@/event-items/testing/showRows';
import { BalanceType, useBalanceStore } from '@/session/balance';
import { BetSlip } from '../sheet/BetSlip';

const PICKS = [1, 2, 3, 4, 5].map((number) => pick(number));
const [PICK] = PICKS as [string];
/** Almost four times a second. */
const TAP_EVERY_MS = 280;
const REFUSAL = { errors: [{ errorCode: '70030051' }] };

const sendBet = jest.fn();
const button = () => screen.getByTestId('betPlacementButton');
const wait = (ms: number) => act(() => jest.advanceTimersByTimeAsync(ms));
const change = (step: Step) => act(() => useBetSlipStore.setState(step));

const winning = (potentialReturnAfterTax: number) => ({
  total: { totalPrice: 2, totalStake: 10, potentialReturnAfterTax },
});
const taxed = (potentialReturn: number) => ({
  total: {
    totalPrice: 2,
    totalStake: 10,
    potentialReturn,
    potentialReturnTax: potentialReturn / 10,
    potentialReturnAfterTax: potentialReturn * 0.9,
  },
});
const hearBalance = (freebet: number) =>
  act(() =>
    useBalanceStore.getState().setBalances({
      [BalanceType.MAIN]: { amount: 1000 },
      [BalanceType.FREE_BET]: { amount: freebet },
    }),
  );

/** The boxes around a button hear a finger before the button does, and also while it is grey. */
async function tapButton() {
  act(() => {
    for (let view = button().parent; view; view = view.parent)
      if (typeof view.type === 'string') view.props.onStartShouldSetResponderCapture?.();
    fireEvent.press(button());
  });
  await wait(0);
}

async function tapOnFor(ms: number) {
  for (let passed = 0; passed < ms; passed += TAP_EVERY_MS) {
    await tapButton();
    await wait(TAP_EVERY_MS);
  }
}

/** Nothing is sent while the finger taps on, nor before it has rested for a second. */
async function expectRest(amount: string) {
  sendBet.mockClear();
  await tapOnFor(3000);
  expect(sendBet).not.toHaveBeenCalled();
  expect(button()).toHaveTextContent(`Postaw i graj o ${amount}`);
  await wait(1000 - TAP_EVERY_MS - 1);
  expect(button()).toBeDisabled();
  await wait(1);
  await tapButton();
  expect(sendBet).toHaveBeenCalledTimes(1);
}

beforeEach(async () => {
  jest.useFakeTimers();
  sendBet.mockReset().mockResolvedValue({ status: 200, data: REFUSAL });
  axios.defaults.adapter = sendBet;
  useAuthStore.setState({ status: 'signIn', token: 'S101' });
  hearBalance(20);
  useBetSlipStore.getState().clearBetSlip();
  change(() => play(tap(PICK), priced({}, winning(26))));
  showRows(<BetSlip.Desktop />);
});
afterEach(async () => {
  await wait(2000);
  forgetMoneyRequest('bet');
  jest.useRealTimers();
});

const suspend = updated({ [PICK]: { selectionStatus: 'SUSPENDED' } }, winning(26));

test.each<[string, string, () => Promise<void>]>([
  [
    'a market that comes back from a suspension at half the odds',
    '13,00 PLN',
    async () => {
      change(suspend);
      await tapOnFor(2000);
      change(priced({}, winning(13)));
    },
  ],
  [
    'a market that is suspended before its fallen odds could be read',
    '13,00 PLN',
    async () => {
      change(priced({}, winning(13)));
      await wait(200);
      change(suspend);
      await wait(2000);
      change(priced({}, winning(13)));
    },
  ],
  [
    'such a market, and a lower stake typed meanwhile',
    '6,50 PLN',
    async () => {
      change(suspend);
      change(stake('5'));
      change(priced({}, { total: { totalStake: 5, potentialReturnAfterTax: 6.5 } }));
    },
  ],
  ['a refusal', '26,00 PLN', tapButton],
  [
    'a selection that the server has taken out',
    '13,00 PLN',
    async () => {
      change(() => play(tap(PICKS[0]!, PICKS[1]!), priced({}, winning(26))));
      await wait(5000);
      change(priced({ [PICKS[1]!]: null }, winning(13)));
      change(priced({}, winning(13)));
    },
  ],
  [
    'fallen odds of a win that is taxed',
    '2 340,00 PLN',
    async () => {
      change(priced({}, taxed(5200)));
      await wait(5000);
      change(priced({}, taxed(2600)));
    },
  ],
  [
    'a lost answer',
    '26,00 PLN',
    async () => {
      sendBet.mockRejectedValueOnce(new Error('Network Error'));
      await tapButton();
    },
  ],
  [
    'a free bet that was used on another phone',
    '26,00 PLN',
    async () => {
      change(wallet(WalletType.FREE_BET));
      act(() => markWalletRead(WalletType.FREE_BET));
      hearBalance(0);
      change(priced({}, winning(26)));
    },
  ],
])('a finger that goes on tapping takes no worse terms: %s', async (_, amount, worsen) => {
  await wait(5000);
  await worsen();
  await expectRest(amount);
});

test('a further fall in the moment in which the rest ends begins it anew, and it ends again', async () => {
  await wait(5000);
  change(priced({}, winning(13)));
  await wait(999);
  act(() => {
    jest.advanceTimersByTime(1);
    useBetSlipStore.setState(priced({}, winning(6.5)));
  });
  expect(button()).toBeDisabled();
  await wait(1000);
  expect(button()).toBeEnabled();
});

test('a calm press counts at once, also while five live odds move five times a second', async () => {
  change(() => play(tap(...PICKS), priced({}, winning(100))));
  let win = 100;
  for (let step = 0; step < 50; step++) {
    // Up and down, and down in the long run.
    win *= step % 2 ? 1.05 : 0.93;
    change(updated({}, winning(win)));
    await wait(40);
    expect(button()).toBeEnabled();
  }
  await tapButton();
  expect(sendBet).toHaveBeenCalledTimes(1);
});

test('a finger that stays on the button reads nothing either', async () => {
  const touch = (event: 'onTouchStart' | 'onTouchEnd') =>
    act(() => {
      for (let view = button().parent; view; view = view.parent)
        if (typeof view.type === 'string') view.props[event]?.();
    });
  touch('onTouchStart');
  change(priced({}, winning(13)));
  await wait(3000);
  expect(button()).toBeDisabled();
  touch('onTouchEnd');
  await wait(999);
  expect(button()).toBeDisabled();
  await wait(1);
  expect(button()).toBeEnabled();
});

test('what has fallen while the slip was closed is read as it opens', async () => {
  await wait(5000);
  screen.unmount();
  change(priced({}, winning(13)));
  showRows(<BetSlip.Desktop />);
  expect(button()).toBeEnabled();
});
