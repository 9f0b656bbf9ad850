import { connectAccountClient } from '@/app/account';
import { useAuthStore } from '@/app/auth';
import { translate } from '@/app/i18n';
import { offerTrigger } from '@/bonuses';
import { clearModals, useModalsStore } from '@/kit/modals';
import { useToastStore } from '@/kit/toasts';
import { forgetRecordedCalls, recordedCalls } from '@/platform/recorder';
import { eventually, pause } from '@/testing/mount';
import { withOperator } from '@/testing/operator';
import { signIn } from '@/testing/signIn';
import type { DepositValues } from '../form/depositForm';
import { getDeposit } from './depositStore';
import { followDeposit } from './followDeposit';
import { startDeposit } from './startDeposit';

// It would look for offers long after the test.
jest.mock('@/bonuses', () => ({ offerTrigger: jest.fn() }));

const operator = withOperator();
const PAYMENT = '/rest/kelvaro/payment';
const PROCESS = `${PAYMENT}/payment/process`;
const UNEXPECTED = translate('vm_core:core.unexpectedError');
const UNCONFIRMED = translate('vm_common:account.balance.unconfirmed');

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
const openPage = jest.fn();

/** What the customer sees beside what the operator has in its books. */
async function outcome() {
  const { control } = operator;
  const sent = await control.requests({ path: PROCESS });
  const { MAIN_CUSTOMER_ACCOUNT_BALANCE: balance } = await control.balance({ id: 101 });
  const sheets = useModalsStore
    .getState()
    .modals.map(({ body }) => 'props' in body && Object(body.props).look.type);
  const toasts = useToastStore.getState().toasts.map(({ message }) => message);
  return { sent: sent.length, paid: balance - 1000, sheets, toasts };
}

connectAccountClient({ getToken: () => useAuthStore.getState().token, onSessionEnded: jest.fn() });

beforeEach(async () => {
  clearModals();
  useToastStore.setState({ toasts: [] });
  forgetRecordedCalls();
  openPage.mockClear();
  await signIn('jan');
});
afterEach(async () => expect(await operator.control.complaints()).toEqual([]));

test('many presses begin one deposit, which is a success only once it is paid', async () => {
  await Promise.all([startDeposit(byPage, openPage), startDeposit(byPage, openPage)]);
  // The form still takes presses while the page slides in.
  await startDeposit(byPage, openPage);
  expect(openPage).toHaveBeenCalledTimes(1);
  expect(getDeposit()).toMatchObject({ step: 'at-provider', transactionId: '8001' });
  expect(await outcome()).toEqual({ sent: 1, paid: 0, sheets: [], toasts: [] });

  const following = followDeposit('8001');
  await eventually(async () => expect((await outcome()).sheets).toEqual(['pending']));
  await startDeposit(byPage, openPage);
  await operator.control.payment({ id: 8001, status: 'SUCCESS' });
  await following;
  expect(await outcome()).toEqual({ sent: 1, paid: 50, sheets: ['success'], toasts: [] });

  const events = recordedCalls('analytics', 'logEvent').map(({ args }) => args[0]);
  expect(events).toEqual(['deposit_start', 'deposit_success']);
  expect(offerTrigger).toHaveBeenCalledTimes(1);
});

test.each([
  [{ path: `${PAYMENT}/payment/initialize`, drop: 'before' as const }, 0, UNEXPECTED],
  [{ path: `${PAYMENT}/payment/initialize`, status: 500 }, 0, UNEXPECTED],
  [{ path: PROCESS, drop: 'after' as const }, 1, UNCONFIRMED],
  [{ path: PROCESS, status: 502 }, 1, UNCONFIRMED],
  [{ path: PROCESS, body: { code: 200, data: { success: false } } }, 1, UNEXPECTED],
])('after %j nothing is repeated, and a new press starts afresh', async (failure, sent, toast) => {
  await operator.control.fail(failure);
  await startDeposit(byPage, openPage);
  await pause(50);
  expect(await outcome()).toEqual({ sent, paid: 0, sheets: [], toasts: [toast] });
  expect(openPage).not.toHaveBeenCalled();

  await startDeposit(byPage, openPage);
  expect(openPage).toHaveBeenCalledTimes(1);
});

test('an amount without a digit is sent as none, and refused', async () => {
  await startDeposit({ ...byPage, amount: '.' }, openPage);
  const [first] = await operator.control.requests({ path: `${PAYMENT}/payment/initialize` });
  expect(first?.body).toMatchObject({ transactionAmount: 0 });
  expect(await outcome()).toMatchObject({ sent: 0, toasts: [UNEXPECTED] });
});

test('an address that is no page of the web is not opened', async () => {
  const data = { success: true, transactionId: 1, externalRequestUrl: 'javascript:alert(1)' };
  await operator.control.fail({ path: PROCESS, body: { code: 200, data } });
  await startDeposit(byPage, openPage);
  expect([openPage.mock.calls, getDeposit()]).toEqual([[], { step: 'none' }]);
  expect((await outcome()).toasts).toEqual([UNEXPECTED]);
});

test('BLIK is followed at once; a wrong code begins nothing', async () => {
  expect(await startDeposit(byBlik('000000'), openPage)).toBe(false);
  expect(await startDeposit(byBlik('123456'), openPage)).toBe(true);
  expect(getDeposit()).toMatchObject({ step: 'followed', isBlik: true, status: 'PENDING' });
  await operator.control.clock({ advance: 4 });
  await eventually(async () => expect((await outcome()).sheets).toEqual(['success']));
  expect(await outcome()).toMatchObject({ sent: 2, paid: 50, toasts: [] });
});

test('a sign-out ends a deposit, and the next customer hears nothing of it', async () => {
  await operator.control.fail({ path: `${PAYMENT}/payment/initialize`, delay: 300 });
  const late = startDeposit(byBlik('123456'), openPage);
  await pause(20);
  await signIn('karol');
  await late;
  await operator.control.clock({ advance: 4 });

  expect(await outcome()).toEqual({ sent: 0, paid: 0, sheets: [], toasts: [] });
  expect((await operator.control.balance({ id: 107 })).MAIN_CUSTOMER_ACCOUNT_BALANCE).toBe(500);
  expect(getDeposit()).toEqual({ step: 'none' });
});
