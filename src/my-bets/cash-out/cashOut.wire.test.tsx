import { clearModals, openModal, useModalsStore } from '@/kit/modals';
import { eventually, pause } from '@/testing/mount';
import { withOperator } from '@/testing/operator';
import { signIn } from '@/testing/signIn';
import { isOpenBet } from '../model/status';
import { getMyBet } from '../model/store';
import { mountList, storedIds } from '../testing/mountList';
import { saveTarget } from './automatic/saveTarget';
import { cashOut } from './cashOut';
import { getTarget } from './rules';

const operator = withOperator();
const CASHOUT = '/online-api/v2/cashout';
const TARGET = '/online-api/auto-cashout';
const marketId = 'of#op:match:1001#1';
const [BET, OTHER_BET] = ['50001', '50002'];

const BetModal = ({ myBetId }: { myBetId: string }) => myBetId;
const open = (key: string, myBetId: string) => openModal(key, <BetModal myBetId={myBetId} />);
const modalKeys = () => useModalsStore.getState().modals.map(({ key }) => key);
const showSuccess = jest.fn();

async function outcome() {
  const { control } = operator;
  const balance = await control.balance({ id: 101 });
  return {
    requests: (await control.requests({ path: CASHOUT })).length,
    paid: Number((balance.MAIN_CUSTOMER_ACCOUNT_BALANCE - 1000).toFixed(2)),
    shown: showSuccess.mock.calls.flat(),
  };
}

/** The app still holds the offer of 8.36 when it asks. */
async function moveOfferUnseen(price: number) {
  await operator.control.sockets({ action: 'lag', ms: 2000 });
  await operator.control.market({ id: marketId, selectionId: '1', price });
}

beforeEach(async () => {
  clearModals();
  showSuccess.mockClear();
  await signIn('jan');
  await operator.control.addBet({
    id: 101,
    count: 2,
    selections: [{ marketId, selectionId: '1' }],
  });
  await mountList(2);
});
afterEach(async () => expect(await operator.control.complaints()).toEqual([]));

test("two presses send one request; its success takes the bet and its modals, not another bet's", async () => {
  await operator.control.fail({ path: CASHOUT, delay: 100 });
  open('details', BET);
  const presses = [cashOut(BET, false, showSuccess), cashOut(BET, false, showSuccess)];
  open('cashout-modal', OTHER_BET);
  await Promise.all(presses);

  expect(await outcome()).toEqual({ requests: 1, paid: 8.36, shown: [8.36] });
  expect(modalKeys()).toEqual(['cashout-modal']);
  await eventually(() => expect(storedIds()).toEqual([OTHER_BET]));
});

test.each([
  ['fallen', false, 4.2, { paid: 0, shown: [] }],
  ['fallen', true, 4.2, { paid: 4.18, shown: [4.18] }],
  ['risen', false, 1.05, { paid: 16.72, shown: [16.72] }],
])('an offer that has %s on the way, changes accepted: %s', async (_, accepts, price, expected) => {
  await moveOfferUnseen(price);
  await cashOut(BET, accepts, showSuccess);
  expect(await outcome()).toEqual({ requests: 1, ...expected });
});

test.each([
  [{ status: 409 }],
  [{ status: 500 }],
  [{ body: { cashout: {} } }],
  [{ body: '<html>' }],
  [{ drop: 'before' as const }],
])('after %j nothing is shown or sent again, and a new press pays', async (failure) => {
  await operator.control.fail({ path: CASHOUT, ...failure });
  open('cashout-modal', BET);
  await cashOut(BET, false, showSuccess);
  await pause(50);
  expect(await outcome()).toEqual({ requests: 1, paid: 0, shown: [] });
  expect(modalKeys()).toEqual(['cashout-modal']);

  await cashOut(BET, false, showSuccess);
  expect(await outcome()).toEqual({ requests: 2, paid: 8.36, shown: [8.36] });
});

test('after a lost answer the socket ends the bet, and a new press sends nothing', async () => {
  await operator.control.fail({ path: CASHOUT, drop: 'after' });
  await cashOut(BET, false, showSuccess);
  await eventually(() => expect(isOpenBet(getMyBet(BET)!)).toBe(false));
  await cashOut(BET, false, showSuccess);
  expect(await outcome()).toEqual({ requests: 1, paid: 8.36, shown: [] });
});

test('a bet that has been lost unseen pays nothing', async () => {
  await operator.control.sockets({ action: 'lag', ms: 2000 });
  await operator.control.bet({ entityId: BET, status: 'LOSE' });
  await cashOut(BET, true, showSuccess);
  expect(await outcome()).toEqual({ requests: 1, paid: 0, shown: [] });
});

test('a late success is not shown to the next customer', async () => {
  await operator.control.fail({ path: CASHOUT, delay: 300 });
  const request = cashOut(BET, false, showSuccess);
  await pause(20);
  await signIn('karol');
  await request;
  expect(await outcome()).toEqual({ requests: 1, paid: 8.36, shown: [] });
});

test('a target is sent once, kept only when taken, and closes only the modal that sent it', async () => {
  const { control } = operator;
  await control.sockets({ action: 'lag', ms: 2000 });
  open('auto-cashout', BET);

  await control.fail({ path: TARGET, status: 500 });
  await saveTarget(BET, 15.01);
  expect([getTarget(getMyBet(BET)!), modalKeys()]).toEqual([null, ['auto-cashout']]);

  const presses = [saveTarget(BET, 15.01), saveTarget(BET, 15.01)];
  open('share-my-bet', BET);
  await Promise.all(presses);
  expect([getTarget(getMyBet(BET)!), modalKeys()]).toEqual([15.01, ['share-my-bet']]);
  expect(await control.requests({ path: TARGET })).toHaveLength(2);

  clearModals();
  open('auto-cashout', BET);
  open('turn-off-auto-cashout', BET);
  await saveTarget(BET, null);
  expect([getTarget(getMyBet(BET)!), modalKeys()]).toEqual([null, ['auto-cashout']]);
});
