/*
 * Runs cash-outs and target changes against a simulated operator and checks what was sent, paid,
 * shown and told. The operator can delay, refuse or drop answers and silence the socket, which
 * brings about the cases where the app cannot know whether money has moved. Most cash-out tests
 * end in `outcome()`, which compares the operator's books with what the customer saw. Requests,
 * modals and toasts live outside the mounted list, so they are reset around each test.
 */
import { translate } from '@/app/i18n';
import { forgetMoneyRequest, getMoneyRequest } from '@/app/money';
import { clearModals, openModal, useModalsStore } from '@/kit/modals';
import { useToastStore } from '@/kit/toasts';
import { forgetRecordedCalls, recordedCalls } from '@/platform/recorder';
import { eventually, pause } from '@/testing/mount';
import { withOperator } from '@/testing/operator';
import { signIn } from '@/testing/signIn';
import { getMyBet, updateMyBetItem } from '../model/store';
import { mountList, storedIds } from '../testing/mountList';
import { saveTarget } from './automatic/saveTarget';
import { cashOut } from './cashOut';
import { nextPaidKey } from './outcome/paidSheets';
import { cashoutRequestOf, targetRequestOf } from './requestKeys';
import { getCashoutBody, getTarget } from './rules';

const operator = withOperator();
const CASHOUT = '/online-api/v2/cashout';
const TARGET = '/online-api/auto-cashout';
const marketId = 'of#op:match:1001#1';
/**
 * The ids that the operator gives to the two bets added before each test. The second one shows
 * that nothing spills over to another bet.
 */
const [BET, OTHER_BET] = ['50001', '50002'];

const BetModal = ({ myBetId }: { myBetId: string }) => myBetId;
/**
 * Returns what `openModal` gives back, which one test uses to close the modal again.
 */
const open = (key: string, myBetId: string) => openModal(key, <BetModal myBetId={myBetId} />);
const modalKeys = () => useModalsStore.getState().modals.map(({ key }) => key);
/**
 * Toasts on their way out are skipped, so a message that has been withdrawn no longer counts as
 * told.
 */
const messages = () =>
  useToastStore
    .getState()
    .toasts.filter(({ isLeaving }) => !isLeaving)
    .map(({ message }) => message);
/**
 * Stands in for the sheet that shows the paid amount. Its calls are the amounts, in order.
 */
const showPaid = jest.fn();

/** What the button sends that names the offer which the store holds. */
const bodyOf = (myBetId: string, acceptsChanges = false) =>
  getCashoutBody(getMyBet(myBetId)!, acceptsChanges)!;

/**
 * The body is built at the press, so it names the offer that the store holds then.
 */
const press = (myBetId = BET) => cashOut(bodyOf(myBetId), showPaid);

/**
 * `paid` is what the account holds above 1000, rounded because 1008.36 - 1000 is not exactly 8.36
 * in floating point. `requests` counts from the start of the test, so a second press gives 2.
 */
async function outcome() {
  const { control } = operator;
  const balance = await control.balance({ id: 101 });
  return {
    requests: (await control.requests({ path: CASHOUT })).length,
    paid: Number((balance.MAIN_CUSTOMER_ACCOUNT_BALANCE - 1000).toFixed(2)),
    shown: showPaid.mock.calls.flat(),
    told: messages(),
  };
}

/**
 * The button still names the offer of 8.36. The socket tells of the change after the answer, within
 * the time that the app gives it; on a busy machine perhaps before, which must end in the same way.
 */
async function pressDuring(change: () => Promise<unknown>, acceptsChanges: boolean) {
  // Must be taken before the change, or the request could name the new offer and nothing would be
  // tested.
  const body = bodyOf(BET, acceptsChanges);
  // Holds back the socket's news, so that the press normally overtakes it.
  await operator.control.sockets({ action: 'lag', ms: 500 });
  await change();
  await cashOut(body, showPaid);
}

// The bets have to exist before the list is mounted, and the list has to hold both, as `bodyOf`
// reads them from the store.
beforeEach(async () => {
  clearModals();
  showPaid.mockClear();
  useToastStore.setState({ toasts: [] });
  await signIn('jan');
  await operator.control.addBet({
    id: 101,
    count: 2,
    selections: [{ marketId, selectionId: '1' }],
  });
  await mountList(2);
});
afterEach(async () => {
  // A request that stays on record would colour the next test: after an unknown one, `cashOut`
  // turns a refusal into another unknown.
  for (const id of [BET, OTHER_BET]) forgetMoneyRequest(cashoutRequestOf(id));
  forgetMoneyRequest(targetRequestOf(BET));
  // Each test also fails if the operator has found fault with something the app sent.
  expect(await operator.control.complaints()).toEqual([]);
});

// The delay keeps the first request open while the second press comes, so that the two really
// overlap.
test("two presses send one request; its success takes the bet and its modals, not another bet's", async () => {
  await operator.control.fail({ path: CASHOUT, delay: 100 });
  open('details', BET);
  const presses = [press(), press()];
  // Opened while the request is under way. It belongs to the other bet and has to survive the
  // success.
  open('cashout-modal', OTHER_BET);
  await Promise.all(presses);

  expect(await outcome()).toEqual({ requests: 1, paid: 8.36, shown: [8.36], told: [] });
  expect(modalKeys()).toEqual(['cashout-modal']);
  await eventually(() => expect(storedIds()).toEqual([OTHER_BET]));
});

// The offer moves against the price: 4.18 at 4.2, and 16.72 at 1.05, four times as much for a
// quarter of the price. Only a fall needs consent; a rise is paid at the higher amount without it.
test.each([
  [
    'fallen',
    false,
    4.2,
    {
      paid: 0,
      shown: [],
      told: ['Nie zrealizowaliśmy cashoutu, bo oferta się zmieniła. Sprawdź nową kwotę.'],
    },
  ],
  ['fallen', true, 4.2, { paid: 4.18, shown: [4.18], told: [] }],
  ['risen', false, 1.05, { paid: 16.72, shown: [16.72], told: [] }],
])('an offer that has %s on the way, changes accepted: %s', async (_, accepts, price, expected) => {
  await pressDuring(
    () => operator.control.market({ id: marketId, selectionId: '1', price }),
    accepts,
  );
  expect(await outcome()).toEqual({ requests: 1, ...expected });
});

const REFUSED = translate('sb_myBets:cashoutRefused.other');
const UNKNOWN = translate('sb_myBets:cashoutUnknown');

// A clear no gives a refusal. Whatever leaves open if money has moved, such as a 202, a 500 or a
// page of HTML, has to be told as unknown, since calling it refused could be untrue.
test.each([
  [{ status: 409 }, REFUSED],
  [{ status: 401 }, translate('vm_core:core.notDone.signedOut')],
  [{ body: { cashout: {} } }, REFUSED],
  [{ body: { cashout: { cashoutAmount: 'N/A' } } }, UNKNOWN],
  [{ status: 202, body: {} }, UNKNOWN],
  [{ status: 204 }, UNKNOWN],
  [{ status: 500 }, UNKNOWN],
  [{ body: '<html>' }, UNKNOWN],
  [{ drop: 'before' as const }, UNKNOWN],
])(
  'after %j the customer is told, nothing is sent again, and a new press pays',
  async (failure, text) => {
    // The failure hits a single request, which is why the second press can succeed.
    await operator.control.fail({ path: CASHOUT, ...failure });
    await press();
    expect(await outcome()).toEqual({ requests: 1, paid: 0, shown: [], told: [text] });

    // Takes the first request off the record, so that `cashOut` treats the next press as a fresh
    // one.
    forgetMoneyRequest(cashoutRequestOf(BET));
    await press();
    expect(await outcome()).toMatchObject({ requests: 2, paid: 8.36, shown: [8.36] });
  },
);

test('when the answer of a paid cash-out is lost, the socket tells the amount', async () => {
  // With `after` the operator carries the request out and only the answer is lost; with `before`
  // the request has no effect.
  await operator.control.fail({ path: CASHOUT, drop: 'after' });
  await press();
  expect(await outcome()).toEqual({ requests: 1, paid: 8.36, shown: [8.36], told: [] });
});

test('without the socket the bet itself is asked what became of a cash-out', async () => {
  const { control } = operator;
  // From here on only the requests for the bet itself can settle the matter.
  await control.sockets({ action: 'silence' });
  await control.fail({ path: CASHOUT, drop: 'before' });
  await press();
  expect((await outcome()).told).toEqual([UNKNOWN]);
  expect(getMoneyRequest(cashoutRequestOf(BET)).status).toBe('unknown');
  // The argument is worked out while the spy still calls through, so the clock then stands still
  // one minute ahead. The cash-out looks a minute old, and an unpaid bet may be called refused.
  const clock = jest.spyOn(Date, 'now').mockReturnValue(Date.now() + 60_000);
  await eventually(async () => expect((await outcome()).told).toEqual([REFUSED]));
  // By now the customer may be cashing out another bet.
  expect(useToastStore.getState().toasts.at(-1)?.title).toMatch(/^Kupon V\d+$/);
  // Restored before the next press, whose `sentAt` has to be real.
  clock.mockRestore();

  await control.fail({ path: CASHOUT, drop: 'after' });
  await press(OTHER_BET);
  await eventually(() => expect(showPaid.mock.calls).toEqual([[8.36]]));
  // Nobody can have read it yet.
  await signIn('jan');
  // Signing in again brings the same success a second time, as nothing has recorded that it was
  // read.
  expect(showPaid.mock.calls).toEqual([[8.36], [8.36]]);
});

test('one that is found out while another success is read waits for its turn', async () => {
  const { control } = operator;
  const path = '/online-api/v1/betslip/by-id';
  // The key makes this modal count as the success of another bet, which the customer is still
  // reading.
  const close = open(nextPaidKey(), OTHER_BET);
  await control.sockets({ action: 'silence' });
  await control.fail({ path: CASHOUT, drop: 'after' });
  await press();
  await eventually(async () => expect(await control.requests({ path })).not.toEqual([]));
  // A sheet that wrongly appeared would need time to do so; without the pause the check below
  // could pass too early.
  await pause(500);
  // The app may end before its turn: then it is asked about again.
  expect(getMoneyRequest(cashoutRequestOf(BET)).status).toBe('unknown');
  expect(showPaid).not.toHaveBeenCalled();
  close();
  // Checked without waiting: closing the first sheet is itself what lets the next one appear.
  expect(showPaid.mock.calls).toEqual([[8.36]]);
});

test('a cash-out whose amount comes after its status is not called undone meanwhile', async () => {
  const { control } = operator;
  // Keeps the lookups of the bet failing, so that only the two updates below can bring news.
  await control.fail({ path: '/online-api/v1/betslip/by-id', status: 503, times: 9 });
  await control.fail({ path: CASHOUT, status: 500 });
  await press();
  // The status alone says that the bet is cashed out but not for how much, so the message must
  // stay as it is.
  updateMyBetItem(BET, { settlement: { status: 'TOTALLY_CASHED_OUT' } });
  expect(messages()).toEqual([UNKNOWN]);
  const cashout = { cashout: { cashoutAmount: { returnAmountAfterTax: '8.36' } } };
  // The amount arrives as text and is shown as a number. It also withdraws the earlier message.
  updateMyBetItem(BET, { bet: { cashout } });
  expect([showPaid.mock.calls.flat(), messages()]).toEqual([[8.36], []]);
});

test('a second "no" says nothing of a first cash-out that may have been paid', async () => {
  const { control } = operator;
  await control.sockets({ action: 'silence' });
  // Without socket and lookup the app cannot learn that the first press was paid, so its outcome
  // stays unknown.
  await control.fail({ path: '/online-api/v1/betslip/by-id', status: 503, times: 2 });
  await control.fail({ path: CASHOUT, drop: 'after' });
  await press();

  await pause(2100);
  // The operator refuses this one because the bet has been paid already. Telling the customer of a
  // refusal would hide the 8.36, so the outcome stays unknown until a lookup shows the payment.
  await press();
  await eventually(async () => expect((await outcome()).shown).toEqual([8.36]));
  expect(await outcome()).toMatchObject({ requests: 2, paid: 8.36, told: [] });
});

test('a bet that has been lost unseen pays nothing', async () => {
  // Changes are accepted here, yet that covers a new amount only and not a bet that has been
  // settled.
  await pressDuring(() => operator.control.bet({ entityId: BET, status: 'LOSE' }), true);
  const told = ['Nie zrealizowaliśmy cashoutu: kupon jest już rozliczony.'];
  expect(await outcome()).toEqual({ requests: 1, paid: 0, shown: [], told });
});

test('a late success is not shown to the next customer', async () => {
  await operator.control.fail({ path: CASHOUT, delay: 300 });
  const request = press();
  // Long enough for the request to leave and far shorter than its delay, so the customer changes
  // while it is under way.
  await pause(20);
  await signIn('karol');
  await request;
  // The first customer's account is credited all the same; only showing and telling are held back.
  expect(await outcome()).toEqual({ requests: 1, paid: 8.36, shown: [], told: [] });
});

test('a target is sent once, kept only when taken, and closes only the modal that sent it', async () => {
  const { control } = operator;
  // With the socket silent, the stored target can only come from the app's own handling of the
  // answer.
  await control.sockets({ action: 'silence' });
  const isSet = () => [getTarget(getMyBet(BET)!), modalKeys()];
  open('auto-cashout', BET);

  await control.fail({ path: TARGET, status: 409 });
  await saveTarget(BET, 15.01);
  // A refusal leaves the target unset and the modal open for another try.
  expect(isSet()).toEqual([null, ['auto-cashout']]);
  expect(messages()).toEqual(['Nie zapisaliśmy zmiany autocashoutu. Spróbuj ponownie.']);

  forgetMoneyRequest(targetRequestOf(BET));
  const presses = [saveTarget(BET, 15.01), saveTarget(BET, 15.01)];
  // Belongs to the same bet but did not send the target, so it has to stay open.
  open('share-my-bet', BET);
  await Promise.all(presses);
  expect(isSet()).toEqual([15.01, ['share-my-bet']]);
  // One for the refused attempt and one for the two overlapping calls together.
  expect(await control.requests({ path: TARGET })).toHaveLength(2);

  clearModals();
  forgetMoneyRequest(targetRequestOf(BET));
  open('auto-cashout', BET);
  // Lies above the target's modal, and only this upper one may close.
  open('turn-off-auto-cashout', BET);
  await saveTarget(BET, null);
  expect(isSet()).toEqual([null, ['auto-cashout']]);
});

test('after the sign-in page of a hotel the automatic cash-out does not count as switched off', async () => {
  const { control } = operator;
  await saveTarget(BET, 15.01);
  forgetMoneyRequest(targetRequestOf(BET));
  // Status 200 is not enough: a body that is no proper answer leaves the target at 15.01 and the
  // outcome unknown.
  await control.fail({ path: TARGET, status: 200, body: '<html>' });
  await saveTarget(BET, null);
  expect([getTarget(getMyBet(BET)!), messages()]).toEqual([
    15.01,
    [translate('sb_myBets:autoCashout.unknown')],
  ]);
});

test('a target that is saved while the customer is elsewhere, or gone, is told', async () => {
  const told = (text: string) => eventually(() => expect(messages()).toEqual([translate(text)]));
  // No modal is open, so there is none whose closing could tell the customer, and a message has
  // to.
  await saveTarget(BET, 15.01);
  await told('sb_myBets:autoCashout.savedAutoCashoutAmountMessage');

  useToastStore.setState({ toasts: [] });
  forgetMoneyRequest(targetRequestOf(BET));
  open('turn-off-auto-cashout', BET);
  await saveTarget(BET, null);
  // Here the modal closes before the customer's eyes, which says enough, so no message appears.
  expect([modalKeys(), messages()]).toEqual([[], []]);
  // After a new sign-in the same success is told after all, as the customer may have been gone
  // when the modal closed.
  await signIn('jan');
  await told('sb_myBets:autoCashout.switchedOff');
});

test('switching off what another phone has switched off already does not count as switching it on', async () => {
  forgetRecordedCalls();
  // The bet has no target to begin with, so removing it changes nothing that would be counted.
  await saveTarget(BET, null);
  expect(recordedCalls('analytics')).toEqual([]);
});

test('a target whose answer is lost is taken from the socket', async () => {
  // The target was saved although the request failed. Once the bet shows 15.01, this ends like any
  // success: the modal closes without a message.
  await operator.control.fail({ path: TARGET, drop: 'after' });
  open('auto-cashout', BET);
  await saveTarget(BET, 15.01);
  expect([getTarget(getMyBet(BET)!), modalKeys(), messages()]).toEqual([15.01, [], []]);
});
