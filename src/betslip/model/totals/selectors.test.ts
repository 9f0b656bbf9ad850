import { betSlipUpdateCombinations } from '../system/combinations';
import { A, B, play, priced, type Step, tab, tap } from '../testing/play';
import {
  betSlipBannerValueSelector,
  betSlipFooterTotalStakeSelector,
  betSlipMaxPotentialReturnAfterTaxSelector,
} from './selectors';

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

test.each([
  [undefined, 30],
  ['2.5', 7.5],
  ['', 0],
  ['.', 0],
])(
  'with "%s" typed, a system of three bets costs %d, whatever the last reply said',
  (stake, sum) => {
    const allSystems: Step = (slip) => betSlipUpdateCombinations(slip, { '1/2': 2, '2/2': 1 });
    const slip = play(tap(A, B), tab('system'), allSystems, priced({}, { total }));
    expect(betSlipFooterTotalStakeSelector({ stake })(slip)).toBe(sum);
  },
);
