import { UserApiClient } from '@/app/account';
import { initialState, useAuthStore } from '@/app/auth';
import { BackgroundProvider } from '@/kit/background';
import { forgetRecordedCalls, recordedCalls } from '@/platform/recorder';
import { eventually, mount } from '@/testing/mount';
import { withOperator } from '@/testing/operator';
import { getDevice } from '../sign-in/device';
import { readLoginAnswer, startSession } from '../sign-in/startSession';
import { onMessage } from './feed';
import {
  balanceCheckBalanceSelector,
  balancesSelector,
  BalanceWebSocketProvider,
  resetSessionData,
  useBalanceStore,
  useWsOffersStore,
} from '.';

const operator = withOperator();

const balances = () => balancesSelector(useBalanceStore.getState());
const pln = (amount: number) => ({ amount, currency: 'PLN' });
const offer = (offerQueueId: number, isSeenByCustomer?: boolean) => ({
  offerQueueId,
  isSeenByCustomer,
  offerPlayerInfo: {},
});

async function signIn(login: string) {
  const body = { login, password: 'Haslo1!a', ...getDevice() };
  startSession(readLoginAnswer(await UserApiClient.post('/customer/session/login', body)));
}

beforeEach(() => {
  useAuthStore.setState(initialState);
  resetSessionData();
  forgetRecordedCalls();
});

test('the socket follows the session: balances, offers, the next customer, the end', async () => {
  await mount(
    <BackgroundProvider>
      <BalanceWebSocketProvider />
    </BackgroundProvider>,
  );
  await signIn('jan');
  await eventually(() =>
    expect(balances()).toEqual({ balance: 1000, bonusBalance: 50, freebetBalance: 20 }),
  );

  await operator.control.pushOffers({ id: 101, offers: { queue: [503] } });
  await eventually(() =>
    expect(useWsOffersStore.getState().offers.queue).toMatchObject([{ offerQueueId: 503 }]),
  );

  await signIn('anna');
  await eventually(() => expect(balances().balance).toBe(1.5));
  await operator.control.customer({ id: 101, balance: { MAIN_CUSTOMER_ACCOUNT_BALANCE: 7 } });
  expect(balances().balance).toBe(1.5);

  await operator.control.session({ id: 102, end: 'socket' });
  await eventually(() => expect(useAuthStore.getState().token).toBeNull());
  expect(recordedCalls('reporter')).toEqual([]);
});

test('a balance that a message leaves out keeps its value, in both forms of the message', () => {
  onMessage({ type: 'CUSTOMER_BALANCE', data: { balance: { TURNOVER_BONUS: pln(5) } } });
  onMessage({
    notificationType: 'CUSTOMER_BALANCE',
    customerBalances: { MAIN_CUSTOMER_ACCOUNT_BALANCE: pln(9) },
  });
  expect(balances()).toEqual({ balance: 9, bonusBalance: 5, freebetBalance: 0 });

  onMessage({ type: 'CUSTOMER_BALANCE', data: { balance: { TURNOVER_BONUS: pln(0) } } });
  expect(balances().bonusBalance).toBe(0);
});

test.each([
  { type: 'CUSTOMER_BALANCE', data: { balance: {} } },
  { type: 'CUSTOMER_OFFERS', data: { offers: [] } },
  { error: 'SOMETHING_NEW' },
])('%j is reported and changes nothing', (message) => {
  onMessage(message);
  expect(recordedCalls('reporter')[0]?.args[1]).toMatchObject({
    tags: { type: '[BalanceWebSocketProvider]' },
  });
  expect(useBalanceStore.getState().isLoading).toBe(true);
  expect(useWsOffersStore.getState().wsOffersReceived).toBe(false);
});

test('an odd offer costs neither the balance nor the other offers', () => {
  const offers = { queue: [{ offerQueueId: 'x' }, offer(1)], odd: [null] };
  onMessage({ type: 'INITIAL_STATE', data: { offers, balance: { TURNOVER_BONUS: pln(5) } } });
  expect(balances().bonusBalance).toBe(5);
  expect(useWsOffersStore.getState().offers).toEqual({ queue: [offer(1)], odd: [] });
});

test.each([
  [{ TURNOVER_BONUS: null, TURNOVER_BALANCE_FREEBET: pln(3) }, null, 0, 3],
  [{ TURNOVER_BONUS: { amount: '5' }, TURNOVER_BALANCE_FREEBET: { amount: 'x' } }, {}, 5, 0],
])('beside %j and offers %j all else counts', (bonuses, offers, bonusBalance, freebetBalance) => {
  const balance = { MAIN_CUSTOMER_ACCOUNT_BALANCE: pln(9), ...bonuses };
  onMessage({ type: 'INITIAL_STATE', data: { offers, balance } });
  expect(balances()).toEqual({ balance: 9, bonusBalance, freebetBalance });
});

test('a balance pays what it shows, though adding up in binary left it a hair below', () => {
  const balance = { MAIN_CUSTOMER_ACCOUNT_BALANCE: pln(29.999999999999993) };
  onMessage({ type: 'CUSTOMER_BALANCE', data: { balance } });
  expect(balances().balance).toBe(30);
});

test('real money that cannot be read is not taken for none', () => {
  const balance = { MAIN_CUSTOMER_ACCOUNT_BALANCE: { amount: null }, TURNOVER_BONUS: pln(5) };
  onMessage({ type: 'INITIAL_STATE', data: { offers: {}, balance } });
  expect(useBalanceStore.getState().isLoading).toBe(true);
});

test('an unknown token does not end the session', async () => {
  await signIn('jan');
  onMessage({ error: 'INVALID_SESSION' });
  expect(useAuthStore.getState().status).toBe('signIn');
});

test('pushed offers: seen ones stay out, other keys stay in, and none outlives the session', () => {
  onMessage({ type: 'INITIAL_STATE', data: { offers: {}, balance: { TURNOVER_BONUS: pln(5) } } });
  expect(useWsOffersStore.getState().wsOffersReceived).toBe(false);

  onMessage({ type: 'CUSTOMER_OFFERS', data: { offers: { a: [offer(1), offer(2, true)] } } });
  onMessage({ type: 'CUSTOMER_OFFERS', data: { offers: { b: [offer(3), offer(4)] } } });
  useWsOffersStore.getState().removeWsOffer(3);
  expect(useWsOffersStore.getState()).toMatchObject({
    offers: { a: [offer(1)], b: [offer(4)] },
    wsOffersReceived: true,
  });

  resetSessionData();
  expect(useWsOffersStore.getState().offers).toEqual({});
  expect(useWsOffersStore.getState().wsOffersReceived).toBe(false);
  expect(useBalanceStore.getState().isLoading).toBe(true);
  expect(balances().bonusBalance).toBe(0);
});

test.each([
  [1.99, 5, true],
  [2, 5, false],
  [1.99, 0, false],
])('with %d PLN and a bonus of %d, the bonus can be used: %s', (main, bonus, canUseBonus) => {
  useBalanceStore
    .getState()
    .setBalances({ MAIN_CUSTOMER_ACCOUNT_BALANCE: pln(main), TURNOVER_BONUS: pln(bonus) });
  expect(balanceCheckBalanceSelector(useBalanceStore.getState())).toMatchObject({ canUseBonus });
});
