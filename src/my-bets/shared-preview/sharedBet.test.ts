/*
 * Checks how a gateway answer is sorted into its three outcomes, and that a good one is reshaped
 * so that the model's own figures can read it.
 */
import { getWinAmount } from '../model/figures';
import { readSharedBet } from './sharedBet';

// The last row shows what is tolerated: a numeric id passes, and the malformed `combinationTypes`,
// `events` and `settlement` are replaced by empty values. A missing id or first bet is an ERROR.
test.each([
  ['', 'NO_DATA'],
  [null, 'NO_DATA'],
  [{}, 'NO_DATA'],
  ['<html>', 'ERROR'],
  [{ entityId: '1' }, 'ERROR'],
  [{ entityId: '1', bets: [] }, 'ERROR'],
  [{ entityId: '1', bets: [null] }, 'ERROR'],
  [{ bets: [{}] }, 'ERROR'],
  [{ entityId: '1', bets: [{}] }, 'SUCCESS'],
  [{ entityId: 1, bets: [{ combinationTypes: 7 }], events: null, settlement: 'x' }, 'SUCCESS'],
])('the answer %j is %s', (body, type) => {
  expect(readSharedBet(body).type).toBe(type);
});

test("the first bet of the answer takes the form of the customer's own", () => {
  // Event `a` takes sport 5 from the selection with its `eventId`; event `b` has no selection and
  // gets no sport.
  const outcome = readSharedBet({
    entityId: '50001',
    settlement: { status: 'TOTALLY_CASHED_OUT', betLegState: [{ refId: '7', status: 'WIN' }] },
    events: [{ eventId: 'a', startTime: '2030-01-01T18:05:00Z', fantasy: true }, { eventId: 'b' }],
    selections: [{ refid: '7', eventId: 'a', sportId: '5' }],
    bets: [
      {
        combinationTypes: [{ type: '2/3', betUnitCount: 3, folds: 2 }],
        cashoutReturn: { returnAmountAfterTax: '8.36' },
      },
      { cashoutReturn: { returnAmountAfterTax: '99' } },
    ],
  });
  const slip = outcome.type === 'SUCCESS' ? outcome.slip : undefined;
  expect(slip).toMatchObject({
    events: [
      { fantasy: true, fixture: { startTime: '2030-01-01T18:05:00Z', path: { sportId: '5' } } },
      { fixture: { path: {} } },
    ],
    bet: {
      combinationTypes: [{ type: '2/3', typeInfo: { combinations: 3, folds: 2 } }],
      settlement: { selectionState: [{ refId: '7', status: 'WIN' }] },
    },
  });
  // The amount comes from the first bet; 99 would mean that the second was read.
  expect(slip && getWinAmount(slip)).toBe(8.36);
});
