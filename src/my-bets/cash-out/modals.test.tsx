import { act, fireEvent, screen } from '@testing-library/react-native';
import axios from 'axios';
import { AccessibilityInfo } from 'react-native';
import { FEATURES, useFeaturesStore } from '@/app/flags';
import { forgetMoneyRequest } from '@/app/money';
import { showRows } from '@/event-items/testing/showRows';
import { clearModals, useModalsStore } from '@/kit/modals';
import { useToastStore } from '@/kit/toasts';
import { pressBackKey } from '@/platform/backKey.web';
import { ModalProvider } from '@/ui/modal';
import { removeMyBetModals } from '../model/betModals';
import { MyBetItemPropsProvider } from '../model/MyBetItemProps';
import { MyBetsPropsProvider } from '../model/MyBetsProps';
import {
  clearMyBetItems,
  holdMyBetItems,
  pushMyBetItem,
  setAutoCashoutConfig,
  updateMyBetItem,
  updateMyBetItemCashout,
} from '../model/store';
import { offerOf, slipWith } from '../testing/slipWith';
import { DetailsCashoutSection } from './CashoutSection';
import { showPaid } from './outcome/showPaid';
import { cashoutRequestOf } from './requestKeys';
import { forgetCashoutAcceptChanges } from './useCashoutAcceptChanges';

const BET = '50001';
const WITH_TARGET = slipWith({
  bet: {
    autoCashoutConfigured: { autoCashoutConfigStatus: 'CONFIGURED', config: { targetAmount: 15 } },
  },
});

/** One for each request that is still unanswered. */
const requests: { body: unknown; lose: () => void }[] = [];

const modalKeys = () => useModalsStore.getState().modals.map(({ key }) => key);
const messages = () => useToastStore.getState().toasts.map(({ message }) => message);
const wait = (ms: number) => act(() => jest.advanceTimersByTimeAsync(ms));
const pressBack = () => act(() => void pressBackKey());
const notice = () => screen.getByTestId('questionNotice');
const setOffer = (amount?: string) =>
  act(() =>
    updateMyBetItemCashout(BET, amount ? offerOf(amount) : { cashoutStatus: 'NOT_POSSIBLE' }),
  );
const endBet = () =>
  act(() => updateMyBetItem(BET, { settlement: { status: 'TOTALLY_CASHED_OUT' } }));

async function press(testId: string, thenWaitMs = 1000) {
  fireEvent.press(screen.getAllByTestId(testId).at(-1)!);
  await wait(thenWaitMs);
}

beforeEach(() => {
  jest.useFakeTimers();
  axios.defaults.adapter = ({ data }) =>
    new Promise((_, reject) => {
      const lose = () => reject(new Error('Network Error'));
      if (data) requests.push({ body: JSON.parse(data), lose });
      else lose();
    });
  useFeaturesStore.setState({ features: { [FEATURES.AUTO_CASHOUT_ENABLED]: 'true' } });
  void forgetCashoutAcceptChanges();
  clearMyBetItems();
  clearModals();
  useToastStore.setState({ toasts: [] });
  pushMyBetItem(WITH_TARGET, 1);
  showRows(
    <>
      <MyBetsPropsProvider>
        <MyBetItemPropsProvider myBetId={BET}>
          <DetailsCashoutSection />
        </MyBetItemPropsProvider>
      </MyBetsPropsProvider>
      <ModalProvider />
    </>,
  );
});

afterEach(async () => {
  for (const request of requests.splice(0)) request.lose();
  // The socket is given a moment to tell what the answer did not.
  await wait(3000);
  forgetMoneyRequest(cashoutRequestOf(BET));
  jest.useRealTimers();
});

test('the modals of a target outlast a refetch, and close when the bet ends', async () => {
  await press('auto-cashout-button');
  await press('auto-cashout-card-delete-button');
  act(() => holdMyBetItems());
  act(() => pushMyBetItem(WITH_TARGET, 1));
  expect(modalKeys()).toEqual(['auto-cashout', 'turn-off-auto-cashout']);

  endBet();
  expect(modalKeys()).toEqual([]);
});

test('the button names the live offer, rests when that has fallen, and sends what it names', async () => {
  const confirm = () => screen.getByTestId('cashoutConfirmButton');
  await press(`cashoutButton-active-${BET}`);
  expect(confirm()).toHaveTextContent('Potwierdź cashout 8,36 PLN');
  setOffer('16.72');
  expect(confirm()).toBeEnabled();

  setOffer('4.18');
  expect(confirm()).toHaveTextContent('Potwierdź cashout 4,18 PLN');
  expect(confirm()).toBeDisabled();
  expect(notice()).toHaveTextContent('Oferta spadła z 16,72 PLN do 4,18 PLN.');
  await wait(500);
  // Whoever goes on tapping has not read it.
  fireEvent(confirm().parent!, 'startShouldSetResponderCapture');
  await wait(500);
  expect(confirm()).toBeDisabled();
  // Nor can anybody read it while there is none.
  setOffer();
  await wait(1000);
  setOffer('4.18');
  await wait(500);
  expect(confirm()).toBeDisabled();
  await wait(100);

  // The store has the next offer already, the screen not yet.
  act(() => {
    updateMyBetItemCashout(BET, offerOf('2.09'));
    fireEvent.press(confirm());
  });
  await wait(0);
  expect(requests[0]!.body).toMatchObject({ cashoutAmount: '4.18', acceptedCashOutChanges: false });
});

test.each([
  [`cashoutButton-active-${BET}`, 'cashoutConfirmButton', 'Anuluj'],
  ['auto-cashout-card-delete-button', 'yes-turn-off-button', 'Nie, zostaw'],
])(
  'while the request of %s runs there is no way out; after a way out nothing is sent',
  async (opener, yes, no) => {
    await press(opener);
    const keys = modalKeys();
    act(() => {
      fireEvent.press(screen.getByTestId(yes));
      fireEvent.press(screen.getByText(no));
    });
    await wait(0);
    pressBack();
    await wait(1000);
    expect(modalKeys()).toEqual(keys);
    expect(notice()).toBeOnTheScreen();
    expect(screen.getByText(no)).toBeDisabled();

    requests.splice(0)[0]!.lose();
    await wait(5000);
    act(() => {
      fireEvent.press(screen.getByText(no));
      fireEvent.press(screen.getByTestId(yes));
    });
    await wait(0);
    expect([modalKeys(), requests]).toEqual([[], []]);
  },
);

test.each([
  ['cashout', `cashoutButton-active-${BET}`, 'cashoutConfirmButton', /cashout mógł się udać/],
  ['target', 'auto-cashout-card-delete-button', 'yes-turn-off-button', /Sprawdź na kuponie/],
])(
  'the question of a %s whose answer is late can be left, and the customer is told',
  async (_, opener, yes, text) => {
    await press(opener);
    await press(yes, 5000);
    fireEvent.press(screen.getByText('Zamknij'));
    await wait(1000);
    expect([modalKeys(), messages()]).toEqual([[], []]);

    requests.splice(0)[0]!.lose();
    await wait(3000);
    expect(messages()).toEqual([expect.stringMatching(text)]);
  },
);

test('the back key, meant for the question, leaves the success that has just come', async () => {
  act(() => showPaid(8.36));
  pressBack();
  expect(screen.getByTestId('cashoutPaidAmount')).toHaveTextContent('8,36 PLN');

  await wait(1000);
  pressBack();
  expect(modalKeys()).toEqual([]);
});

test('cash-outs that are found out together are told one after the other, also by ear', async () => {
  const say = jest.spyOn(AccessibilityInfo, 'announceForAccessibility').mockClear();
  act(() => [8.36, 4.18].forEach(showPaid));
  // The list that lies below may go meanwhile, as its customer has pressed a tab.
  act(() => removeMyBetModals());
  await wait(1000);
  pressBack();
  // Meant for the one above.
  pressBack();
  expect(screen.getByTestId('cashoutPaidAmount')).toHaveTextContent('8,36 PLN');
  expect(say.mock.calls.flat()).toEqual([
    expect.stringMatching(/^Cashout zrealizowany. 4,18 PLN$/),
    expect.stringMatching(/^Cashout zrealizowany. 8,36 PLN$/),
  ]);

  await wait(1000);
  pressBack();
  expect(modalKeys()).toEqual([]);
});

/** The steps of the automatic cash-out, up to the question whether to cash out at once. */
async function reachOffer() {
  await press('auto-cashout-button');
  fireEvent.changeText(screen.getByTestId('amount-input'), '5');
  await press('auto-cashout-action-button');
}

test.each([
  ['cashoutConfirmButton', () => press(`cashoutButton-active-${BET}`), /cashout mógł się udać/],
  ['yes-cashout-button', reachOffer, /cashout mógł się udać/],
  ['yes-turn-off-button', () => press('auto-cashout-card-delete-button'), /Sprawdź na kuponie/],
])(
  'a doubt about %s that its question has shown for a moment only is told again outside',
  async (yes, ask, text) => {
    await ask();
    await press(yes);
    requests.splice(0)[0]!.lose();
    await wait(2100);
    expect(notice()).toHaveTextContent(text);
    expect(messages()).toEqual([]);
    pressBack();
    await wait(500);
    expect(messages()).toEqual([expect.stringMatching(text)]);
  },
);

test('the automatic cash-out asks about an offer that it has reached, and sends the choice that it shows', async () => {
  await reachOffer();
  expect(screen.getByTestId('acceptCashoutChangesSwitch')).not.toBeChecked();
  await press('acceptCashoutChangesSwitch');
  await press('yes-cashout-button');
  expect(requests[0]!.body).toMatchObject({ cashoutAmount: '8.36', acceptedCashOutChanges: true });
});

test('after the way back to the target nothing is cashed out in the same go', async () => {
  await reachOffer();
  act(() => {
    fireEvent.press(screen.getByTestId('go-back-to-editing-button'));
    fireEvent.press(screen.getByTestId('yes-cashout-button'));
  });
  await wait(0);
  expect(requests).toEqual([]);
});

test('a choice that a busy phone hands over together with the "yes" is sent', async () => {
  await press(`cashoutButton-active-${BET}`);
  await press('acceptCashoutChangesSwitch');
  act(() => {
    fireEvent.press(screen.getByTestId('acceptCashoutChangesSwitch'));
    fireEvent.press(screen.getByTestId('cashoutConfirmButton'));
  });
  await wait(0);
  expect(requests[0]!.body).toMatchObject({ acceptedCashOutChanges: false });
});

describe('a target that is put right and sent in one go', () => {
  /** Types 18, then what is to hold, and presses the button before that has rendered. */
  async function correctTo(amount: string) {
    await press('auto-cashout-button');
    fireEvent.changeText(screen.getByTestId('amount-input'), '18');
    act(() => {
      fireEvent.changeText(screen.getByTestId('amount-input'), amount);
      fireEvent.press(screen.getByTestId('auto-cashout-action-button'));
    });
    await wait(1000);
  }

  test('is the one that is saved', async () => {
    act(() => setAutoCashoutConfig(BET, null));
    await correctTo('15');
    expect(requests.map(({ body }) => body)).toMatchObject([{ targetAmount: 15 }]);
  });

  test('is the one that the question names', async () => {
    await correctTo('16');
    expect(screen.getByText(/z 15,00 PLN na 16,00 PLN/)).toBeOnTheScreen();
    await press('yes-change-amount-button');
    expect(requests[0]!.body).toMatchObject({ targetAmount: 16 });
  });

  test.each([
    ['an offer that has reached it', '5', 'yes-cashout-button'],
    ['nothing above the win', '99', 'auto-cashout-summary-box'],
    ['nothing that is set already', '15', 'auto-cashout-summary-box'],
  ])('leads to %s', async (_, amount, testId) => {
    await correctTo(amount);
    expect(screen.getByTestId(testId)).toBeOnTheScreen();
    expect(requests).toEqual([]);
  });
});

test('a bet that cannot be cashed out has no automatic cash-out either', () => {
  setOffer();
  expect(screen.queryByTestId('auto-cashout-button')).toBeNull();
});
