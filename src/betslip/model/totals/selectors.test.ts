import { A, play, priced, type Step, tab, tap } from '../testing/play';
import { betSlipBannerValueSelector, betSlipMaxPotentialReturnAfterTaxSelector } from './selectors';

const total = { totalStake: 100, potentialReturn: 2500, potentialReturnAfterTax: 2200 };
const multiwinTotal = { totalStake: 200, potentialReturn: 5000, potentialReturnAfterTax: 4400 };

test.each<[string, Step[], number]>([
  ['an ordinary bet', [priced({}, { total, multiwinTotal })], 2200],
  ['a multiwin bet', [tab('multiwin'), priced({}, { total, multiwinTotal })], 4400],
  ['a multiwin bet without its own totals', [tab('multiwin'), priced({}, { total })], 2200],
])('the possible win of %s is its return after tax', (_, steps, win) => {
  const slip = play(tap(A), ...steps);
  expect(betSlipMaxPotentialReturnAfterTaxSelector(slip)).toBe(win);
  expect(betSlipBannerValueSelector(slip).maxPotentialReturnAfterTax).toBe(2200);
});
