import axios from 'axios';
import { type ComponentType, Fragment, type ReactNode, useEffect } from 'react';
import { connectAccountClient } from '@/app/account';
import { useAuthStore } from '@/app/auth';
import { translate } from '@/app/i18n';
import { forgetMoneyRequest } from '@/app/money';
import { connections } from '@/app/tracking/events/connections';
import { getQueryClient, QueryProvider } from '@/kit/query';
import { useToastStore } from '@/kit/toasts';
import { forgetRecordedCalls, recordedCalls } from '@/platform/recorder';
import { eventually, mount, pause } from '@/testing/mount';
import { withOperator } from '@/testing/operator';
import { signIn } from '@/testing/signIn';
import { betSlipRefIdsSelector } from '../selections/selectors';
import { useBetSlipSharePlacedBet } from '../share/useBetSlipSharePlacedBet';
import { useBetSlipStore } from '../slip/store';
import { BetSlipWebSocketProvider } from '../socket/BetSlipWebSocketProvider';
import { match, pick } from '../testing/play';
import { betSlipGetFreebet, useActiveFreebets } from '../wallet/activeFreebet';
import { BetSlipPlaceProvider, useBetSlipPlace } from './BetSlipPlaceProvider';
import { betSlipPlaceLockSelector } from './placeLock';
import { resumeBet } from './placement';
import { BET_REQUEST } from './sentBets';
import { useUnreadTerms } from './unreadTerms';

const mockShare = jest.fn(async (_coupon: unknown) => true);
jest.mock('@/coupons/useShareBetOnChat', () => ({
  useShareBetOnChat: () => ({ share: mockShare }),
}));

const operator = withOperator();
const path = '/online-api/v4/betslip/place';
const socketPath = '/online-api/v1/bet-slip';
const slip = useBetSlipStore.getState;
const JAN = { id: 101, money: 1000 };
const FAILED = { isSuccess: false, errors: [{ errorCode: 'unexpected-error' }] };
const UNSENT = { isSuccess: false, errors: [{ errorCode: 'not-sent' }] };

type View = ReturnType<typeof useBetSlipPlace>;

/** As the app's whole view holds the sheet. */
function AppView({ children }: { children: ReactNode }) {
  useEffect(resumeBet, []);
  return children;
}

async function openSheet(Around: ComponentType<{ children: ReactNode }> = Fragment) {
  const rendered = jest.fn<void, [View]>();
  const renderedShare = jest.fn<void, [() => Promise<boolean>]>();
  function Sheet() {
    rendered(useBetSlipPlace());
    useUnreadTerms();
    renderedShare(useBetSlipSharePlacedBet(() => undefined).share);
    return null;
  }
  const { unmount } = await mount(
    <Around>
      <BetSlipPlaceProvider>
        <Sheet />
      </BetSlipPlaceProvider>
    </Around>,
  );
  const view = () => rendered.mock.lastCall![0];
  async function outcome() {
    await pause();
    await eventually(() => expect(view().isPending).toBe(false));
    return view();
  }
  function press(...typed: Parameters<View['place']>) {
    view().place(...typed);
    return outcome();
  }
  return { view, outcome, press, share: () => renderedShare.mock.lastCall![0](), close: unmount };
}

async function placeable() {
  await pause();
  await operator.control.texts();
  await eventually(() => expect(betSlipPlaceLockSelector(slip())).toBeNull());
}

/** What has happened at the operator and in the analytics. */
async function expectBooks(expected: { requests: number; paid: number; events: string[] }) {
  const balance = await operator.control.balance({ id: JAN.id });
  expect({
    requests: (await operator.control.requests({ path })).length,
    paid: JAN.money - balance.MAIN_CUSTOMER_ACCOUNT_BALANCE,
    events: recordedCalls('analytics')
      .map(({ args }) => args[0])
      .filter((name) => name !== 'add_a_bet'),
  }).toEqual(expected);
}

connectAccountClient({ getToken: () => useAuthStore.getState().token, onSessionEnded: jest.fn() });

beforeEach(async () => {
  await signIn('jan');
  forgetMoneyRequest(BET_REQUEST);
  useToastStore.setState(useToastStore.getInitialState());
  slip().clearBetSlip();
  slip().changeSettings('betSlipAcceptedOdds', 'NONE');
  await operator.control.market({ id: `${match(1001)}#1`, selectionId: '1', price: 2.1 });
  await mount(<BetSlipWebSocketProvider />);
  slip().toggleSelection(pick(1001));
  await placeable();
  forgetRecordedCalls();
});

afterEach(async () => {
  getQueryClient().clear();
  expect(await operator.control.complaints()).toEqual([]);
});

describe('a bet is placed, and paid for', () => {
  test('a single', async () => {
    const sheet = await openSheet();
    expect(await sheet.press()).toMatchObject({
      isSuccess: true,
      isError: false,
      entityId: '50001',
      maxPotentialReturnAfterTax: 18.48,
    });
    await expectBooks({ requests: 1, paid: 10, events: ['place_bet'] });
    expect(await operator.control.requests({ path })).toMatchObject([
      { headers: { 'x-odds-session': 'S101', sbplatfrom: 'MOBILE' } },
    ]);
  });

  test('whatever else the answer says', async () => {
    const odd = { entityId: null, bonusDetails: null, multiwin: null, ticketCount: {} };
    const body = { errors: null, ...odd, total: { totalStake: 'ten', maxPotentialReturn: 20 } };
    await operator.control.fail({ path, isDone: true, body });
    expect(await (await openSheet()).press()).toMatchObject({ isSuccess: true });
    await expectBooks({ requests: 1, paid: 10, events: ['place_bet'] });
  });

  test('with the stake and the tickets typed just before the press', async () => {
    slip().changeActiveTab('multiwin');
    await placeable();
    const sheet = await openSheet();
    expect(await sheet.press({ stake: '7.5', ticketsCount: '3' })).toMatchObject({
      isSuccess: true,
      multiwin: true,
      ticketCount: 3,
      entityId: '50001',
    });
    await expectBooks({ requests: 1, paid: 22.5, events: ['place_bet'] });
  });

  test('a system with a banker', async () => {
    slip().toggleSelections([pick(1002), pick(1003), pick(1009)]);
    await placeable();
    slip().changeActiveTab('system');
    slip().toggleSelectionBanker(pick(1001));
    slip().updateSelectedCombinations({ '2/3': 3 });
    await placeable();
    expect(await (await openSheet()).press()).toMatchObject({ isSuccess: true, totalStake: 30 });
    await expectBooks({ requests: 1, paid: 30, events: ['place_bet'] });
  });

  test('a bet builder beside a plain selection', async () => {
    slip().toggleSelection(pick(1002), true);
    slip().toggleSelection(pick(1002, '18#total=2.5', '12'), true);
    await placeable();
    expect(await (await openSheet()).press()).toMatchObject({ isSuccess: true });
    await expectBooks({ requests: 1, paid: 10, events: ['place_bet'] });
  });

  test('whatever goes wrong in the analytics', async () => {
    const { onBetPlaced } = connections;
    connections.onBetPlaced = () => {
      throw new Error('The analytics are down');
    };
    const outcome = await (await openSheet()).press();
    connections.onBetPlaced = onBetPlaced;
    expect(outcome).toMatchObject({ isSuccess: true });
    expect(recordedCalls('reporter')).toHaveLength(1);
  });

  test('a free bet, which costs no money', async () => {
    function WalletToggles() {
      useActiveFreebets();
      return null;
    }
    await mount(
      <QueryProvider>
        <WalletToggles />
      </QueryProvider>,
    );
    await eventually(() => expect(betSlipGetFreebet()).toBe('123'));
    slip().changeSettings('betSlipWalletMode', 'FREE_BET');
    await placeable();
    expect(await (await openSheet()).press({ stake: '20' })).toMatchObject({ isSuccess: true });
    await expectBooks({ requests: 1, paid: 0, events: ['place_bet'] });
    expect(await operator.control.balance({ id: JAN.id })).toMatchObject({
      TURNOVER_BALANCE_FREEBET: 0,
    });
  });
});

describe('a bet is not placed, and costs nothing', () => {
  test('refused, with the reason, until the refusal is put away', async () => {
    const sheet = await openSheet();
    expect(await sheet.press({ stake: '1' })).toMatchObject({
      isSuccess: false,
      isError: true,
      errors: [{ errorCode: 'error.limit.unitStake.minimum', errorData: { minimum: '2.00' } }],
    });
    await expectBooks({ requests: 1, paid: 0, events: [] });
    sheet.view().reset();
    expect(await sheet.outcome()).toMatchObject({ isError: false, isSuccess: false });
  });

  test('refused, until the slip changes after that could be read', async () => {
    const sheet = await openSheet();
    const refusal = { errors: [{ errorCode: '70030070' }] };
    await operator.control.fail({ path, status: 400, body: refusal });
    await sheet.press();
    slip().toggleSelection(pick(1002));
    expect(await sheet.outcome()).toMatchObject(refusal);
    await pause(1100);
    slip().toggleSelection(pick(1002));
    expect(await sheet.outcome()).toMatchObject({ errors: [] });
  });

  test('when the odds move while it is on its way; the next press takes the new ones', async () => {
    const sheet = await openSheet();
    await operator.control.fail({ path, delay: 200 });
    const outcome = sheet.press();
    await operator.control.market({ id: `${match(1001)}#1`, selectionId: '1', price: 1.9 });
    expect(await outcome).toMatchObject({ errors: [{ errorCode: '70030051' }] });
    await expectBooks({ requests: 1, paid: 0, events: ['error_bet'] });
    await pause(1100);
    expect(await sheet.press()).toMatchObject({ isSuccess: true, maxTotalPrice: 1.9 });
  });

  test('a press before the refusal can have been read takes no new odds', async () => {
    const sheet = await openSheet();
    const refusal = { errors: [{ errorCode: '70030051' }] };
    await operator.control.fail({ path, status: 400, body: refusal });
    await sheet.press();
    await pause(600);
    expect(await sheet.press()).toMatchObject(refusal);
    await expectBooks({ requests: 1, paid: 0, events: ['error_bet'] });
  });

  test('what was pressed while the phone was busy does not pass over a refusal', async () => {
    const sheet = await openSheet();
    const refusal = { errors: [{ errorCode: '70030051' }] };
    await operator.control.fail({ path, status: 400, body: refusal });
    await sheet.press();
    // A press waits behind the work, and is handled after timers that have run out meanwhile.
    for (const end = performance.now() + 1500; performance.now() < end;);
    await new Promise((resolve) => setTimeout(resolve));
    sheet.view().place();
    expect(await sheet.outcome()).toMatchObject(refusal);
    await expectBooks({ requests: 1, paid: 0, events: ['error_bet'] });
  });

  test.each([
    ['a text from a failing server', { status: 500, body: 'Oops' }, 'unexpected-error'],
    ['a failure that lists no errors', { status: 500, body: { errors: [] } }, 'unexpected-error'],
    ["a gateway's time-out", { status: 504 }, 'unexpected-error'],
    ['a page in place of an answer', { status: 200, body: '<html>' }, 'unexpected-error'],
    ['a success without a list of errors', { status: 200, body: { id: '1' } }, 'unexpected-error'],
    ['a request that never arrives', { drop: 'before' as const }, 'unexpected-error'],
    ['an ended session', { status: 401 }, 'signed-out'],
    ['too many requests', { status: 429, body: 'Slow down' }, 'too-many'],
    ['a refusal without a reason', { status: 409 }, 'other'],
  ])('%s', async (_, failure, errorCode) => {
    const sheet = await openSheet();
    await operator.control.fail({ path, ...failure });
    expect(await sheet.press()).toMatchObject({ isSuccess: false, errors: [{ errorCode }] });
    await expectBooks({ requests: 1, paid: 0, events: [] });
    expect(recordedCalls('reporter')).toMatchObject([
      { args: [expect.anything(), { tags: { type: '[betSlipPlace]' } }] },
    ]);
    expect(JSON.stringify(recordedCalls('reporter'))).not.toContain('S101');
  });

  test('nothing is sent while a selection waits for its price', async () => {
    const sheet = await openSheet();
    slip().toggleSelection(pick(1002));
    expect(await sheet.press()).toMatchObject(UNSENT);
    await expectBooks({ requests: 0, paid: 0, events: [] });
  });
});

describe('nothing is sent that the customer has not seen', () => {
  async function expectNothingSent(...typed: Parameters<View['place']>) {
    const outcome = await (await openSheet()).press(...typed);
    await expectBooks({ requests: 0, paid: 0, events: [] });
    expect(outcome).toMatchObject(UNSENT);
  }

  test.each(['', '1e2', '0x10', '12,5', '9.999'])('the stake field reads "%s"', async (stake) => {
    slip().changeStake('500');
    await expectNothingSent({ stake });
  });

  test('the ticket field is empty', async () => {
    slip().changeActiveTab('multiwin');
    slip().changeMultiwinTicketsCount('20');
    await placeable();
    await expectNothingSent({ ticketsCount: '' });
  });

  test('a system has grown, and the total stake on screen is still the old one', async () => {
    slip().toggleSelections([pick(1002), pick(1003)]);
    slip().changeActiveTab('system');
    slip().updateSelectedCombinations({ '3/3': 1 });
    await placeable();
    await operator.control.sockets({ action: 'silence', path: socketPath });
    slip().updateSelectedCombinations({ '1/3': 3, '2/3': 3, '3/3': 1 });
    await pause(50);
    expect(slip().betSlipTotal.totalStake).toBe(10);
    await expectNothingSent();
  });

  test('on a slow line, the reply about the system before does not unlock this one', async () => {
    slip().toggleSelections([pick(1002), pick(1003)]);
    slip().changeActiveTab('system');
    await eventually(() => expect(betSlipPlaceLockSelector(slip())).toBe('server-errors'));
    await operator.control.sockets({ action: 'lag', path: socketPath, ms: 800 });
    slip().updateSelectedCombinations({ '3/3': 1 });
    await pause(300);
    slip().updateSelectedCombinations({ '1/3': 3, '2/3': 3, '3/3': 1 });

    // The first moment at which a press would pay for all seven bets.
    await eventually(() => expect(betSlipPlaceLockSelector(slip())).toBeNull());
    expect(slip().betSlipTotal.totalStake).toBe(70);
  });

  test('the odds fell while the socket was down; once it is back the bet can be placed', async () => {
    slip().changeSettings('betSlipAcceptedOdds', 'ALL');
    await operator.control.sockets({ action: 'refuse', path: socketPath });
    await operator.control.sockets({ action: 'drop', path: socketPath });
    await operator.control.market({ id: `${match(1001)}#1`, selectionId: '1', price: 1.2 });
    await pause(50);
    await expectNothingSent();

    await operator.control.sockets({ action: 'accept', path: socketPath });
    await placeable();
    expect(slip().betSlipTotal.maxTotalPrice).toBe(1.2);
  });
});

describe('the outcome reaches the customer who placed the bet', () => {
  const toasts = () => JSON.stringify(useToastStore.getState());

  test.each([
    ['placed', {}, 'sb_betSlip:placed.title'],
    ['refused', { status: 400, body: { errors: [{ errorCode: '1' }] } }, 'sb_betSlip:away.refused'],
    ['lost', { drop: 'after' as const }, 'sb_betSlip:away.unknown'],
    ['not allowed', { status: 401 }, 'sb_betSlipMessages:betslip.signed-out'],
  ])('%s after the sheet was closed and the slip changed', async (_, failure, text) => {
    await operator.control.fail({ path, delay: 200, ...failure });
    const sheet = await openSheet();
    sheet.view().place();
    await sheet.close();
    slip().toggleSelection(pick(1002));
    await eventually(() => expect(toasts()).toContain(translate(text)), 2000);
  });

  test('who closes the sheet before they can have read it', async () => {
    await operator.control.fail({ path, status: 429 });
    const sheet = await openSheet();
    await sheet.press();
    expect(useToastStore.getState()).toEqual(useToastStore.getInitialState());
    await sheet.close();
    expect(toasts()).toContain(translate('sb_betSlipMessages:betslip.too-many'));
  });

  test.each([
    ['before the answer', 0],
    ['before they can have read it', 200],
  ])('once they are back, if they were signed out %s', async (_, delay) => {
    await operator.control.fail({ path, delay: 100 });
    const sheet = await openSheet();
    sheet.view().place();
    await pause(delay);
    useAuthStore.getState().signOut();
    await sheet.close();
    await eventually(() => expectBooks({ requests: 1, paid: 10, events: ['place_bet'] }));
    await pause(50);
    expect(toasts()).not.toContain(translate('sb_betSlip:placed.title'));
    await signIn('jan');
    expect(toasts()).toContain(translate('sb_betSlip:placed.title'));
  });

  test('once more, if the session ends just after they have closed the sheet, whose slip is free', async () => {
    const first = await openSheet();
    await first.press();
    await first.close();
    expect(toasts()).toContain(translate('sb_betSlip:placed.title'));
    useToastStore.setState(useToastStore.getInitialState());
    await signIn('jan');
    expect(toasts()).toContain(translate('sb_betSlip:placed.title'));
    expect(await (await openSheet()).press()).toMatchObject({ isSuccess: true, entityId: '50002' });
  });

  test.each([
    ['before they can have read it', 0, [translate('sb_betSlip:placed.title')]],
    ['later', 1100, []],
  ])(
    'if the whole view goes with the open sheet %s, and the slip is empty',
    async (_, ms, told) => {
      const sheet = await openSheet(AppView);
      await sheet.press();
      await pause(ms);
      await sheet.close();
      expect(useToastStore.getState().toasts.map(({ message }) => message)).toEqual(told);
      expect(betSlipRefIdsSelector(slip())).toEqual([]);
      expect((await openSheet(AppView)).view().isSuccess).toBe(false);
    },
  );

  test('once they are back, and what was picked again meanwhile is a new bet', async () => {
    const sheet = await openSheet();
    await sheet.press();
    useAuthStore.getState().signOut();
    await sheet.close();
    await pause(50);
    slip().toggleSelection(pick(1001));
    await signIn('jan');
    expect(toasts()).toContain(translate('sb_betSlip:placed.title'));
    expect((await openSheet()).view().isSuccess).toBe(false);
    expect(betSlipRefIdsSelector(slip())).toEqual([pick(1001)]);
  });

  test('and not the next one, who can place the slip for himself', async () => {
    await operator.control.fail({ path, delay: 500 });
    const sheet = await openSheet();
    sheet.view().place();
    await sheet.close();
    await signIn('karol');
    await eventually(() => expectBooks({ requests: 1, paid: 10, events: ['place_bet'] }));

    const next = await openSheet();
    expect(next.view().isSuccess).toBe(false);
    expect(toasts()).not.toContain(translate('sb_betSlip:placed.title'));
    expect(await next.press()).toMatchObject({ isSuccess: true, entityId: '50002' });
  });
});

describe('without an answer the outcome is unknown, and nothing is repeated', () => {
  test('the answer is lost', async () => {
    const sheet = await openSheet();
    await operator.control.fail({ path, drop: 'after' });
    expect(await sheet.press()).toMatchObject(FAILED);
    sheet.view().reset();
    await pause(1200);
    expect(sheet.view()).toMatchObject(FAILED);
    await expectBooks({ requests: 1, paid: 10, events: [] });
  });

  test('the second half of a double tap is no second bet, but a later press is', async () => {
    const sheet = await openSheet();
    await operator.control.fail({ path, drop: 'after' });
    await sheet.press();
    await pause(200);
    expect(await sheet.press()).toMatchObject(FAILED);
    await expectBooks({ requests: 1, paid: 10, events: [] });

    await pause(2000);
    expect(await sheet.press()).toMatchObject({ isSuccess: true });
  });

  test('the next sheet warns and pauses too, until the bet has left the slip', async () => {
    const first = await openSheet();
    await operator.control.fail({ path, drop: 'after' });
    await first.press();
    await first.close();

    const second = await openSheet();
    expect(await second.press()).toMatchObject(FAILED);
    await expectBooks({ requests: 1, paid: 10, events: [] });
    await second.close();
    slip().toggleSelection(pick(1002));
    slip().removeSelection(pick(1001));
    expect((await openSheet()).view().isError).toBe(false);
  });

  test('the wait ends', async () => {
    const sheet = await openSheet();
    await operator.control.fail({ path, delay: 10_000 });
    const hurry = axios.interceptors.request.use((request) => ({
      ...request,
      timeout: (request.timeout ?? 0) / 300,
    }));
    const outcome = await sheet.press().finally(() => axios.interceptors.request.eject(hurry));
    expect(outcome).toMatchObject(FAILED);
    await expectBooks({ requests: 1, paid: 0, events: [] });
  });
});

describe('one press is one bet', () => {
  beforeEach(() => operator.control.fail({ path, delay: 200 }));

  test('pressed twice, pressed in another view, and pressed again once placed', async () => {
    const [sheet, panel] = [await openSheet(), await openSheet()];
    sheet.view().place();
    panel.view().place();
    expect(await sheet.press({ stake: '99' })).toMatchObject({ isSuccess: true });
    expect(await sheet.press()).toMatchObject({ entityId: '50001' });
    await expectBooks({ requests: 1, paid: 10, events: ['place_bet'] });
  });

  test('the slip changes while it is being placed', async () => {
    const sheet = await openSheet();
    const outcome = sheet.press();
    slip().toggleSelection(pick(1002));
    slip().changeStake('500');
    sheet.view().reset();
    expect(await outcome).toMatchObject({ isSuccess: true, totalStake: 10, maxTotalPrice: 2.1 });
    await expectBooks({ requests: 1, paid: 10, events: ['place_bet'] });
  });

  test.each([0, 400])('another event is picked meanwhile, %i ms before reopening', async (ms) => {
    const first = await openSheet();
    first.view().place();
    await first.close();
    slip().toggleSelection(pick(1002));
    await pause(ms);

    const second = await openSheet();
    expect(await second.outcome()).toMatchObject({ isSuccess: true });
    await second.share();
    expect(mockShare.mock.lastCall?.[0]).toMatchObject({
      barcode: '50001',
      betType: 'SINGLE',
      positions: [{ eventId: match(1001) }],
    });
    second.view().clearPlacedBet();
    expect(betSlipRefIdsSelector(slip())).toEqual([pick(1002)]);
  });

  test.each([0, 400])(
    'the sheet is closed meanwhile, and opened %i ms later: it tells, once',
    async (ms) => {
      const first = await openSheet();
      first.view().place();
      await first.close();
      await pause(ms);
      const second = await openSheet();
      expect(await second.press()).toMatchObject({ isSuccess: true });
      await expectBooks({ requests: 1, paid: 10, events: ['place_bet'] });
      await second.close();
      expect((await openSheet()).view().isSuccess).toBe(false);
    },
  );
});
