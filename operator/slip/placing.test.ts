/*
 * Drives the placing route from outside, as a client would, and then reads balances, bets,
 * transactions and complaints through the operator's controls. Each test starts from a signed-in
 * customer and sends `SINGLE` with a few members replaced. The balances show whether money moved:
 * 1000, 50 and 20 are the starting amounts of real money, bonus and free bet.
 */
import { SECOND_LEG, SHOWCASE, withOperator } from '../testing/withOperator';

const operator = withOperator();
const PLACE = '/online-api/v4/betslip/place';
const LEAGUE = { sportId: '1', competitionId: 'op:tournament:202' };

/**
 * The market id repeats the event id before the `#`, so the event appears twice in the reference.
 */
const home = (eventId: string, price: string, banker = false) => ({
  price,
  refid: `${eventId}.${eventId}#1.1`,
  betbuilder: false,
  type: 'default',
  banker,
  outright: false,
  ...LEAGUE,
  marketTypeId: '1',
});

// The members that are undefined only keep the place in the order.
const SINGLE = {
  currency: 'PLN',
  walletType: 'REAL_MONEY',
  bet: { type: 'single', unitStake: '10.00' },
  selections: [home(SHOWCASE, '2.1')],
  interrelated: undefined,
  multiwin: undefined,
  ticketCount: undefined,
  localization: { locale: 'pl' },
  acceptedOddsChange: 'NONE',
};

/**
 * `changes` replaces whole members: a new `bet` has to bring its own `unitStake`. The default
 * token belongs to customer 101, whom `beforeEach` signs in.
 */
const place = (changes?: object, token = 'S101') =>
  operator.call(PLACE, { ...SINGLE, ...changes }, token);
const balances = async (id = 101) => Object.values(await operator.control.balance({ id }));

beforeEach(() => operator.signIn('jan'));

test('a placed bet is paid, pushed and booked', async () => {
  const socket = await operator.connect('/kelvaro/websocket/customerBalance/S101');
  // Takes the message that is there before the bet, so that the next `take` sees the balance after
  // it.
  await socket.take();
  // Of the stake of 10, 1.2 goes to tax, and the remaining 8.8 at 2.1 returns 18.48.
  expect((await place()).body).toMatchObject({
    entityId: '50001',
    errors: null,
    total: {
      totalStake: 10,
      totalStakeTax: 1.2,
      totalStakeAfterTax: 8.8,
      minPotentialReturn: 18.48,
      maxPotentialReturnAfterTax: 18.48,
      hasBonus: false,
    },
    bonusDetails: { activeBoosterType: [] },
    multiwin: false,
    ticketCount: 0,
  });
  const balance = { MAIN_CUSTOMER_ACCOUNT_BALANCE: { amount: 990, currency: 'PLN' } };
  expect(await socket.take()).toEqual([{ type: 'CUSTOMER_BALANCE', data: { balance } }]);
  expect(await operator.control.bets()).toMatchObject([
    { customerId: 101, betId: '60001', stake: 10, legs: [{ id: '70001' }] },
  ]);
});

// The request keeps saying 2.1 while the market moves to 2 or 2.2. HIGHER accepts a rise only, ALL
// accepts a fall as well, and an accepted bet is booked at the new price, not at the one the
// customer saw.
test.each([
  ['NONE', 2.2, false],
  ['HIGHER', 2, false],
  ['HIGHER', 2.2, true],
  ['ALL', 2, true],
])(
  'accepting %s, a price that went from 2.1 to %d: placed %s',
  async (acceptedOddsChange, price, isPlaced) => {
    await operator.control.market({ id: `${SHOWCASE}#1`, selectionId: '1', price });
    const { status, body } = await place({ acceptedOddsChange });
    expect([status, body.errors]).toEqual(
      isPlaced ? [200, null] : [400, [{ errorCode: '70030051' }]],
    );
    expect((await operator.control.bets()).map((bet) => bet.totalPrice)).toEqual(
      isPlaced ? [price] : [],
    );
    expect(await balances()).toEqual([isPlaced ? 990 : 1000, 50, 20]);
  },
);

test('without a session, without money or on a suspended market nothing is placed', async () => {
  expect(await place({}, 'S999')).toMatchObject({ status: 401, body: undefined });
  // Anna has a session of her own, so this gets past the 401 and fails on the balance.
  expect((await place({}, (await operator.signIn('anna')).token)).body.errors).toEqual([
    { errorCode: '70030052' },
  ]);
  await operator.control.market({ id: `${SHOWCASE}#1`, state: 'SUSPENDED' });
  expect((await place()).status).toBe(400);
  // These are refusals of a well-formed request, so they leave no complaint, unlike the wrong
  // forms further down.
  expect([await operator.control.bets(), await operator.control.complaints()]).toEqual([[], []]);
});

test('a free bet needs its offer and is used up, here on a builder', async () => {
  // The second reference has a dot inside its market, `total=2.5`, which covers the splitting at
  // the first and last dot.
  const refids = [`${SHOWCASE}.${SHOWCASE}#1.1`, `${SHOWCASE}.${SHOWCASE}#18#total=2.5.12`];
  const legs = refids.map((refid, index) => ({
    refid,
    betbuilder: true,
    outright: false,
    marketTypeId: ['1', '18'][index],
  }));
  const withFreeBet = (freebetId: string) =>
    place({
      walletType: 'FREE_BET',
      bet: { type: 'accumulator-builder', unitStake: '15.00', totalPrice: 3.59 },
      selections: [
        { type: 'builder', ...LEAGUE, eventId: SHOWCASE, price: '3.59', selections: legs },
      ],
      interrelated: [refids],
      extras: { freebetId },
    });
  const activeFreeBets = async () =>
    (
      await operator.call(
        '/rest/kelvaro/offers/turnover/balance/freebet/2024-05-01/2030-01-01/1/0',
        undefined,
        'S101',
      )
    ).body.data.active;

  expect(await activeFreeBets()).toMatchObject([{ offerId: 123, customerId: 101 }]);
  // The wrong id is tried first and must leave the free bet untouched, because the next call still
  // uses it. The third call repeats the right id and fails, since the offer is closed by then.
  expect((await withFreeBet('125')).body.errors).toEqual([{ errorCode: '70030053' }]);
  expect((await withFreeBet('123')).body.total.maxTotalPrice).toBe(3.59);
  expect((await withFreeBet('123')).body.errors).toEqual([{ errorCode: '70030053' }]);
  expect([await balances(), await activeFreeBets()]).toEqual([[1000, 50, 0], []]);
  // 15 of the 20 are staked and the other 5 are cancelled. The cancellation is booked before the
  // bet, yet stands after it in this list. The 45 empty objects match any transaction and only fix
  // how many others there are.
  expect(await operator.control.transactions({ id: 101 })).toMatchObject([
    { transactionType: 'BET_PLACED', amount: 15 },
    { transactionType: 'BONUS_CANCEL', offerType: 'TURNOVER_BALANCE_FREEBET', amount: 5 },
    ...Array.from({ length: 45 }, () => ({})),
  ]);
});

test('each ticket is a bet of its own', async () => {
  const { body } = await place({ multiwin: true, ticketCount: 3 });
  expect(body).toMatchObject({
    entityIds: ['50001', '50002', '50003'],
    ticketCount: 3,
    total: { totalStake: 30 },
  });
  // Three tickets of 10 take 30 from the 1000.
  expect(await balances()).toEqual([970, 50, 20]);
});

test('a system pays for all its bets, here from the bonus', async () => {
  const third = 'of#op:match:1009';
  // The price sent for the third selection is 3, so the market has to be set to it first; `SINGLE`
  // accepts no change of price.
  await operator.control.market({ id: `${third}#1`, selectionId: '1', price: 3 });
  const system = (totalStake: string, combinations: number) =>
    place({
      walletType: 'BONUS',
      bet: {
        type: 'system',
        combinationTypes: [{ type: '2/3', unitStake: '2.50', totalStake, combinations }],
      },
      selections: [home(SHOWCASE, '2.1', true), home(SECOND_LEG, '1.9'), home(third, '3')],
    });
  // The first selection is a banker, so 2/3 makes two bets, not three. The claim of 3 is refused
  // and costs nothing.
  expect((await system('7.50', 3)).body.reason).toBe('2/3 is 2 bets for 5.00');
  // Each 2.50 is 2.2 after tax. The bets pay 2.2 × 2.1 × 1.9 = 8.78 and 2.2 × 2.1 × 3 = 13.86, so
  // the least return is the smaller one and the greatest is their sum, 22.64.
  expect((await system('5.00', 2)).body.total).toMatchObject({
    minPotentialReturn: 8.78,
    maxPotentialReturn: 22.64,
  });
  expect(await balances()).toEqual([1000, 45, 20]);
});

// Each row breaks one rule. The sport is caught only after the calculation, by comparison with the
// event; the other rows fail earlier, on the request alone.
test.each([
  ['a padded price', { selections: [home(SHOWCASE, '2.10')] }],
  ['another sport', { selections: [{ ...home(SHOWCASE, '2.1'), sportId: '5' }] }],
  ['a total price without a builder', { bet: { ...SINGLE.bet, totalPrice: 2.1 } }],
  ['a free bet id with real money', { extras: { freebetId: '123' } }],
  ['tickets without a count', { multiwin: true }],
])('%s is a wrong form', async (_, changes) => {
  expect((await place(changes)).status).toBe(400);
  expect(await operator.control.complaints()).toHaveLength(1);
  expect(await balances()).toEqual([1000, 50, 20]);
});

// The client sees the same failed fetch both times, but after the placing the 10 is gone. A failed
// call therefore doesn't tell whether the bet exists.
test.each([
  ['before', 1000],
  ['after', 990],
] as const)('an answer dropped %s the placing leaves %d', async (drop, left) => {
  await operator.control.fail({ method: 'POST', path: PLACE, drop });
  await expect(place()).rejects.toThrow('fetch failed');
  expect(await balances()).toEqual([left, 50, 20]);
});
