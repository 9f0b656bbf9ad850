import { act, fireEvent, render, screen } from '@testing-library/react-native/pure';
import { connectAccountClient } from '@/app/account';
import { useAuthStore } from '@/app/auth';
import { translate } from '@/app/i18n';
import { forgetMoneyRequest, getMoneyRequest, moveMoney, READING_MS } from '@/app/money';
import { clearModals } from '@/kit/modals';
import { getQueryClient } from '@/kit/query';
import { useToastStore } from '@/kit/toasts';
import { pressBackKey } from '@/platform/backKey.web';
import { forgetRecordedCalls, recordedCalls } from '@/platform/recorder';
import { eventually, pause } from '@/testing/mount';
import { mountHook } from '@/testing/mountHook';
import { withOperator } from '@/testing/operator';
import { signIn } from '@/testing/signIn';
import { ModalProvider } from '@/ui/modal';
import { ThemeProvider } from '@/ui/theme';
import { resumePayments } from '../resumePayments';
import { openSheets } from '../testing/openSheets';
import { startWithdrawal } from './startWithdrawal';
import { useBankAccount } from './useBankAccount';

const operator = withOperator();
const PAYMENT = '/rest/kelvaro/payment/payment';
const INITIALIZE = `${PAYMENT}/initialize`;
const PROCESS = `${PAYMENT}/process`;
const UNEXPECTED = translate('vm_core:core.unexpectedError');
const TOO_MANY = translate('vm_core:core.notDone.tooMany');
const UNKNOWN = 'Brak potwierdzenia wypłaty';
const REFUSED = 'Wypłata odrzucona';
/** A sheet takes no press before it has come in. */
const SLIDE_MS = 400;

const order = {
  amount: '50',
  selectedProvider: { providerId: 5, paymentProvider: 'BANK_PAYOUT' },
  bank: { accountId: 5 },
};

async function press(testId: string) {
  await eventually(() => screen.getByTestId(testId));
  await pause(SLIDE_MS);
  fireEvent.press(screen.getByTestId(testId));
}

/** What the customer sees beside what the operator has in its books. */
async function outcome(id = 107) {
  const { control } = operator;
  const { MAIN_CUSTOMER_ACCOUNT_BALANCE: balance } = await control.balance({ id });
  return {
    sent: (await control.requests({ path: PROCESS })).length,
    balance,
    sheets: openSheets(),
    toasts: useToastStore.getState().toasts.map(({ message }) => message),
  };
}

connectAccountClient({ getToken: () => useAuthStore.getState().token, onSessionEnded: jest.fn() });

/** Without the outcome of the last test, which is told again at the sign-in. */
async function startAs(login: string) {
  await signIn(login);
  forgetMoneyRequest('withdrawal');
  clearModals();
  useToastStore.setState({ toasts: [] });
  forgetRecordedCalls();
}

beforeEach(() => startAs('karol'));
afterEach(async () => expect(await operator.control.complaints()).toEqual([]));

test('two presses take the money once, and a success is told when it has left', async () => {
  await operator.control.fail({ path: PROCESS, delay: 200 });
  const presses = [startWithdrawal(order), startWithdrawal(order)];
  await eventually(async () => expect((await outcome()).sheets).toEqual(['Zlecamy wypłatę']));
  await Promise.all(presses);

  expect(await outcome()).toEqual({
    sent: 1,
    balance: 450,
    sheets: ['Wypłata zlecona'],
    toasts: [],
  });
  expect(recordedCalls('analytics', 'logEvent').map(({ args }) => args)).toEqual([
    ['withdrawal', { withdrawal: { currency: 'PLN', value: '50' } }],
  ]);
});

test.each([
  [{ path: INITIALIZE, drop: 'before' as const }, 0, 500, [], UNEXPECTED],
  [{ path: PROCESS, drop: 'before' as const }, 1, 500, [UNKNOWN], undefined],
  [{ path: PROCESS, drop: 'after' as const }, 1, 450, [UNKNOWN], undefined],
  [{ path: PROCESS, isDone: true, body: '<html>' }, 1, 450, [UNKNOWN], undefined],
  [{ path: PROCESS, status: 429 }, 1, 500, [REFUSED], TOO_MANY],
  [{ path: PROCESS, body: { code: 200, data: { success: false } } }, 1, 500, [REFUSED], undefined],
])('after %j nothing is sent again by itself', async (failure, sent, balance, sheets, toast) => {
  await operator.control.fail(failure);
  await startWithdrawal(order);
  await pause(50);
  expect(await outcome()).toEqual({ sent, balance, sheets, toasts: toast ? [toast] : [] });
});

test.each([
  [{ amount: 150, currency: 'PLN' }, /150,00/],
  [undefined, /warunek obrotu/],
  [[], /warunek obrotu/],
])('a turnover still missing, told as %j', async (referenceObject, text) => {
  const data = { success: false, responseCode: 2006, referenceObject };
  await operator.control.fail({ path: INITIALIZE, body: { code: 200, data } });
  await startWithdrawal(order);
  const message = expect.stringMatching(text);
  expect(useToastStore.getState().toasts).toMatchObject([{ title: 'Wypłata', message }]);
});

test('the back key that was to leave the form does not put away a doubt before it can be read', async () => {
  render(<ModalProvider />, { wrapper: ThemeProvider });
  await operator.control.fail({ path: PROCESS, drop: 'after' });
  await startWithdrawal(order);
  const pressBack = () => act(() => void pressBackKey());
  pressBack();
  expect((await outcome()).sheets).toEqual([UNKNOWN]);
  await eventually(async () => {
    pressBack();
    expect((await outcome()).sheets).toEqual([]);
  });
  screen.unmount();
});

test.each([
  ['before it can be read is still news', 0, 'done'],
  ['later has been told', READING_MS + 100, 'idle'],
])('a success whose sheet goes with the whole view %s', async (_, ms, status) => {
  render(<ModalProvider />, { wrapper: ThemeProvider });
  await act(() => startWithdrawal(order));
  await pause(ms);
  screen.unmount();
  expect(getMoneyRequest('withdrawal').status).toBe(status);
});

test('whoever is away as it ends learns of it once they are back; nobody else does', async () => {
  await operator.control.fail({ path: PROCESS, delay: 200 });
  const withdrawal = startWithdrawal(order);
  await eventually(async () => expect((await outcome()).sheets).toHaveLength(1));
  useAuthStore.getState().signOut();
  clearModals();
  await withdrawal;
  const unheard = { sent: 1, balance: 450, sheets: [], toasts: [] };
  expect(await outcome()).toEqual(unheard);
  await signIn('jan');
  expect(await outcome()).toEqual(unheard);
  await signIn('karol');
  expect(await outcome()).toEqual({ ...unheard, sheets: ['Wypłata zlecona'] });
});

test('whoever is signed out before they can read it reads it once back, and it counts once', async () => {
  await startWithdrawal(order);
  useAuthStore.getState().signOut();
  clearModals();
  await signIn('karol');
  expect((await outcome()).sheets).toEqual(['Wypłata zlecona']);
  expect(recordedCalls('analytics', 'logEvent')).toHaveLength(1);
});

test.each([
  ['withdrawal', { amount: 50, isDone: true }, 'Wypłata zlecona', []],
  ['withdrawal', { amount: 50 }, UNKNOWN, [UNKNOWN]],
  ['deposit', { isAwaited: false }, 'Brak potwierdzenia wpłaty', ['Brak potwierdzenia wpłaty']],
])(
  'a %s that an earlier run left as %j is told until it is clear',
  async (key, memo, told, later) => {
    render(<ModalProvider />, { wrapper: ThemeProvider });
    await moveMoney(key, { memo, send: async () => ({ status: 'unknown' }) });
    const stop = resumePayments();
    await eventually(() => screen.getByTestId('deposit-status'));
    act(() => void pressBackKey());
    expect((await outcome()).sheets).toEqual([told]);

    await pause(READING_MS + 100);
    useAuthStore.getState().signOut();
    clearModals();
    await signIn('karol');
    expect((await outcome()).sheets).toEqual(later);
    stop();
    forgetMoneyRequest(key);
    screen.unmount();
  },
);

test.each([
  ['INACTIVE', 'being-checked'],
  ['BELONGS_TO_CUSTOMER', 'unconfirmed'],
  ['ACTIVE_AND_BELONGS_TO_CUSTOMER', 'ready'],
] as const)('a bank account that is %s is %s', async (bankAccountVerificationStatus, state) => {
  await operator.control.customer({ id: 107, kyc: { bankAccountVerificationStatus } });
  getQueryClient().clear();
  const account = await mountHook(useBankAccount);
  await eventually(() => expect(account().state).toBe(state));
});

describe('while offers are running', () => {
  const UNTOUCHED = [50, 20];
  const offers = async () => {
    const balance = await operator.control.balance({ id: 101 });
    return [balance.TURNOVER_BONUS, balance.TURNOVER_BALANCE_FREEBET];
  };

  beforeEach(async () => {
    await startAs('jan');
    render(<ModalProvider />, { wrapper: ThemeProvider });
  });
  afterEach(() => screen.unmount());

  test('the customer may cancel them and withdraw in one go', async () => {
    const withdrawal = startWithdrawal(order);
    await press('withdrawal-cancel-offers');
    // Each offer asks for itself.
    await press('offer-cancel-accept');
    expect(await offers()).toEqual(UNTOUCHED);
    await press('offer-cancel-accept');
    await withdrawal;

    expect(await outcome(101)).toMatchObject({
      sent: 1,
      balance: 950,
      sheets: ['Wypłata zlecona'],
    });
    expect(await offers()).toEqual([0, 0]);
  });

  test.each([
    ['withdrawal-keep-offers'],
    ['withdrawal-cancel-offers', 'offer-cancel-close'],
    ['withdrawal-cancel-offers', 'offer-cancel-accept', 'offer-cancel-close'],
  ])('one "no" moves nothing: %s %s %s', async (...answers) => {
    const withdrawal = startWithdrawal(order);
    for (const answer of answers) await press(answer);
    await withdrawal;
    expect(await outcome(101)).toEqual({ sent: 0, balance: 1000, sheets: [], toasts: [] });
    expect(await offers()).toEqual(UNTOUCHED);
  });

  test('a sign-out at the questions ends it', async () => {
    const withdrawal = startWithdrawal(order);
    await press('withdrawal-cancel-offers');
    await eventually(() => screen.getByTestId('offer-cancel-accept'));
    useAuthStore.getState().signOut();
    clearModals();
    await withdrawal;
    expect(await operator.control.requests({ path: INITIALIZE })).toHaveLength(1);
  });
});
