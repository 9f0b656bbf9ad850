import type { MyBetSlip } from '../../model/schemas';
import { getLegsForm, isSystemBet } from '../../model/status';

const MAX_LISTED_LEGS = 3;

/** Whether a card of the list shows the legs. Each pick of a builder counts as one. */
export function listsItsLegs(slip: MyBetSlip): boolean {
  if (getLegsForm(slip) === 'one-by-one') return true;
  const count = slip.selections.reduce((sum, leg) => sum + (leg.selections.length || 1), 0);
  return count <= MAX_LISTED_LEGS && !isSystemBet(slip);
}

/** As the customer chose them: the server's "3/5" with one banker is 2 of 4. */
export function getPlayedSystems(slip: MyBetSlip) {
  if (!isSystemBet(slip)) return undefined;
  const bankers = slip.selections.filter(({ banker }) => banker).length;
  const types = slip.bet.combinationTypes.flatMap(({ type }) => {
    const [, size, count] = /^(\d+)\/(\d+)$/.exec(type ?? '') ?? [];
    return size ? [{ size: Number(size) - bankers, count: Number(count) - bankers }] : [];
  });
  const sizes = types.map(({ size }) => size).sort((a, b) => a - b);
  return { sizes: sizes.join('/'), count: types[0]?.count, bankers };
}
