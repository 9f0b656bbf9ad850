import { offerOf, slipWith } from '../testing/slipWith';
import { getCashoutBody, judgeTarget } from './rules';

const NO_OFFER = { cashoutOffer: { cashoutStatus: 'NO_OFFER' } };
const TARGET = { autoCashoutConfigured: { config: { targetAmount: 15 } } };

test.each([
  [12.5, '12.50'],
  ['7', '7.00'],
  [0, '0.00'],
  [' ', undefined],
  ['soon', undefined],
])('an offer of %j is asked for as %j', (amount, sent) => {
  const slip = slipWith({ bet: { cashoutOffer: offerOf(amount) } });
  expect(getCashoutBody(slip, false)?.cashoutAmount).toBe(sent);
});

test.each([
  [0, {}, 'nothing-to-send'],
  [8.36, {}, 'reached'],
  [8.37, {}, 'first'],
  [18.48, {}, 'first'],
  [18.49, {}, 'above-win'],
  [1, NO_OFFER, 'first'],
  [15, TARGET, 'nothing-to-send'],
  [16, TARGET, 'change'],
  [5, TARGET, 'reached'],
])('a target of %d on %j: %s', (amount, bet, verdict) => {
  expect(judgeTarget(slipWith({ bet }), amount)).toBe(verdict);
});

test('a bet that has ended takes neither a cash-out nor a target, whatever offer it still carries', () => {
  const slip = slipWith({ settlement: { status: 'LOSE' } });
  expect(getCashoutBody(slip, true)).toBeUndefined();
  expect(judgeTarget(slip, 10)).toBe('nothing-to-send');
});
