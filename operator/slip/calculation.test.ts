/*
 * Exercises the slip calculation over its socket against a running operator. Helpers build picks
 * and questions, `ask` opens a connection and returns its first reply, and the operator's controls
 * then change prices, states and time. The tests cover the updates that follow a reply, the sums
 * of builders, systems and tickets, and the difference between a slip with errors and a question
 * of the wrong form.
 */
import {
  LIVE_FOOTBALL,
  SECOND_LEG,
  SHOWCASE,
  typesOf,
  withOperator,
} from '../testing/withOperator';

const operator = withOperator();

const pick = (eventId: string, market = '1', selectionId = '1') => ({
  eventId,
  marketId: `${eventId}#${market}`,
  selectionId,
});
/**
 * Two picks of the same event but of different markets: they can form a builder, but not a plain
 * accumulator.
 */
const HOME = pick(SHOWCASE);
const OVER = pick(SHOWCASE, '18#total=2.5', '12');
const THREE = [SHOWCASE, SECOND_LEG, LIVE_FOOTBALL].map((id) => pick(id));
const builder = (...legs: object[]) => legs.map((leg) => ({ ...leg, betbuilder: true }));
/**
 * Every selection carries the `banker` flag, because the form demands it throughout a system; only
 * the first is set.
 */
const system = (...combinationTypes: string[]) => ({
  type: 'system',
  combinationTypes,
  selections: THREE.map((one, index) => ({ ...one, banker: index === 0 })),
});

function question(bet: object, stake = '10.00', more?: object, subscriptionId = 'U1') {
  return {
    subscriptionId,
    type: 'Q_CALCULATE',
    bet,
    ...more,
    walletType: 'REAL_MONEY',
    currency: 'PLN',
    stake,
  };
}

async function ask(...asked: Parameters<typeof question>) {
  const socket = await operator.connect('/online-api/v1/bet-slip');
  const [reply] = await socket.ask(question(...asked));
  return { socket, reply };
}

test('a single is priced, then kept up to date until it is resulted and gone', async () => {
  const partner = pick(SHOWCASE, '901');
  const { socket, reply } = await ask({ type: 'single', selections: [HOME] }, '10.00', {
    additionalMarginSelections: [partner],
  });
  // 12% of the stake goes to tax, leaving 8.80, and 8.80 × 2.1 is 18.48.
  expect(reply).toMatchObject({
    errors: null,
    bonuses: null,
    total: { totalPrice: 2.1, totalStake: 10, potentialReturnAfterTax: 18.48 },
    selections: [
      {
        ...HOME,
        type: 'default',
        price: 2.1,
        marketName: '1X2',
        selectionName: 'Iskra Dolina',
        live: false,
      },
    ],
  });

  // Selection 3 is not on the slip, so this change sends nothing: the first message expected below
  // already belongs to the price of 2.2.
  await operator.control.market({ id: HOME.marketId, selectionId: '3', price: 4 });
  await operator.control.market({ id: HOME.marketId, selectionId: '1', price: 2.2 });
  await operator.control.market({ id: partner.marketId, selectionId: '1', price: 2.34 });
  await operator.control.market({ id: HOME.marketId, state: 'SUSPENDED' });
  await operator.control.event({ id: SHOWCASE, status: 'ENDED' });
  await operator.control.clock({ advance: 30 });
  // The order matters, and the list is complete: an additional message would fail the test as much
  // as a missing one.
  expect(await socket.take()).toMatchObject([
    { type: 'R_CALCULATE_UPDATE', total: { potentialReturn: 19.36 }, selections: [{ price: 2.2 }] },
    { type: 'R_MARGIN_SELECTIONS_UPDATE', selections: [{ ...partner, price: 2.34 }] },
    { errors: [{ errorCode: 'warning.betSlip.oneOfSelectionsIsSuspended' }] },
    { type: 'R_CALCULATE', selections: [{ live: true }] },
    { type: 'R_CALCULATE_UPDATE', selections: [{ selectionStatus: 'RESULTED' }] },
    { type: 'R_CALCULATE', selections: [], errors: [{ errorCode: 'not_found_error' }] },
  ]);
});

test('a later question replaces the earlier one, also under a new id', async () => {
  const { socket } = await ask({ type: 'single', selections: [HOME] });
  await socket.ask(question({ type: 'single', selections: [OVER] }, '10.00', {}, 'U2'));
  await socket.ask({ type: 'Q_UNSUBSCRIBE', unsubFrom: 'Q_CALCULATE', subscriptionId: 'U1' });
  for (const { marketId: id } of [HOME, OVER])
    await operator.control.market({ id, state: 'SUSPENDED' });
  // Both markets were suspended, yet one update arrives. The question about HOME is no longer
  // followed, and unsubscribing U1 left U2 alone.
  expect(typesOf(await socket.take())).toEqual(['R_CALCULATE_UPDATE']);
  expect(await operator.control.subscriptions()).toMatchObject([{ id: 'U2' }]);
});

test('a builder is one entry, and says what can still join', async () => {
  const { reply } = await ask({
    type: 'accumulator-builder',
    availableSelectionsEventId: SHOWCASE,
    selections: builder(HOME, OVER),
  });
  // 2.1 × 1.9 × 0.9 is 3.591, rounded to 3.59.
  expect(reply.selections).toMatchObject([
    { type: 'builder', totalPrice: 3.59, selections: [{ price: 2.1 }, { price: 1.9 }] },
  ]);
  // Market 1 is already taken by HOME and may not be offered again. Another line of type 18 may,
  // since it is a market of its own.
  const { markets } = reply.availableSelections[0];
  expect(markets).toContainEqual({ id: 18, outcomes: ['12', '13'], specifiers: 'total=1.5' });
  expect(markets).not.toContainEqual(expect.objectContaining({ id: 1 }));
});

test('systems and tickets add up their bets', async () => {
  for (const [index, price] of [2.5, 2.5, 4].entries())
    await operator.control.market({ id: THREE[index]?.marketId ?? '', selectionId: '1', price });
  // The banker is in both bets, at prices 2.5 × 2.5 = 6.25 and 2.5 × 4 = 10. Two stakes of 2.00
  // leave 1.76 each after tax, and 1.76 × 16.25 is 28.6.
  expect((await ask(system('2/3'), '2.00')).reply.total).toMatchObject({
    totalStake: 4,
    potentialReturn: 28.6,
  });
  // The price is 25. Each ticket of 50 has 44 left after tax and returns 1100, so two make 2200.
  // All three prices reach 1.5, so the slip is tax free and the withheld 6 per ticket comes back
  // as a bonus: 2 × 6 × 25 = 300.
  expect(
    (
      await ask({ type: 'accumulator', selections: THREE }, '50.00', {
        isMultiwin: true,
        ticketCount: 2,
      })
    ).reply,
  ).toMatchObject({
    multiwin: { eligibleToReCalculate: true, saveAmount: 300, stake: 50, ticketCount: 2 },
    multiwinTotal: {
      totalStake: 100,
      totalAmountWithoutBonus: 2200,
      potentialReturnAfterTax: 2500,
      potentialBonusAfterTax: 300,
    },
  });
});

test.each([
  ['interrelation', { type: 'accumulator', selections: [HOME, OVER] }, '10.00', undefined],
  [
    'error.betbuilder_interrelation',
    { type: 'accumulator-builder', selections: builder(HOME, pick(SHOWCASE, '1', '2')) },
    '10.00',
    undefined,
  ],
  ['70030010', system(), '10.00', undefined],
  [
    'error.limit.unitStake.minimum',
    { type: 'single', selections: [HOME] },
    '1.99',
    { minimum: '2.00' },
  ],
  ['error.limit.unitStake.minimum', system('2/3'), '0.50', { minimum: '1.00' }],
  [
    'error.limit.unitStake.maximum',
    { type: 'single', selections: [HOME] },
    '5000.01',
    { maximum: '5000.00' },
  ],
])('%s', async (errorCode, bet, stake, errorData) => {
  // The whole list is compared, so no second error may come along. `toEqual` takes an undefined
  // `errorData` for an absent one.
  expect((await ask(bet, stake)).reply.errors).toEqual([{ errorCode, errorData }]);
});

// Flags count by being there, not by their value, so even `false` is wrong where the flag does not
// belong.
test.each([
  ['a stake without decimals', { type: 'single', selections: [HOME] }, '10'],
  [
    'a banker outside a system',
    { type: 'single', selections: [{ ...HOME, banker: false }] },
    '10.00',
  ],
  [
    'a builder flag without a builder',
    { type: 'single', selections: [{ ...HOME, betbuilder: false }] },
    '10.00',
  ],
])('%s is a wrong form', async (_, bet, stake) => {
  // A wrong form gets no error reply on the socket; it shows up as a complaint instead.
  expect((await ask(bet, stake)).reply).toBeUndefined();
  expect(await operator.control.complaints()).toHaveLength(1);
});
