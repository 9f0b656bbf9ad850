import { betSlipUpdateCombinations } from '../system/combinations';
import { A, B, play, priced, stake, type Step, tab, tap, tickets } from '../testing/play';
import {
  betSlipBannerValueSelector,
  betSlipFooterTotalStakeSelector,
  betSlipMaxPotentialReturnAfterTaxSelector,
  betSlipWinOfStakeSelector,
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

test.each<[string, Step[], { stake?: string }, number | null]>([
  ['the stake that was priced', [stake('100')], {}, 2200],
  ['a new one', [stake('5')], {}, null],
  ['one that is being typed', [stake('100')], { stake: '5' }, null],
  ['all tickets together', [tab('multiwin'), tickets('2'), stake('100')], {}, 4400],
])('the win is promised for %s: %s', (_, steps, typed, win) => {
  const slip = play(tap(A), ...steps, priced({}, { total, multiwinTotal }));
  expect(betSlipWinOfStakeSelector(typed)(slip)).toBe(win);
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
