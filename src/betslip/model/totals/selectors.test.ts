/*
 * Checks which win and which total stake the slip may show, by playing a story up to a point and
 * asking a selector. Two reply totals with different figures reveal which of them was read. The
 * later tables add a stake that is still being typed, which the selectors take as an argument
 * because it is not in the slip yet.
 */
import type { Typed } from '../placing/typed';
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

// In the last row the multiwin total has no return to offer, so the selector falls through to the
// plain one.
test.each<[string, Step[], number]>([
  ['an ordinary bet', [priced({}, { total, multiwinTotal })], 2200],
  ['a multiwin bet', [tab('multiwin'), priced({}, { total, multiwinTotal })], 4400],
  ['a multiwin bet without its own totals', [tab('multiwin'), priced({}, { total })], 2200],
])('the possible win of %s is its return after tax', (_, steps, win) => {
  const slip = play(tap(A), ...steps);
  expect(betSlipMaxPotentialReturnAfterTaxSelector(slip)).toBe(win);
  // The banner reads the plain total on every tab, hence 2200 even where the win is 4400.
  expect(betSlipBannerValueSelector(slip).maxPotentialReturnAfterTax).toBe(2200);
});

/**
 * With no total stake in the reply, the promise must rest on the subscription id and on the count
 * and stake compared as text: "1 × 10.00" against "1 × 5.00" gives null.
 */
const unnamed = priced({}, { total: { ...total, totalStake: undefined } });
/** On a slow line the reply about the last stake comes after the new one. */
const newStakeThenLateReply: Step = (slip) =>
  priced({}, { subscriptionId: slip.betSlipSubId, total })(stake('5')(slip));

test.each<[string, Step[], Typed, number | null]>([
  ['the stake that was priced', [unnamed], {}, 2200],
  ['the same one, typed again', [unnamed], { stake: '10' }, 2200],
  ['one that is being typed', [unnamed], { stake: '5' }, null],
  ['a new one', [unnamed, stake('5')], {}, null],
  ['a new one, after a late reply about the last', [unnamed, newStakeThenLateReply], {}, null],
  ['a new one that has been priced', [unnamed, stake('5'), unnamed], {}, 2200],
  ['all tickets together', [tab('multiwin'), priced({}, { total, multiwinTotal })], {}, 4400],
  [
    'all tickets, back at their stake before a reply',
    [tab('multiwin'), priced({}, { total, multiwinTotal }), stake('1'), stake('10')],
    {},
    null,
  ],
  [
    'fewer tickets of more',
    [tab('multiwin'), tickets('2'), unnamed, tickets('1'), stake('20')],
    {},
    null,
  ],
])('the win is promised for %s', (_, steps, typed, win) => {
  expect(betSlipWinOfStakeSelector(typed)(play(tap(A), ...steps))).toBe(win);
});

// Three times 1.10 is 3.3000000000000003 in binary, so 3.3 holds only through the rounding. A lone
// point is not a number and ends as 0.
test.each([
  [undefined, 30],
  ['2.5', 7.5],
  ['1.10', 3.3],
  ['', 0],
  ['.', 0],
])(
  'with "%s" typed, a system of three bets costs %d, whatever the last reply said',
  (stake, sum) => {
    // Sizes 1 and 2 choose both systems; two single bets and one double make the three bets.
    const allSystems: Step = (slip) => betSlipUpdateCombinations(slip, { '1/2': 2, '2/2': 1 });
    const slip = play(tap(A, B), tab('system'), allSystems, priced({}, { total }));
    expect(betSlipFooterTotalStakeSelector({ stake })(slip)).toBe(sum);
  },
);
