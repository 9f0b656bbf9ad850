import { A, B, C, play, priced, tap } from '../testing/play';
import { cancelConflictResolution, confirmConflictResolution } from './fantasyConflict';
import { betSlipRefIdsSelector } from './selectors';

const regular = play(tap(A, B), priced());
const mixed = play(() => regular, tap(C), priced({ [C]: { fantasy: true } }));

test('the newcomer of the other kind is the one in question', () => {
  expect(regular.betSlipCategoryConflict).toBeNull();
  expect(mixed.betSlipCategoryConflict?.pendingRefId).toBe(C);
});

test.each([
  [confirmConflictResolution, [C], 'single'],
  [cancelConflictResolution, [A, B], 'accumulator'],
])('%p leaves %j', (resolve, refIds, betSlipActiveTab) => {
  const slip = resolve(mixed, 'next');
  expect(betSlipRefIdsSelector(slip)).toEqual(refIds);
  expect(slip).toMatchObject({ betSlipActiveTab, betSlipCategoryConflict: null });
  expect(resolve(regular, 'next')).toBe(regular);
});
