import { connectAccountClient } from '@/app/account';
import { useAuthStore } from '@/app/auth';
import {
  type BetSlipError,
  markWalletRead,
  useAwaitedFunds,
  useBetSlipStore,
  useUnreadTerms,
  WalletType,
} from '@/betslip/model';
import { pick } from '@/betslip/model/testing/play';
import { getQueryClient, QueryProvider } from '@/kit/query';
import { BalanceType, useBalanceStore } from '@/session/balance';
import { eventually, mount } from '@/testing/mount';
import { withOperator } from '@/testing/operator';
import { signIn } from '@/testing/signIn';
import { BetSlipMessagesProvider, useLocalMessages } from '../messages/BetSlipMessagesProvider';
import { useWalletChoice } from './useWalletChoice';

const operator = withOperator();
const LIST = '/rest/kelvaro/offers/turnover/balance/freebet';

connectAccountClient({ getToken: () => useAuthStore.getState().token, onSessionEnded: jest.fn() });

const pln = (amount: number) => ({ amount, currency: 'PLN' });
const hearBalance = (freebet?: number) =>
  useBalanceStore.getState().setBalances({
    [BalanceType.MAIN]: pln(1000),
    [BalanceType.FREE_BET]: freebet === undefined ? undefined : pln(freebet),
  });

type Choice = ReturnType<typeof useWalletChoice>;

/** The footer of a slip that was left with the free bet chosen. */
async function openFooter() {
  const rendered = jest.fn<
    void,
    [Choice, ReturnType<typeof useAwaitedFunds>, BetSlipError[], boolean]
  >();
  function Footer() {
    rendered(useWalletChoice(), useAwaitedFunds(), useLocalMessages(), useUnreadTerms().isUnread);
    return null;
  }
  await mount(
    <QueryProvider>
      <BetSlipMessagesProvider>
        <Footer />
      </BetSlipMessagesProvider>
    </QueryProvider>,
  );
  const choice = () => rendered.mock.lastCall![0];
  const footer = () => [choice().wallet, ...rendered.mock.lastCall!.slice(1, 3)];
  const isUnread = () => rendered.mock.lastCall![3];
  return { footer, choice, isUnread };
}

const FREEBET = [WalletType.FREE_BET, null, []];
const OWN_MONEY = [WalletType.REAL_MONEY, null, [{ errorCode: 'own_money_info' }]];

beforeEach(async () => {
  getQueryClient().clear();
  useBalanceStore.getState().resetStore();
  useBetSlipStore.getState().changeSettings('betSlipWalletMode', WalletType.FREE_BET);
  markWalletRead(WalletType.FREE_BET);
  await signIn('jan');
});

test('a chosen free bet waits for a late balance', async () => {
  const { footer } = await openFooter();
  await eventually(async () =>
    expect(await operator.control.requests({ path: LIST })).toHaveLength(1),
  );
  expect(footer()).toEqual([WalletType.FREE_BET, 'balance', []]);
  hearBalance(20);
  await eventually(() => expect(footer()).toEqual(FREEBET));
});

const listed = (active: object[] | null) => ({
  status: 200,
  body: { code: 200, data: { history: [], queue: [], active } },
});

test.each([
  ['does not come', { status: 404 }],
  ['is null', listed(null)],
  ['holds an odd record', listed([{ offerId: 123, offerName: 5 }])],
  ['gives no id', listed([{ offerId: 0 }])],
])('a chosen free bet waits for its list, which is asked for again if it %s', async (_, answer) => {
  await operator.control.fail({ path: LIST, ...answer, times: 2 });
  hearBalance(20);
  const { footer } = await openFooter();
  await eventually(async () =>
    expect(await operator.control.requests({ path: LIST })).toHaveLength(2),
  );
  expect(footer()).toEqual([WalletType.FREE_BET, 'freebet', []]);
  await eventually(() => expect(footer()).toEqual(FREEBET));
});

test('a free bet whose balance could not be read is judged by its list', async () => {
  hearBalance();
  const { footer } = await openFooter();
  await eventually(() => expect(footer()).toEqual(FREEBET));
});

test('a chosen free bet can be turned off while its list is late', async () => {
  await operator.control.fail({ path: LIST, delay: 1000 });
  hearBalance(20);
  const { choice, isUnread } = await openFooter();
  expect(choice()).toMatchObject({ wallet: WalletType.FREE_BET, isLookingUp: false });
  choice().onFreebetPress();
  await eventually(() =>
    expect(choice()).toMatchObject({ wallet: WalletType.REAL_MONEY, isLookingUp: true }),
  );
  expect(isUnread()).toBe(false);
});

test('while a free bet is looked up, and when there is none, no press pays with own money unread', async () => {
  await signIn('karol');
  useBetSlipStore.getState().changeSettings('betSlipWalletMode', WalletType.REAL_MONEY);
  markWalletRead(WalletType.REAL_MONEY);
  hearBalance(20);
  const { choice, isUnread, footer } = await openFooter();
  await eventually(() => expect(choice().isLookingUp).toBe(false));
  // For longer than the button rests.
  await operator.control.fail({ path: LIST, delay: 1500 });
  choice().onFreebetPress();
  await eventually(() => expect(isUnread()).toBe(true));
  const wasUnread: boolean[] = [];
  await eventually(() => {
    wasUnread.push(isUnread());
    expect(footer()[2]).toEqual([{ errorCode: 'freebet_not_available' }]);
  });
  expect(wasUnread).not.toContain(false);
  await eventually(() => expect(isUnread()).toBe(false));
});

test.each([
  ['balance', 'jan', 0],
  ['list', 'karol', 20],
])('a free bet that the %s no longer has gives way to own money', async (_, login, freebet) => {
  await signIn(login);
  hearBalance(freebet);
  const { footer, isUnread } = await openFooter();
  await eventually(() => expect(footer()).toEqual(OWN_MONEY));
  expect(isUnread()).toBe(true);
  await eventually(() => expect(isUnread()).toBe(false));
});

test('the Multiwin tab takes own money, and a bonus falls due: both must be read first', async () => {
  hearBalance(20);
  const { choice, isUnread } = await openFooter();
  useBetSlipStore.getState().changeActiveTab('multiwin');
  await eventually(() => expect(isUnread()).toBe(true));

  useBetSlipStore.getState().changeActiveTab('single');
  await eventually(() => expect(choice().wallet).toBe(WalletType.FREE_BET));
  choice().onFreebetPress();
  await eventually(() => expect(isUnread()).toBe(false), 500);
  useBalanceStore
    .getState()
    .setBalances({ [BalanceType.MAIN]: pln(1), [BalanceType.BONUS]: pln(10) });
  await eventually(() => expect(choice().wallet).toBe(WalletType.BONUS));
  expect(isUnread()).toBe(true);
});

test('of a new slip nobody has seen another wallet: neither after a free bet nor with a bonus', async () => {
  const { toggleSelection, removeSelection } = useBetSlipStore.getState();
  toggleSelection(pick(1));
  removeSelection(pick(1));
  hearBalance(20);
  const { choice, isUnread } = await openFooter();
  expect([choice().wallet, isUnread()]).toEqual([WalletType.REAL_MONEY, false]);

  useBalanceStore
    .getState()
    .setBalances({ [BalanceType.MAIN]: pln(1), [BalanceType.BONUS]: pln(10) });
  await eventually(() => expect(choice().wallet).toBe(WalletType.BONUS));
  expect(isUnread()).toBe(false);
});

test('a wanted bonus that cannot pay yet: own money pays only once that can have been read', async () => {
  useBetSlipStore.getState().changeSettings('betSlipWalletMode', WalletType.REAL_MONEY);
  markWalletRead(WalletType.REAL_MONEY);
  const { choice, isUnread } = await openFooter();
  useBalanceStore.getState().setBalances({
    [BalanceType.MAIN]: pln(1000),
    [BalanceType.BONUS]: pln(20),
  });
  await eventually(() => expect(choice().offersBonus).toBe(true));
  expect(isUnread()).toBe(false);
  choice().onBonusPress();
  await eventually(() => expect(isUnread()).toBe(true));
});
