/*
 * Checks that offers and wallet money change together, whether the customer acts through the REST
 * routes or the operator through control calls. Each test begins with customer 101 signed in and
 * holding 1000, 50 and 20, then compares the codes answered with the amounts left in the wallets.
 * The list of complaints must be empty after each test as well.
 */
import { withOperator } from '../testing/withOperator';

const operator = withOperator();
const BONUS = '/offers/turnover/bonus';
const FREE_BET = '/offers/turnover/balance/freebet';

const call = async (path: string, method?: string) =>
  (await operator.call(`/rest/kelvaro${path}`, undefined, 'S101', method)).body;
const post = async (path: string) => {
  const { code, messageKey } = await call(path, 'POST');
  return [code, messageKey];
};
/**
 * The numbers come in the order of the balance's members: main account, turnover bonus, free bet.
 */
const wallets = async () => Object.values(await operator.control.balance({ id: 101 }));

beforeEach(() => operator.signIn('jan'));
afterEach(async () => expect(await operator.control.complaints()).toEqual([]));

test("an offer's money comes with its activation and goes with its end", async () => {
  expect(await post(`${FREE_BET}/activate/503`)).toEqual([
    500,
    'offer_exception_offer_already_active',
  ]);
  // 124 is the active turnover bonus, so the free-bet route does not find it.
  expect(await post(`${FREE_BET}/cancel/124`)).toEqual([904, 'offer_exception_offer_not_found']);
  // 601 is the queue id 501 plus 100, one of the ids that a cancellation takes. The free bet's 20
  // goes, which makes room for 503 and its 10.
  expect(await post(`${FREE_BET}/cancel/601`)).toEqual([200, undefined]);
  expect(await wallets()).toEqual([1000, 50, 0]);
  expect(await post(`${FREE_BET}/activate/503`)).toEqual([200, undefined]);
  expect(await wallets()).toEqual([1000, 50, 10]);

  const { data } = await call(`${FREE_BET}/2024-05-01/2030-01-01/10/0`);
  expect(data).toMatchObject({
    active: [{ offerId: 125, activationTime: Date.parse('2030-01-01T12:00:00Z') }],
    queue: [{ offerName: 'Freebet świąteczny' }],
    history: [{ offerId: 123, offerStatus: 'REJECTED_BY_PLAYER' }, { offerId: 121 }],
  });
  // Newest first, and both amounts are positive: the transaction type tells which way the money
  // went.
  const ledger = await call('/transaction/transfers/2030-01-01/2030-01-01/20/0/ALL');
  expect(ledger.data.slice(0, 2)).toMatchObject([
    { transactionType: 'BONUS_DEPOSIT', offerType: 'TURNOVER_BALANCE_FREEBET', amount: 10 },
    { transactionType: 'BONUS_CANCEL', offerType: 'TURNOVER_BALANCE_FREEBET', amount: 20 },
  ]);
});

test('an offer stays while a bet paid from it is open', async () => {
  const [bet = ''] = await operator.control.addBet({
    id: 101,
    selections: [{ marketId: 'of#op:match:1001#1', selectionId: '1' }],
    walletType: 'BONUS',
  });
  expect(await post(`${BONUS}/cancel/124`)).toEqual([904, 'offer_exception_bet_in_play']);
  // Once the bet is settled it no longer counts as open, so the same cancellation goes through.
  await operator.control.bet({ entityId: bet, status: 'LOSE' });
  expect(await post(`${BONUS}/cancel/124`)).toEqual([200, undefined]);
  expect(await wallets()).toEqual([1000, 0, 20]);
});

test('the operator ends offers with their money, and releases a wagered bonus', async () => {
  const decide = (offers: Parameters<typeof operator.control.customer>[0]['offers']) =>
    operator.control.customer({ id: 101, offers });
  // 501 is the free bet, whose 20 is lost; 502 is the bonus, whose 50 moves to the main account:
  // 1000 + 50 = 1050.
  await decide({ 501: 'OFFER_EXPIRED', 502: 'OFFER_COMPLETED_AND_CLOSED' });
  expect(await wallets()).toEqual([1050, 0, 0]);
  await decide({ 503: 'ACTIVE' });
  expect(await wallets()).toEqual([1050, 0, 10]);
});
