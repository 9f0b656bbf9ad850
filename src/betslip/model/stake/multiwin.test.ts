import { A, play, priced, stake, tab, tap, tickets, wallet } from '../testing/play';
import { betSlipMaxPotentialReturnAfterTaxSelector } from '../totals/selectors';
import { betSlipLowBalanceSelector } from '../wallet/selectors';
import { recalculateMultiwin } from './multiwin';

const offer = { eligibleToReCalculate: true, stake: 50, ticketCount: 2 };
const offered = (change = {}) => play(tap(A), priced({}, { multiwin: { ...offer, ...change } }));

test('the offer to split the bet is adopted', () => {
  expect(recalculateMultiwin(offered(), 'next')).toMatchObject({
    betSlipActiveTab: 'multiwin',
    betSlipStake: '50.00',
    betSlipMultiwinTicketsCount: '2',
    betSlipSubId: 'next',
    betSlipMultiwin: null,
  });
});

test.each([
  { eligibleToReCalculate: false },
  { stake: 0 },
  { stake: null },
  { ticketCount: 0 },
  { ticketCount: 21 },
  { ticketCount: 2.5 },
])('an offer with %j is not', (change) => {
  const slip = offered(change);
  expect(recalculateMultiwin(slip, 'next')).toBe(slip);
});

test('an offer ends with the stake that it was made for', () => {
  expect(stake('10')(offered()).betSlipMultiwin).toEqual(offer);
  expect(stake('11')(offered()).betSlipMultiwin).toBeNull();
});

test('the tab opens with a usable count', () => {
  expect(play(tap(A), tickets('0'), tab('multiwin')).betSlipMultiwinTicketsCount).toBe('1');
  expect(play(tap(A), tickets('03'), tab('multiwin')).betSlipMultiwinTicketsCount).toBe('3');
});

test('all tickets together are paid, in real money, and all of them win', () => {
  const multiwinTotal = { totalStake: 30, potentialReturnAfterTax: 184.8 };
  const slip = play(
    tap(A),
    wallet('BONUS'),
    tab('multiwin'),
    tickets('3'),
    priced({}, { multiwinTotal }),
  );
  expect(betSlipLowBalanceSelector(slip)).toEqual({
    isBonus: false,
    isFreeBet: false,
    isMoneyOnly: true,
    totalStake: 30,
  });
  expect(betSlipMaxPotentialReturnAfterTaxSelector(slip)).toBe(184.8);
  expect(betSlipLowBalanceSelector(tab('single')(slip))).toMatchObject({
    isBonus: true,
    totalStake: 10,
  });
});
