import {
  A,
  A_DRAW,
  A_ZERO,
  B,
  B_ZERO,
  C,
  match,
  newId,
  play,
  priced,
  type Step,
  tap,
  tapZero,
} from '../testing/play';
import {
  betSlipHasAnyLinkedSelectionsSelector,
  swapMarginZeroSelections,
  updateLinkedSelectionPrices,
} from './marginZero';
import { betSlipRefIdsSelector } from './selectors';
import { toggleSelections } from './toggle';

const swap: Step = (slip) => swapMarginZeroSelections(slip, newId());
const addDraw: Step = (slip) => toggleSelections(slip, [A_DRAW], false, newId());
const settleB = priced({ [B_ZERO]: { selectionStatus: 'RESULTED' } });

test.each<[string, Step[], string[]]>([
  ['goes to the regular price', [tapZero(A_ZERO, A), tap(C), swap], [C, A]],
  ['and back', [tapZero(A_ZERO, A), swap, swap], [A_ZERO]],
  [
    'turns mixed partners all regular',
    [tapZero(A_ZERO, A), swap, tapZero(B_ZERO, B), swap],
    [A, B],
  ],
  [
    'is not held up by a settled event',
    [tapZero(A_ZERO, A), tapZero(B_ZERO, B), settleB, swap, swap],
    [A_ZERO],
  ],
  ['has forgotten a partner after a plain tap', [tapZero(A_ZERO, A), tap(A), swap], [A]],
  [
    "leaves a ready-made bet's selection alone, whatever its event held before",
    [tap(C), tapZero(A_ZERO, A), priced({ [A_ZERO]: null }), addDraw, swap],
    [C, A_DRAW],
  ],
])('the swap %s', (_, steps, refIds) => {
  expect(betSlipRefIdsSelector(play(...steps))).toEqual(refIds);
});

test('a settled event offers no swap', () => {
  expect(betSlipHasAnyLinkedSelectionsSelector(play(tap(A), tapZero(B_ZERO, B), settleB))).toBe(
    false,
  );
});

test('the partner carries the price that was given up, until the server names a new one', () => {
  const slip = play(tapZero(A_ZERO, A), priced({ [A_ZERO]: { price: 2.3 } }), swap);
  const link = { refId: A_ZERO, price: 2.3, isMarginZeroActive: false };
  expect(slip.betSlipLinkedSelections).toEqual({ [match(1)]: link });
  const prices = [match(1), match(2), 'constructor'].map((eventId) => ({ eventId, price: 2.4 }));
  expect(updateLinkedSelectionPrices(slip, prices).betSlipLinkedSelections).toEqual({
    [match(1)]: { ...link, price: 2.4 },
  });
});
