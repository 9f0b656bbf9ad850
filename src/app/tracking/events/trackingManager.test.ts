/*
 * Runs the tracking manager against recorded platform calls and checks what each sink receives.
 * Most paths start at a TrackingManager logger, go through sendEvent and end in the recorder,
 * where the arguments are read back. The recorder, the bet callback and the connections are
 * shared, so they are set afresh before each test.
 */
import { forgetRecordedCalls, recordedCalls } from '@/platform/recorder';
import { callSdk } from './callSdk';
import { sendEvent } from './sendEvent';
import { socialAnalytics } from './social';
import { connectTracking, getSelectionsTrackingContext, TrackingManager } from '.';

const onBetPlaced = jest.fn();
/**
 * All three entries share sportId '1', and the country comes first. Taking the first match on the
 * sport's id would therefore give 'Polska' where the test expects 'Piłka nożna'.
 */
const details = new Map([
  ['football/poland', { name: 'Polska', sportId: '1', categoryId: 'c1' }],
  ['football', { name: 'Piłka nożna', sportId: '1' }],
  ['football/poland/top', { name: 'Ekstraklasa', sportId: '1', competitionId: 't1' }],
]);
const football = { sportId: '1', competitionId: 't1', live: false };

const bet = (type: string, walletType = 'REAL_MONEY') => ({
  walletType,
  bet: { type, unitStake: '50.00' },
  selections: [{}, {}, {}],
});
const sent = () => recordedCalls('analytics', 'logEvent').map(({ args }) => args);

beforeAll(() => socialAnalytics.startTracking());
// The mock's count must be cleared too, since one test expects exactly one call and another
// expects none.
beforeEach(() => {
  forgetRecordedCalls();
  onBetPlaced.mockClear();
  connectTracking({ getHierarchyDetails: () => details, onBetPlaced });
});

test('a placed bet reaches all three sinks and starts the look for a bonus', () => {
  // The answer's total of 25.5 is the stake to report, although the request has a unit stake of
  // '50.00'.
  const answer = { entityId: '7', totalStake: 25.5, maxTotalPrice: 3, errors: null };
  TrackingManager.logPlaceBet(bet('accumulator'), answer, 100, [football]);

  const params = {
    bet_type: 'ako',
    bet_stake: 25.5,
    bet_odds: 3,
    bet_id: '7',
    bet_promotion: 'REAL_MONEY',
    funds_source: 'REAL_MONEY',
    selections: '3',
    bonus: 'no',
    sport: 'Piłka nożna',
    league: 'Ekstraklasa',
    bet_mode: 'prematch',
  };
  // The strict comparison also fails on a key that holds undefined, so it shows that empty
  // parameters are removed and not merely left blank.
  expect(sent()).toStrictEqual([['place_bet', params]]);
  expect(recordedCalls('socialAnalytics')[0]?.args).toEqual(['place_bet', params]);
  expect(recordedCalls('crm')[0]?.args).toEqual([
    'place_bet',
    25.5,
    JSON.stringify({ source: 'mobile', ...params }),
  ]);
  expect(onBetPlaced).toHaveBeenCalledTimes(1);
});

// The answer's total is 0 in every row, so the stake falls back to the unit stake, 50. Against a
// balance of 20 that is bonus money, while a balance of 100 covers it. The free bet keeps its
// wallet type even with a balance of 0.
test.each([
  ['singles count as one', bet('single'), 100, { bet_type: 'solo', selections: '1' }],
  ['the unit stake stands in for the total', bet('single'), 100, { bet_stake: 50 }],
  ['a stake above the balance is bonus money', bet('system'), 20, { funds_source: 'BONUS' }],
  ['a free bet stays one', bet('single', 'FREE_BET'), 0, { funds_source: 'FREE_BET' }],
])('%s', (_, request, balance, params) => {
  TrackingManager.logPlaceBet(request, { totalStake: 0 }, balance);
  expect(sent()).toMatchObject([['place_bet', params]]);
});

test('a refused bet is tracked only for the listed codes', () => {
  // Both refusals are logged, but one event is expected: the second code is not in the tracked
  // set.
  for (const errorCode of ['70030051', 'error.limit.unitStake.minimum']) {
    TrackingManager.logPlaceBet(bet('single'), { errors: [{ errorCode }] }, 100);
  }
  expect(sent()).toMatchObject([['error_bet', { errorMessage: '70030051' }]]);
  expect(onBetPlaced).not.toHaveBeenCalled();
});

// No selections give no context at all. A sport without hierarchy details is described by its id,
// '9'. Two differing sports or leagues become 'multi', and live beside prematch becomes 'mixed'.
test.each([
  [[], {}],
  [[{ sportId: '9', live: true }], { sport: '9', bet_mode: 'live' }],
  [
    [football, { sportId: '5', competitionId: 't2', live: true }],
    { sport: 'multi', league: 'multi', bet_mode: 'mixed' },
  ],
])('selections %j are described as %j', (selections, context) => {
  expect(getSelectionsTrackingContext(selections)).toEqual(context);
});

test('events without their essential value are not sent; a bonus of 0 is', () => {
  // The first four calls each lack what their logger insists on: an offer name, a deposit value
  // above 0, a withdrawal value and a member id.
  TrackingManager.logBonusAwarded({ bonusValue: 5 });
  TrackingManager.logDepositStart({ value: 0, currency: 'PLN', method: 'BLIK' });
  TrackingManager.logWithdrawal({ value: '', currency: 'PLN' });
  TrackingManager.logLoginSuccess({ email: 'jan@example.com' });
  // A bonusValue of 0 is a real value and wins over the offerValue of 9.
  TrackingManager.logBonusAwarded({ offerName: 'Start', bonusValue: 0, offerValue: 9 });

  expect(sent()).toEqual([['bonus_awarded', { bonus_name: 'Start', value: 0, currency: 'PLN' }]]);
});

test("only the CRM learns a customer's e-mail", () => {
  TrackingManager.logLoginSuccess({ memberId: 101, email: 'jan@example.com' });
  // The number 101 arrives as the text '101', and the exact comparison would fail if the e-mail
  // were among the parameters.
  for (const sdk of ['analytics', 'socialAnalytics'])
    expect(recordedCalls(sdk)[0]?.args).toEqual(['soliticsLogin', { memberId: '101' }]);
  expect(recordedCalls('crm', 'signIn')[0]?.args).toMatchObject([{ email: 'jan@example.com' }]);
});

test('a first deposit says so, and carries its value a second time as text', () => {
  const deposit = { value: 20, currency: 'PLN', method: 'BLIK' };
  TrackingManager.logDepositStart({ ...deposit, isFirstTransaction: true });
  expect(sent()).toEqual([
    [
      'deposit_start',
      { ...deposit, is_first_deposit: 'yes', deposit: { ...deposit, value: '20' } },
    ],
  ]);
});

// Only a numeric withdrawal value counts, so '100' as text gives 0. A deposit has no CRM amount,
// even with a bet_stake of 5 among its parameters.
test.each([
  ['withdrawal', { withdrawal: { value: 100 } }, 100],
  ['withdrawal', { withdrawal: { value: '100' } }, 0],
  ['deposit_start', { value: 100, bet_stake: 5 }, 0],
])('the CRM amount of %s %j is %d', (name, params, amount) => {
  sendEvent(name, params);
  expect(recordedCalls('crm', 'emitEvent')[0]?.args[1]).toBe(amount);
});

test('an SDK that throws or rejects reaches only the console', async () => {
  const warn = jest.spyOn(console, 'warn').mockImplementation();
  callSdk(() => {
    throw new Error('at once');
  });
  callSdk(() => Promise.reject(new Error('later')));
  // The rejection is handled in a microtask, so the test must yield once before it counts; the
  // direct throw has been reported by then.
  await Promise.resolve();

  expect(warn).toHaveBeenCalledTimes(2);
  warn.mockRestore();
});
