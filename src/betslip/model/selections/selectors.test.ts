import { A, A_GOALS, B, match, play, priced, type Step, tap, tapLeg } from '../testing/play';
import { betSlipIsBuilderLockedSelector, betSlipIsSelectionLockedSelector } from './locks';
import {
  betSlipFirstSelectionByEventIdSelector,
  betSlipHasSelectionDataSelector,
  betSlipIsOneSelector,
} from './selectors';

const SUSPENDED = { selectionStatus: 'SUSPENDED' };

test.each<[string, Step, { isLocked: boolean; first?: string }]>([
  ['legs without a price', (slip) => slip, { isLocked: false, first: undefined }],
  ['open legs', priced(), { isLocked: false, first: A }],
  ['one suspended leg', priced({ [A_GOALS]: SUSPENDED }), { isLocked: true, first: A }],
])('a bet builder answers for its legs: %s', (_, step, { isLocked, first }) => {
  const slip = play(tapLeg(A, A_GOALS), step);
  expect(betSlipIsBuilderLockedSelector(match(1))(slip)).toBe(isLocked);
  expect(betSlipFirstSelectionByEventIdSelector(match(1))(slip)?.refId).toBe(first);
  expect(betSlipIsOneSelector(slip)).toBe(true);
});

test('a selection that waits for its price, or is not in the slip, has no data and no lock', () => {
  const slip = play(tap(A), priced({ [A]: SUSPENDED }), tap(B));
  const answers = [A, B, A_GOALS].map((refId) => [
    betSlipHasSelectionDataSelector(refId)(slip),
    betSlipIsSelectionLockedSelector(refId)(slip),
  ]);
  expect(answers).toEqual([
    [true, true],
    [false, false],
    [false, false],
  ]);
});
