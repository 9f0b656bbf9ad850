/*
 * Replays steps into a slip and compares the exact question text that betSlipCalculateSelector
 * makes of it, with match(1) as the event on screen.
 */
import { decodeRefId } from '@/vocabulary';
import {
  A,
  A_GOALS,
  A_ZERO,
  B,
  B_ZERO,
  banker,
  C,
  choose,
  match,
  play,
  priced,
  stake,
  type Step,
  tab,
  tap,
  tapLeg,
  tapZero,
  tickets,
  wallet,
} from '../testing/play';
import { betSlipCalculateSelector } from './question';

const asked = (refId: string, more = {}) => ({ ...decodeRefId(refId), ...more });

// In the first case A is a banker, so choosing 1 of the 2 others goes out as 2/3: the banker adds
// one to both numbers. In the second, the chosen free bet gives way to REAL_MONEY because the bet
// is multiwin.
test.each<[string, Step[], object, string]>([
  [
    'a system with a banker',
    [tap(A, B), priced(), tap(C), tab('system'), banker(A), choose('1/2'), wallet('BONUS')],
    {
      bet: {
        type: 'system',
        combinationTypes: ['2/3'],
        selections: [
          asked(A, { banker: true }),
          asked(B, { banker: false }),
          asked(C, { banker: false }),
        ],
      },
    },
    'BONUS',
  ],
  [
    'tickets of the bet builder on screen and a margin-zero selection',
    [tapLeg(A_GOALS), tapZero(B_ZERO, B), wallet('FREE_BET'), tab('multiwin'), tickets('2')],
    {
      bet: {
        type: 'accumulator-builder',
        availableSelectionsEventId: match(1),
        selections: [asked(A_GOALS, { betbuilder: true }), asked(B_ZERO, { betbuilder: false })],
      },
      isMultiwin: true,
      ticketCount: 2,
      additionalMarginSelections: [asked(B)],
    },
    'REAL_MONEY',
  ],
  [
    'a plain selection of the event on screen',
    [tap(A_ZERO)],
    { bet: { type: 'single', selections: [asked(A_ZERO)] } },
    'REAL_MONEY',
  ],
])('the question about %s', (_, steps, members, walletType) => {
  const slip = play(...steps, stake('2.5'));
  // Comparing text also fixes the order of the members. JSON.stringify drops undefined, so
  // availableSelectionsEventId is missing unless the event on screen is a bet builder.
  expect(betSlipCalculateSelector(match(1))(slip)).toBe(
    JSON.stringify({
      subscriptionId: slip.betSlipSubId,
      type: 'Q_CALCULATE',
      ...members,
      walletType,
      currency: 'PLN',
      stake: '2.50',
    }),
  );
});
