/*
 * Drives the operator from outside, through control calls, HTTP calls and a socket, and checks
 * what becomes of placed bets. The usual path is to book a bet with `add`, move a score, a price
 * or the clock, and then compare the bet's status, the wallets and the messages on the socket.
 * Bets are booked at the prices of that moment, so a price that a test relies on has to be set
 * first. `add` takes no stake unless asked to, so a changed balance shows only what was paid out.
 */
import {
  LIVE_FOOTBALL,
  SECOND_LEG,
  SHOWCASE,
  typesOf,
  withOperator,
} from '../testing/withOperator';

const operator = withOperator();
const MY_BETS = '/online-api/v2/my-bets/bet-slips';
const THIRD = 'of#op:match:1009';
const EVER = { placeTimeFrom: '2029-01-01T00:00:00.000Z', placeTimeTo: '2031-01-01T00:00:00.000Z' };

/**
 * Derived from the control call, so a changed form of `addBet` shows up here as a type error.
 */
type Adding = Parameters<typeof operator.control.addBet>[0];

const pick = (eventId: string, market = '1', selectionId = '1') => ({
  marketId: `${eventId}#${market}`,
  selectionId,
});
const add = (changes?: Partial<Adding>) =>
  operator.control.addBet({ id: 101, selections: [pick(SHOWCASE)], ...changes });
const end = (id: string, home: number, away: number) =>
  operator.control.event({ id, status: 'ENDED', score: [home, away] });
/**
 * Moves the selection that `pick` chooses by default; a bet on another selection keeps its price.
 */
const setPrice = (eventId: string, price: number) =>
  operator.control.market({ id: `${eventId}#1`, selectionId: '1', price });
const firstBet = async () => (await operator.control.bets())[0];
/**
 * The order matters to the expected arrays: real money comes first, bonus second.
 */
const balances = async () => Object.values(await operator.control.balance({ id: 101 }));
const question = (filters?: object, token = 'S101') => ({
  filters: { betSlipsLimit: 6, from: 0, status: 'OPEN', ...filters },
  subscriptionId: 'U1',
  token,
});

/**
 * The first answer is used up here, so that a later `take` holds only what happened since.
 */
async function listening() {
  const socket = await operator.connect(MY_BETS);
  await socket.ask(question());
  return socket;
}

beforeEach(() => operator.signIn('jan'));

describe('settling', () => {
  const three = [pick(SHOWCASE), pick(SECOND_LEG), pick(THIRD)];
  const accumulator = { type: 'accumulator', selections: three } satisfies Partial<Adding>;

  // The prices are 2.10, 1.90 and 3.00, the stake 10.00 a bet.
  test.each([
    ['accumulator', 'WIN WIN WIN', 'WIN', 119.7],
    ['accumulator', 'WIN WIN', 'OPEN', undefined],
    ['accumulator', 'LOSE', 'LOSE', 0],
    ['accumulator', 'WIN VOID WIN', 'WIN', 55.44],
    ['accumulator', 'VOID VOID VOID', 'VOID', 8.8],
    ['system', 'WIN WIN WIN', 'WIN', 140.71],
    ['system', 'LOSE WIN', 'OPEN', undefined],
    ['system', 'LOSE WIN WIN', 'WIN', 50.16],
    ['system', 'LOSE LOSE', 'LOSE', 0],
  ])('%s with legs %s is %s and pays %s', async (type, legs, status, paid) => {
    // Booking copies the price, so this has to come before `add`.
    await setPrice(THIRD, 3);
    await add(
      type === 'system' ? { ...accumulator, type, combinationTypes: ['2/3'] } : accumulator,
    );
    // The position in the row is the leg's number. A row must end at the result that decides the
    // bet, because the control call refuses a bet that is no longer open.
    for (const [leg, result] of legs.split(' ').entries())
      await operator.control.bet({ entityId: '50001', leg, status: result as 'WIN' });
    // Three won legs pay 10 × 2.10 × 1.90 × 3.00 = 119.70. With a void leg that one counts as 1
    // and the stake as 8.80, so 8.80 × 2.10 × 3.00 = 55.44. The 2/3 system pays by pairs: 8.80 ×
    // (3.99 + 6.30 + 5.70) = 140.71.
    const bet = await firstBet();
    expect([bet?.status, bet?.paid]).toEqual([status, paid]);
    expect(await balances()).toEqual([1000 + (paid ?? 0), 50, 20]);
  });

  test.each([
    ['REAL_MONEY', [1018.48, 50, 20]],
    ['FREE_BET', [1018.48, 50, 20]],
    ['BONUS', [1000, 68.48, 20]],
  ] as const)('a win on %s is paid once, into its wallet', async (walletType, expected) => {
    await add({ walletType });
    await end(SHOWCASE, 2, 0);
    // The win of 8.80 × 2.10 = 18.48 is already paid; running the clock on would reveal a second
    // payment.
    await operator.control.clock({ advance: 60 });
    expect(await balances()).toEqual(expected);
  });

  test.each([
    ['1', '2', 'WIN'],
    ['16#hcp=0', '1714', 'VOID'],
    ['18#total=2.5', '12', 'LOSE'],
    ['68#total=1.5#period=1', '12', 'WIN'],
  ])('at 1:1, market %s selection %s is %s', async (market, selectionId, status) => {
    // Two goals lose against a total of 2.5 and win against 1.5, while a level score at hcp=0 is
    // void.
    await add({ selections: [pick(SHOWCASE, market, selectionId)] });
    await end(SHOWCASE, 1, 1);
    expect((await firstBet())?.status).toBe(status);
  });

  test('a certain market pays during the match; one taken off too early is void', async () => {
    await add({ selections: [pick(SHOWCASE, '18#total=0.5', '12')] });
    await add();
    // One goal settles a total of 0.5 whatever follows, so the first bet wins before the match has
    // ended.
    await operator.control.event({ id: SHOWCASE, score: [1, 0] });
    await operator.control.market({ id: `${SHOWCASE}#1`, state: 'RESULTED' });
    expect(await operator.control.bets()).toMatchObject([{ status: 'WIN' }, { status: 'VOID' }]);
  });

  test.each([
    SHOWCASE,
    'of#op:match:2002',
    'fa#op:match:5001',
    'vf#op:match:6001',
    'vd#op:match:7001',
  ])(
    'the clock settles every market of %s, with one winner each',
    async (id) => {
      const markets = (await operator.control.offer({ id }))
        .flatMap((event) => event.markets)
        .filter(({ state, marketType }) => state === 'OPEN' && marketType !== '235');
      // A bet on each selection makes the bets of a market show its whole result.
      for (const market of markets)
        for (const selection of market.selections)
          await add({ selections: [{ marketId: market.id, selectionId: selection.id }] });
      await operator.control.clock({ advance: 2.25 * 3600 });

      const bets = await operator.control.bets();
      // With three selections, WIN LOSE LOSE and VOID VOID VOID are sound, but WIN LOSE VOID is
      // not.
      const unsound = markets.filter((market) => {
        const statuses = bets
          .filter(({ legs }) => legs[0]?.selections[0]?.marketId === market.id)
          .map(({ status }) => status);
        const count = (wanted: string) => statuses.filter((status) => status === wanted).length;
        const hasOneWinner = count('WIN') === 1 && count('LOSE') === statuses.length - 1;
        return !hasOneWinner && count('VOID') !== statuses.length;
      });
      // Without this check, a run in which everything came out void would pass.
      expect(bets.some(({ status }) => status === 'WIN')).toBe(true);
      expect(unsound).toEqual([]);
    },
    30_000,
  );
});

describe('cash-out', () => {
  // By default it asks for the offer on an unmoved 10.00 single: 8.80 × 0.95 = 8.36. The token
  // goes into the body as well, because it has to equal the one in the header.
  const cashOut = (changes?: object, token = 'S101') =>
    operator.call(
      '/online-api/v2/cashout',
      {
        cashoutAmount: '8.36',
        cashoutStake: '10.00',
        remainingStake: '0.00',
        walletType: 'REAL_MONEY',
        acceptedCashOutChanges: false,
        betUid: { betId: '60001', entityId: '50001' },
        token,
        ...changes,
      },
      token,
    );
  const setTarget = (targetAmount: number | null) =>
    operator.call(
      '/online-api/auto-cashout',
      { enabled: targetAmount !== null, targetAmount, ticketId: '50001' },
      'S101',
    );

  test('the offer follows prices, suspensions and won legs', async () => {
    await add({ type: 'accumulator', selections: [pick(SHOWCASE), pick(SECOND_LEG)] });
    const socket = await listening();
    // Doubling one price halves the offer, from 8.36 to 4.18.
    await setPrice(SHOWCASE, 4.2);
    await operator.control.market({ id: `${SHOWCASE}#1`, state: 'SUSPENDED' });
    const offers = (await socket.take()).map((one) => one.betSlipWithCashoutOffer.bet.cashoutOffer);
    expect(offers).toMatchObject([
      { offer: { cashoutAmount: { returnAmountAfterTax: '4.18' } } },
      { cashoutStatus: 'NO_OFFER' },
    ]);
    // The won leg now counts with its booked price and the other has not moved: 8.36 × 2.10 =
    // 17.556, rounded to 17.56.
    await end(SHOWCASE, 1, 0);
    expect((await firstBet())?.cashoutOffer).toBe(17.56);
  });

  test.each([
    [2.1, false, 8.36],
    [1.05, false, 16.72],
    [4.2, true, 4.18],
    [4.2, false, 0],
  ])('at the price %d, accepting changes %s, it pays %d', async (price, accepts, paid) => {
    await add();
    await setPrice(SHOWCASE, price);
    // The request names 8.36 in each row. At 1.05 the offer has risen to 16.72 and is paid in
    // full; at 4.20 it has fallen to 4.18, which is paid only if changes are accepted.
    const { status, body } = await cashOut({ acceptedCashOutChanges: accepts });
    expect([status, body.cashout?.cashoutAmount]).toEqual(
      paid ? [200, String(paid)] : [409, undefined],
    );
    expect((await balances())[0]).toBe(1000 + paid);
  });

  test('a bet is paid once, and only to its owner', async () => {
    await add();
    const karol = (await operator.signIn('karol')).token;
    const statuses = [];
    for (const token of ['S999', karol, 'S101', 'S101'])
      statuses.push((await cashOut({}, token)).status);
    // The bet would win here, so a closed bet that was paid again would show in the balance.
    await end(SHOWCASE, 1, 0);
    expect(statuses).toEqual([401, 404, 200, 409]);
    expect([(await balances())[0], await operator.control.complaints()]).toEqual([1008.36, []]);
  });

  test('a target pays when the offer reaches it, unless it was turned off', async () => {
    await add();
    const socket = await listening();
    await setTarget(10);
    await setTarget(null);
    // The offer becomes 8.36 × 2.10 / 1.50 = 11.70: above the withdrawn target of 10 and below the
    // 15.01 set next, so the bet must stay open.
    await setPrice(SHOWCASE, 1.5);
    await setTarget(15.01);
    expect((await firstBet())?.status).toBe('OPEN');
    // The offer jumps past the target to 16.72, and that offer is paid, not the 15.01.
    await setPrice(SHOWCASE, 1.05);
    expect((await socket.take()).at(-1).betSlip).toMatchObject({
      settlement: { status: 'TOTALLY_CASHED_OUT' },
      bet: { cashout: { cashout: { cashoutAmount: { returnAmountAfterTax: '16.72' } } } },
    });
    expect([(await balances())[0], (await setTarget(17)).status]).toEqual([1016.72, 409]);
  });
});

describe('the socket', () => {
  test('pages come newest first, and all of them are followed until the list leaves', async () => {
    await add({ selections: [pick(LIVE_FOOTBALL)], count: 7 });
    const socket = await operator.connect(MY_BETS);
    const page = await socket.ask(question());
    expect(page.map(({ betSlip, total }) => `${betSlip.entityId}/${total}`).join(' ')).toBe(
      '50007/7 50006/7 50005/7 50004/7 50003/7 50002/7',
    );
    expect(await socket.ask(question({ from: 6 }))).toHaveLength(1);
    // One bet from each page, to show that asking for the second page does not end the updates of
    // the first.
    await operator.control.bet({ entityId: '50007', status: 'WIN' });
    await operator.control.bet({ entityId: '50001', status: 'CANCEL' });
    expect(typesOf(await socket.take())).toEqual(['UPDATE', 'UPDATE']);
    await operator.control.clock({ advance: 6 });
    // Seven bets share this match, yet its update is expected once.
    expect(typesOf(await socket.take()).filter((type) => type === 'EVENT_UPDATE')).toHaveLength(1);

    await socket.ask('unsubscribe');
    // Five bets are still open and settle now, so silence proves that the unsubscribing worked.
    await end(LIVE_FOOTBALL, 0, 0);
    expect([await socket.take(), await operator.control.complaints()]).toEqual([[], []]);
  });

  test('sample bets are of every type, open and settled, and nobody else sees them', async () => {
    await operator.control.sampleBets({ id: 101 });
    const socket = await operator.connect(MY_BETS);
    for (const filters of [{}, { status: 'COMPLETED', ...EVER }]) {
      const sets = await socket.ask(question({ betSlipsLimit: 50, ...filters }));
      expect(sets).toHaveLength(9);
      expect(new Set(sets.map(({ betSlip }) => betSlip.bet.betType)).size).toBe(5);
    }
    const karol = (await operator.signIn('karol')).token;
    // The token in the question decides whose bets are listed, not the socket; an unknown token
    // gets the same empty list as a customer without bets.
    for (const token of [karol, 'S999'])
      expect(await socket.ask(question({}, token))).toEqual([
        { type: 'SET', subscriptionId: 'U1', total: 0 },
      ]);
    // Sample bets leave the wallets alone and use up none of the ordinary ids, so the next bet is
    // still 50001.
    expect([await balances(), await add()]).toEqual([[1000, 50, 20], ['50001']]);
  });
});

test('a shared bet needs no session, and an unknown one is an empty answer', async () => {
  await add();
  expect((await operator.call('/online-api/v1/betslip/by-id/50001')).body).toMatchObject({
    settlement: { status: 'OPEN', betLegState: [{ refId: '70001', status: 'OPEN' }] },
    bets: [{ id: '60001', combinationTypes: [{ type: '1/1', betUnitCount: 1, folds: 1 }] }],
  });
  expect(await operator.call('/online-api/v1/betslip/by-id/7')).toMatchObject({
    status: 200,
    body: undefined,
  });
});
