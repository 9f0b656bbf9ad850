/*
 * Tests payments through the operator's HTTP calls, with `operator.control` to move the clock,
 * change customers and settle transfers. `signIn` sets the token that `ask` sends, so a test that
 * needs another customer signs in again first. The expected sums rely on the same start for each
 * test: 1000 PLN for customer 101 (`jan`) and 500 for customer 107 (`karol`).
 */
import { withOperator } from '../testing/withOperator';

const operator = withOperator();

const CALLBACK = 'http://localhost:4000/profile/deposit';
/**
 * Ids from `PROVIDERS`: a deposit through a web page, a deposit by BLIK code and a withdrawal to a
 * bank account.
 */
const [PAGE, BLIK, PAYOUT] = [1, 2, 5];
const transaction = (providerId: number, transactionAmount = 50) => ({
  providerId,
  transactionAmount,
  transactionCurrency: 'PLN',
});
/**
 * The schema demands this exact text, so it stays a string and is not built from an object.
 */
const additionalData = '{"regulationAccept":"true"}';
let token: string;

async function ask(path: string, body?: unknown) {
  return (await operator.call(`/rest/kelvaro/payment/${path}`, body, token)).body.data;
}
/**
 * Without an amount, undefined reaches `transaction` and its default of 50 applies.
 */
const initialize = (providerId: number, amount?: number) =>
  ask('payment/initialize', transaction(providerId, amount));
const deposit = (providerId: number, voucherCode?: string) =>
  ask('payment/process', {
    callbackUrl: CALLBACK,
    voucherCode,
    additionalData,
    ...transaction(providerId),
  });
const balance = async (id: number) =>
  (await operator.control.balance({ id })).MAIN_CUSTOMER_ACCOUNT_BALANCE;
/**
 * The redirect must not be followed: the tests read the `location` header of the answer itself.
 */
const choose = (address: string, choice: string) =>
  fetch(address, { method: 'POST', body: new URLSearchParams({ choice }), redirect: 'manual' });

async function signIn(login: string) {
  // The parentheses are needed, since a statement that begins with a brace would be read as a
  // block.
  ({ token } = await operator.signIn(login));
}

beforeEach(() => signIn('jan'));
// Runs after each test, so a call that the operator complains about fails the test even when its
// own expectations hold.
afterEach(async () => expect(await operator.control.complaints()).toEqual([]));

test.each([
  ['pay', 'SUCCESS', 1050],
  ['refuse', 'DECLINED', 1000],
  ['back', 'PENDING', 1000],
])('"%s" on the provider’s page: %s', async (choice, status, expected) => {
  expect(await initialize(PAGE)).toEqual({ success: true });
  const { transactionId, externalRequestUrl } = await deposit(PAGE);
  expect(await (await fetch(externalRequestUrl)).text()).toContain('50,00 PLN');

  // A choice is pressed twice and then followed by a late `pay`; neither may change the outcome. A
  // paid deposit gives 1050, not 1100, and a refused one stays refused. `back` is pressed once,
  // because a `pay` after it would settle the open transfer.
  for (const press of [choice, choice, 'pay'].slice(0, choice === 'back' ? 1 : 3))
    expect((await choose(externalRequestUrl, press)).headers.get('location')).toBe(CALLBACK);
  expect(await ask(`transfer/${transactionId}/status`)).toBe(status);
  expect(await balance(101)).toBe(expected);
});

test.each([
  ['123456', 'SUCCESS', 1050],
  ['654321', 'DECLINED', 1000],
])('BLIK %s ends after 4 seconds: %s', async (code, status, expected) => {
  const { transactionId, externalRequestUrl } = await deposit(BLIK, code);
  expect(externalRequestUrl).toBeUndefined();
  // Three seconds leave the transfer pending and the fourth ends it, which pins the delay from
  // both sides.
  await operator.control.clock({ advance: 3 });
  expect(await ask(`transfer/${transactionId}/status`)).toBe('PENDING');
  await operator.control.clock({ advance: 1 });
  expect(await ask(`transfer/${transactionId}/status`)).toBe(status);
  expect(await balance(101)).toBe(expected);
});

// The code passes the form, as it has six digits. The exact match shows that the answer names no
// transaction.
test('a wrong BLIK code starts nothing', async () => {
  expect(await deposit(BLIK, '000000')).toEqual({ success: false });
});

test('a withdrawal takes the money at once, and a refused one gives it back once', async () => {
  await signIn('karol');
  const withdraw = () => ask('payment/process', { bank: { accountId: 5 }, ...transaction(PAYOUT) });
  // The balance is read after the withdrawal and before the clock moves: 500 less 50 is 450,
  // although the transfer is still open.
  const first = await withdraw();
  expect([first, await balance(107)]).toEqual([
    expect.objectContaining({ success: true, transactionId: 8001 }),
    450,
  ]);
  await operator.control.clock({ advance: 60 });
  expect(await ask('transfer/8001/status')).toBe('SUCCESS');

  // The second withdrawal brings 450 down to 400, and declining it brings back 450. The minute
  // that passes afterwards must neither complete it nor return the money again.
  await withdraw();
  await operator.control.payment({ id: 8002, status: 'SUSPENDED' });
  expect(await ask('transfer/8002/status')).toBe('SUSPENDED');
  await operator.control.payment({ id: 8002, status: 'DECLINED' });
  await operator.control.clock({ advance: 60 });
  expect(await ask('transfer/8002/status')).toBe('DECLINED');
  expect(await balance(107)).toBe(450);

  // The list has the newer transfer first, and matching against an array also fixes its length at
  // two.
  const history = '/rest/kelvaro/transaction/transfers/2030-01-01/2030-01-01/20/0/ALL';
  expect((await operator.call(history, undefined, token)).body.data).toMatchObject([
    { transactionType: 'BANK_PAYOUT', amount: 50, statusCode: 'DECLINED' },
    { transactionType: 'BANK_PAYOUT', amount: 50, statusCode: 'SUCCESS' },
  ]);
});

test('nothing is paid out without a confirmed account, or to none', async () => {
  await signIn('karol');
  // Without `bank` the answer is a bare `success: false`, with no response code.
  expect(await ask('payment/process', transaction(PAYOUT))).toEqual({ success: false });
  const kyc = { bankAccountVerificationStatus: 'BELONGS_TO_CUSTOMER' } as const;
  await operator.control.customer({ id: 107, kyc });
  // With this verification status the withdrawal is refused as early as `initialize`, and the
  // balance stays at 500.
  expect(await initialize(PAYOUT)).toMatchObject({ success: false, responseCode: 2002 });
  expect(await balance(107)).toBe(500);
});

test('a deposit is done although its answer is a web page', async () => {
  const path = '/rest/kelvaro/payment/payment/process';
  // The deposit is carried out but its answer is replaced by text that is not JSON, so the call
  // rejects while the money still arrives four seconds later.
  await operator.control.fail({ path, isDone: true, body: '<html>' });
  await expect(deposit(BLIK, '123456')).rejects.toThrow();
  await operator.control.clock({ advance: 4 });
  expect(await balance(101)).toBe(1050);
});

test('deposits respect the limits of the day and the month', async () => {
  await signIn('karol');
  // This deposit of 50 is settled first, so that it counts towards the limits below.
  const { transactionId: id } = await deposit(PAGE);
  await operator.control.payment({ id, status: 'SUCCESS' });

  const codeWith = async (daily: number | null, monthly: number) => {
    const limits = { DAILY_MAX_DEPOSIT: daily, MONTHLY_MAX_DEPOSIT: monthly };
    await operator.control.customer({ id: 107, limits });
    return (await initialize(PAGE, 50)).responseCode;
  };
  // With 50 already paid, another 50 makes exactly 100. A limit of 100 still allows it, while 99
  // refuses it with 1020 for the day or 1022 for the month. A daily limit of null gives 65.
  expect(await codeWith(100, 100)).toBeUndefined();
  expect(await codeWith(99, 100)).toBe(1020);
  expect(await codeWith(100, 99)).toBe(1022);
  expect(await codeWith(null, 100)).toBe(65);
});

test('a customer whose payments are refused hears why', async () => {
  // The control sets the refusal and its amount, the answer adds the currency, and null lifts the
  // refusal again.
  await operator.control.customer({ id: 101, paymentRefusal: { code: 2006, amount: 150 } });
  const referenceObject = { amount: 150, currency: 'PLN' };
  expect(await initialize(PAGE)).toMatchObject({ responseCode: 2006, referenceObject });
  await operator.control.customer({ id: 101, paymentRefusal: null });
  expect(await initialize(PAGE)).toEqual({ success: true });
});

// Code 2001 covers both ends of the range: 501 is one more than the balance of 500, and 10 is
// below the minimum of 20.
test.each([
  ['jan', PAYOUT, 50, 66],
  ['karol', PAYOUT, 501, 2001],
  ['karol', PAGE, 10, 2001],
])('%s at provider %d, %d PLN: refused with %d', async (login, providerId, amount, code) => {
  await signIn(login);
  const refusal = await initialize(providerId, amount);
  expect(refusal).toMatchObject({ success: false, responseCode: code });
  // With code 66 the reference is a list of running offers, not a single object.
  if (code === 66)
    expect(refusal.referenceObject).toMatchObject([
      { offerId: 123, offerType: 'TURNOVER_BALANCE_FREEBET' },
      { offerId: 124, offerType: 'TURNOVER_BONUS' },
    ]);
});
