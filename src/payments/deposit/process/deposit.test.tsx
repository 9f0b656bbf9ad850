/*
 * Plays whole deposits against a test operator, from the first press to the message the customer
 * sees. startDeposit begins them; followLink and resumeDeposit take them up again from a link or a
 * remembered request. The tests judge mostly by outcome(), which sets the operator's books beside
 * the sheets and toasts on show. Requests, ended deposits and toasts are module state shared by
 * all tests, so they are cleared before each one. The operator numbers deposits from 8001, which
 * lets a test name a deposit in advance.
 */
import { connectAccountClient, UserApiClient } from '@/app/account';
import { isSignedInSelector, useAuthStore } from '@/app/auth';
import { translate } from '@/app/i18n';
import { forgetMoneyRequest, getMoneyRequest } from '@/app/money';
import { offerTrigger } from '@/bonuses';
import { DOUBLE_TAP_MS } from '@/kit/doubleTap';
import { clearModals } from '@/kit/modals';
import { useToastStore } from '@/kit/toasts';
import { forgetRecordedCalls, recordedCalls } from '@/platform/recorder';
import { eventually, pause } from '@/testing/mount';
import { withOperator } from '@/testing/operator';
import { signIn } from '@/testing/signIn';
import { resumePayments } from '../../resumePayments';
import { openSheets } from '../../testing/openSheets';
import type { DepositValues } from '../form/depositForm';
import { DEPOSIT_CALLBACK_URL } from '../provider-page/providerAddresses';
import { getProviderPage } from '../provider-page/providerPage';
import { useEndedDeposits } from './endedDeposits';
import { followLink, resumeDeposit } from './followDeposit';
import { startDeposit } from './startDeposit';

// It would look for offers long after the test.
jest.mock('@/bonuses', () => ({ offerTrigger: jest.fn() }));

const operator = withOperator();
const PAYMENT = '/rest/kelvaro/payment';
const INITIALIZE = `${PAYMENT}/payment/initialize`;
const PROCESS = `${PAYMENT}/payment/process`;
/**
 * Only the start of the address: the question about one deposit goes to `/8001/status` below it.
 */
const STATUS = `${PAYMENT}/transfer`;
const UNEXPECTED = translate('vm_core:core.unexpectedError');
const SIGNED_OUT = translate('vm_core:core.notDone.signedOut');
const TOO_MANY = translate('vm_core:core.notDone.tooMany');
const RESTRICTED = translate('vm_common:account.limits.deposit.snackbarMessages.restriction');
const PAID = translate('vm_common:account.balance.deposit.success.subtitle');
/**
 * A web page where the platform's JSON is expected, as a Wi-Fi sign-in page would give. It does
 * not tell whether the payment went through.
 */
const HOTEL = '<html>Who are you?</html>';

const byPage: DepositValues = {
  amount: '50',
  selectedProvider: { providerId: 1, paymentProvider: 'PRZELEWY_24_DEPOSIT' },
  additionalData: { regulationAccept: true },
  voucherCode: '',
};
const byBlik = (voucherCode: string): DepositValues => ({
  ...byPage,
  selectedProvider: { providerId: 4, paymentProvider: 'TPAY_BLIK_DEPOSIT' },
  voucherCode,
});
/**
 * Stands for the screen: it has focus throughout, and its mocks record what the deposit asks of
 * it.
 */
const form = { isFocused: () => true, openProviderPage: jest.fn(), showWrongBlikCode: jest.fn() };

/** What the customer sees beside what the operator has in its books. */
async function outcome() {
  // `sent` counts process requests only, so a deposit that fails at initialize shows 0. `paid` is
  // the change from the 1000 that customer 101 starts with.
  const { control } = operator;
  const sent = await control.requests({ path: PROCESS });
  const { MAIN_CUSTOMER_ACCOUNT_BALANCE: balance } = await control.balance({ id: 101 });
  const toasts = useToastStore.getState().toasts.map(({ message }) => message);
  return { sent: sent.length, paid: balance - 1000, sheets: openSheets(), toasts };
}
/**
 * Polls until the given keys match and ignores the others. An expectation of nothing can match at
 * once, before anything has had time to appear.
 */
const sees = (expected: Partial<Awaited<ReturnType<typeof outcome>>>) =>
  eventually(async () => expect(await outcome()).toMatchObject(expected));

/** Until the customer is on the provider's page. */
const openPage = () =>
  eventually(() => getProviderPage() ?? Promise.reject(new Error('No page is open')));

// The token is read from the store when asked for, so signing in as somebody else in mid-test
// changes whose requests follow.
connectAccountClient({
  getToken: () => useAuthStore.getState().token,
  onSessionEnded: () => useAuthStore.getState().signOut(),
});

beforeEach(async () => {
  // Comes before the clearing, because a sign-in can show a message that was held back earlier.
  await signIn('jan');
  ['deposit', 'deposit 8001'].forEach(forgetMoneyRequest);
  // The first deposit of the next test is 8001 again, and must not count as one whose end was
  // already told.
  useEndedDeposits.setState({ ids: [] });
  jest.clearAllMocks();
  clearModals();
  useToastStore.setState({ toasts: [] });
  forgetRecordedCalls();
});
afterEach(async () => expect(await operator.control.complaints()).toEqual([]));

test('many presses begin one deposit, which is a success only once it is paid', async () => {
  // Not awaited, because a deposit by page goes on until the customer has left that page.
  void startDeposit(byPage, form);
  void startDeposit(byPage, form);
  const page = await openPage();
  // The form still takes presses while the page slides in.
  void startDeposit(byPage, form);
  expect(form.openProviderPage).toHaveBeenCalledTimes(1);
  expect(await outcome()).toEqual({ sent: 1, paid: 0, sheets: [], toasts: [] });

  // `true` means that the customer waits for the confirmation, which brings up the waiting sheet.
  // With `false` that sheet does not come.
  page.leave(true);
  await sees({ sheets: ['Czekamy na potwierdzenie wpłaty'] });
  void startDeposit(byPage, form);
  await operator.control.payment({ id: 8001, status: 'SUCCESS' });
  await sees({ sheets: ['Wpłata przyjęta'] });
  expect(await outcome()).toMatchObject({ sent: 1, paid: 50, toasts: [] });

  // Four presses were made, yet one start and one success are logged.
  const events = recordedCalls('analytics', 'logEvent').map(({ args }) => args[0]);
  expect(events).toEqual(['deposit_start', 'deposit_success']);
  expect(offerTrigger).toHaveBeenCalledTimes(1);
});

test('whoever comes back from the bank through the phone’s browser waits for the confirmation', async () => {
  void startDeposit(byPage, form);
  await openPage();
  // Takes the listener that was registered for links and calls it as the phone would. A foreign
  // address must leave the page open; only the callback address ends it.
  const [onLink] = recordedCalls('links', 'onLink')[0]!.args as [(url: string) => void];
  onLink('https://example.com/live');
  expect(getProviderPage()).toBeDefined();
  onLink(`${DEPOSIT_CALLBACK_URL}?transactionId=8001`);
  // The same link opens the form, which finds the number in it.
  followLink('8001');
  await sees({ sheets: ['Czekamy na potwierdzenie wpłaty'] });
  await operator.control.payment({ id: 8001, status: 'SUCCESS' });
  await sees({ paid: 50, sheets: ['Wpłata przyjęta'] });
  expect(offerTrigger).toHaveBeenCalledTimes(1);
});

describe('a link with the number of a deposit', () => {
  const WAITS = { sheets: ['Czekamy na potwierdzenie wpłaty'] };
  const NOTHING = { sheets: [], toasts: [] };
  // Money requests are kept in localStorage. The number vanishing from there is the sign that a
  // silent request is over, which neither a sheet nor a toast would show.
  const isForgotten = () =>
    eventually(() => expect(localStorage.getItem('money-requests')).not.toContain('8001'));

  /** On the operator's website: 8001. */
  async function beginElsewhere(login: string) {
    await signIn(login);
    // Posted straight to the platform, past startDeposit, so the app itself has no memory of this
    // deposit.
    await UserApiClient.post('/payment/payment/process', {
      callbackUrl: DEPOSIT_CALLBACK_URL,
      additionalData: '{"regulationAccept":"true"}',
      providerId: 1,
      transactionAmount: 50,
      transactionCurrency: 'PLN',
    });
    await signIn('jan');
  }

  test('that is nobody’s, or somebody else’s, says nothing', async () => {
    // The order matters: in the first round 8001 does not exist yet, and in the second it belongs
    // to karol.
    for (const begin of [async () => {}, () => beginElsewhere('karol')]) {
      await begin();
      followLink('8001');
      await isForgotten();
      expect(await outcome()).toMatchObject(NOTHING);
    }
    // Not even when the first answer was lost.
    await operator.control.fail({ path: STATUS, drop: 'before' });
    followLink('8001');
    // With the first answer lost, the app cannot know yet whose deposit it is, so it shows the
    // waiting sheet. This must be seen first, since NOTHING also matches before the sheet opens.
    await sees(WAITS);
    await sees(NOTHING);
    await isForgotten();
  });

  test('that was begun on the website tells its end, once', async () => {
    await beginElsewhere('jan');
    followLink('8001');
    followLink('8001');
    await sees(WAITS);
    await operator.control.payment({ id: 8001, status: 'SUCCESS' });
    await sees({ paid: 50, sheets: ['Wpłata przyjęta'], toasts: [] });

    // Sheet and request are both gone now, so the silence that follows must come from remembering
    // that this deposit has ended.
    clearModals();
    forgetMoneyRequest('deposit');
    followLink('8001');
    await isForgotten();
    expect(await outcome()).toMatchObject(NOTHING);
  });

  test('tells a success that the app did not live to show, though the first answer was lost', async () => {
    await beginElsewhere('jan');
    await operator.control.fail({ path: STATUS, drop: 'before' });
    followLink('8001');
    await sees(WAITS);
    await operator.control.payment({ id: 8001, status: 'SUCCESS' });
    await sees({ sheets: ['Wpłata przyjęta'] });

    // The memo is what a request keeps for being resumed. It is taken before the request is
    // forgotten, then handed back as after a restart, and the success must show again although it
    // was shown before.
    const { memo } = getMoneyRequest('deposit');
    clearModals();
    forgetMoneyRequest('deposit');
    // Waits out the double-tap time, so that the resumption is not taken for a repeat.
    await pause(DOUBLE_TAP_MS + 100);
    resumeDeposit('deposit', memo);
    await sees({ sheets: ['Wpłata przyjęta'] });
  });

  test('waits for its customer if the session has ended', async () => {
    await beginElsewhere('jan');
    await operator.control.fail({ path: STATUS, code: 421 });
    const stop = resumePayments();
    followLink('8001');
    await eventually(() => expect(isSignedInSelector(useAuthStore.getState())).toBe(false));
    await signIn('karol');
    // An absence cannot be polled for, so a wrong message gets a moment to appear before the
    // check.
    await pause(50);
    expect(await outcome()).toMatchObject(NOTHING);
    await signIn('jan');
    await sees(WAITS);
    await operator.control.payment({ id: 8001, status: 'SUCCESS' });
    await sees({ paid: 50, sheets: ['Wpłata przyjęta'] });
    stop();
  });
});

// What matters is whether the money may have moved. Trouble at initialize, or a clear refusal at
// process, counts as refused and gives a toast. A process answer that is lost or unreadable leaves
// the outcome unknown, even if the request never arrived, because the app cannot tell the two
// apart.
test.each([
  [{ path: INITIALIZE, drop: 'before' as const }, 'refused', UNEXPECTED],
  [{ path: INITIALIZE, status: 500 }, 'refused', UNEXPECTED],
  [{ path: INITIALIZE, body: HOTEL }, 'refused', UNEXPECTED],
  [{ path: INITIALIZE, status: 429 }, 'refused', TOO_MANY],
  [{ path: PROCESS, status: 401 }, 'refused', SIGNED_OUT],
  [{ path: PROCESS, body: { code: 200, data: { success: false } } }, 'refused', UNEXPECTED],
  [{ path: PROCESS, drop: 'before' as const }, 'unknown', undefined],
  [{ path: PROCESS, drop: 'after' as const }, 'unknown', undefined],
  [{ path: PROCESS, status: 502, isDone: true }, 'unknown', undefined],
  [{ path: PROCESS, body: HOTEL, isDone: true }, 'unknown', undefined],
])('after %j the outcome is %s', async (failure, status, toast) => {
  await operator.control.fail(failure);
  await startDeposit(byPage, form);
  expect(getMoneyRequest('deposit').status).toBe(status);
  // `paid` is 0 even where the operator carried out the request, since a deposit by page is only
  // begun by it.
  expect(await outcome()).toEqual({
    sent: failure.path === PROCESS ? 1 : 0,
    paid: 0,
    sheets: status === 'unknown' ? ['Brak potwierdzenia wpłaty'] : [],
    toasts: toast ? [toast] : [],
  });
  expect(form.openProviderPage).not.toHaveBeenCalled();
});

test('a session that ended under the request is told as the reason at the next sign-in', async () => {
  await operator.control.fail({ path: INITIALIZE, code: 421 });
  await startDeposit(byPage, form);
  // Nothing is told while signed out; the reason is held back until the customer returns.
  expect((await outcome()).toasts).toEqual([]);
  await signIn('jan');
  expect((await outcome()).toasts).toEqual([SIGNED_OUT]);
});

test('an address that is no page of the web is not opened', async () => {
  // Everything but the address looks like a success, so the address alone must cause the refusal.
  const data = { success: true, transactionId: 1, externalRequestUrl: 'javascript:alert(1)' };
  await operator.control.fail({ path: PROCESS, body: { code: 200, data } });
  await startDeposit(byPage, form);
  expect(form.openProviderPage).not.toHaveBeenCalled();
  expect((await outcome()).toasts).toEqual([UNEXPECTED]);
});

describe('BLIK', () => {
  test('a wrong code begins nothing; a paid one whose answer is lost is not called wrong', async () => {
    await startDeposit(byBlik('000000'), form);
    expect(form.showWrongBlikCode).toHaveBeenCalledTimes(1);
    expect(await outcome()).toMatchObject({ sheets: [], toasts: [] });

    // Without the pause the second start could be dropped as a double tap of the first.
    await pause(DOUBLE_TAP_MS + 100);
    // The operator carries out this payment but answers with a web page. The customer must hear of
    // a doubt, neither of a wrong code nor of a success.
    await operator.control.fail({ path: PROCESS, isDone: true, body: HOTEL });
    await startDeposit(byBlik('123456'), form);
    expect(form.showWrongBlikCode).toHaveBeenCalledTimes(1);
    expect(await outcome()).toMatchObject({ sent: 2, sheets: ['Brak potwierdzenia wpłaty'] });
  });

  test.each([
    ['a code of the answer', { code: 200, data: { success: false, responseCode: 1234 } }, []],
    ["the platform's own code", { code: 44, description: 'No' }, []],
    ['a code with a text of its own', { code: 57, description: 'No' }, [RESTRICTED]],
  ])('refused with %s', async (_, body, toasts) => {
    await operator.control.fail({ path: PROCESS, body });
    await startDeposit(byBlik('123456'), form);
    // The rows without a toast are those blamed on the code. Code 57 has a text of its own, so it
    // is told as a toast and the code field stays clear.
    expect(form.showWrongBlikCode).toHaveBeenCalledTimes(toasts.length === 0 ? 1 : 0);
    expect(await outcome()).toMatchObject({ paid: 0, sheets: [], toasts });
  });

  test('trouble with a question does not end the following', async () => {
    await operator.control.fail({ path: STATUS, status: 503 });
    const deposit = startDeposit(byBlik('123456'), form);
    await sees({ sheets: [translate('vm_common:account.balance.deposit.confirm_blik.title')] });
    // Moving the operator's clock on gets the BLIK payment confirmed, so no payment() call is
    // needed. The one failed question must not have stopped the asking by then.
    await operator.control.clock({ advance: 4 });
    await deposit;
    expect(await outcome()).toMatchObject({ paid: 50, sheets: ['Wpłata przyjęta'], toasts: [] });
  });

  test('a session that ends leaves the doubt, which the next sign-in clears', async () => {
    await operator.control.fail({ path: STATUS, code: 421 });
    const stop = resumePayments();
    await startDeposit(byBlik('123456'), form);
    clearModals();
    expect((await outcome()).toasts).toEqual([]);

    // The payment goes through while nobody is signed in. karol must see nothing of it, and jan
    // gets the success at his next sign-in.
    await operator.control.clock({ advance: 4 });
    await signIn('karol');
    await pause(50);
    expect((await outcome()).sheets).toEqual([]);
    await signIn('jan');
    await sees({ paid: 50, sheets: ['Wpłata przyjęta'] });
    stop();
  });
});

test.each([true, false])(
  'a success that is told again after a sign-out counts once; waited for: %s',
  async (isAwaited) => {
    const deposit = startDeposit(byPage, form);
    (await openPage()).leave(isAwaited);
    // Only a deposit that nobody waits for can be awaited here; the other one still needs the
    // confirmation sent on the next line.
    if (!isAwaited) await deposit;
    await operator.control.payment({ id: 8001, status: 'SUCCESS' });
    const told = isAwaited ? { sheets: ['Wpłata przyjęta'] } : { toasts: [PAID] };
    await sees(told);
    useAuthStore.getState().signOut();
    clearModals();
    useToastStore.setState({ toasts: [] });
    await signIn('jan');
    // The message comes a second time in the same form, while the analytics and the offer below
    // must not repeat.
    await sees(told);

    const events = recordedCalls('analytics', 'logEvent').map(({ args }) => args[0]);
    expect(events).toEqual(['deposit_start', 'deposit_success']);
    expect(offerTrigger).toHaveBeenCalledTimes(1);
  },
);

test('a failure that is told again after a sign-out is reported once', async () => {
  await operator.control.fail({ path: INITIALIZE, status: 500 });
  await startDeposit(byPage, form);
  useAuthStore.getState().signOut();
  useToastStore.setState({ toasts: [] });
  await signIn('jan');
  expect((await outcome()).toasts).toContain(UNEXPECTED);
  // The toast may return after the sign-in, but the error report must not be sent again with it.
  expect(recordedCalls('reporter', 'captureException')).toHaveLength(1);
});

describe('whoever leaves the provider’s page', () => {
  test('after paying there sees the success', async () => {
    void startDeposit(byPage, form);
    const page = await openPage();
    // Paid before the page is left, so although the customer did not choose to wait, the success
    // is found and shown as a sheet.
    await operator.control.payment({ id: 8001, status: 'SUCCESS' });
    page.leave(false);
    await sees({ paid: 50, sheets: ['Wpłata przyjęta'] });
  });

  test('and comes back by the bank’s link hears of a refusal too', async () => {
    const deposit = startDeposit(byPage, form);
    const page = await openPage();
    await operator.control.payment({ id: 8001, status: 'DECLINED' });
    page.leave(false);
    await deposit;
    // A refusal stays silent for somebody who left without waiting. Coming back by the link counts
    // as asking, so the same refusal is then shown.
    expect(await outcome()).toMatchObject({ sheets: [], toasts: [] });
    followLink('8001');
    await sees({ sheets: ['Wpłata odrzucona'] });
  });

  test('because the session ends hears of the success after the next sign-in', async () => {
    const stop = resumePayments();
    const deposit = startDeposit(byPage, form);
    const page = await openPage();
    // Signed out before the page is left, so the deposit ends without an answer and has to be
    // taken up again by resumePayments.
    useAuthStore.getState().signOut();
    page.leave(false);
    await deposit;
    expect(await outcome()).toMatchObject({ sheets: [], toasts: [] });

    await operator.control.payment({ id: 8001, status: 'SUCCESS' });
    await signIn('jan');
    await sees({ paid: 50, sheets: ['Wpłata przyjęta'] });
    stop();
  });

  test('may begin another deposit after the first answer, and still hears of a success', async () => {
    // Holds back the first status answer for 300 ms. The press after 100 ms falls into that gap
    // and must begin nothing, so `sent` is still 1 once the request is idle.
    await operator.control.fail({ path: STATUS, delay: 300 });
    void startDeposit(byPage, form);
    (await openPage()).leave(false);
    await pause(100);
    await startDeposit(byPage, form);
    await eventually(() => expect(getMoneyRequest('deposit').status).toBe('idle'));
    expect(await outcome()).toEqual({ sent: 1, paid: 0, sheets: [], toasts: [] });

    void startDeposit(byPage, form);
    const second = await openPage();
    await operator.control.payment({ id: 8001, status: 'SUCCESS' });
    // The second deposit is in front now, so the success of the first comes as a toast. The sheet
    // is left to 8002.
    await sees({ sent: 2, paid: 50, sheets: [], toasts: [PAID] });
    await operator.control.payment({ id: 8002, status: 'DECLINED' });
    second.leave(true);
    await sees({ sheets: ['Wpłata odrzucona'] });
  });
});

test('each start asks once about a payment that was left, until it is paid', async () => {
  void startDeposit(byPage, form);
  const page = await openPage();
  // Uses the deposit's own key, so the question runs beside the main "deposit" request instead of
  // replacing it.
  const askAtStart = () =>
    resumeDeposit('deposit 8001', { transactionId: '8001', isAwaited: false });
  askAtStart();
  await eventually(() => expect(getMoneyRequest('deposit 8001').status).toBe('unknown'));
  // Exactly one question: an unpaid answer leaves the request unknown and is not asked again until
  // the next start.
  expect(await operator.control.requests({ path: `${STATUS}/8001/status` })).toHaveLength(1);

  await operator.control.payment({ id: 8001, status: 'SUCCESS' });
  askAtStart();
  await sees({ paid: 50, toasts: [PAID] });
  // Ends the deposit that was still waiting on its open page.
  page.leave(false);
});

test('the next customer hears nothing of a deposit', async () => {
  // The answer to initialize takes 300 ms and the customer changes after about 20, so it arrives
  // in karol's session. The deposit must stop there, before the process request.
  await operator.control.fail({ path: INITIALIZE, delay: 300 });
  const late = startDeposit(byBlik('123456'), form);
  await pause(20);
  await signIn('karol');
  await late;
  await operator.control.clock({ advance: 4 });

  expect(await outcome()).toEqual({ sent: 0, paid: 0, sheets: [], toasts: [] });
  // outcome() reads customer 101 only, so the other account is checked on its own: its 500 must be
  // untouched.
  expect((await operator.control.balance({ id: 107 })).MAIN_CUSTOMER_ACCOUNT_BALANCE).toBe(500);
  expect(getMoneyRequest('deposit').status).toBe('idle');
});
