/*
 * Checks which bonuses a priced slip shows, which it has won and which get a row. Each case plays
 * one tap and one priced reply into a slip, then asks the selectors.
 */
import { A, play, priced, tap } from '../testing/play';
import { BetSlipBooster } from './schemas';
import {
  betSlipActiveBonusKeysSelector,
  betSlipBonusRowsSelector,
  betSlipBoosterHiddenByTaxFreeSelector,
  betSlipGrantedBonusKeysSelector,
} from './selectors';

const granted = { bonusGranted: true };
const two = { bonusQualifiedSelections: 2 };

// The columns are the reply, the bonuses shown, those granted, and whether tax free hides the
// booster. An empty bonuses object shows both, because a key that is left out gets a default; only
// null removes one.
test.each([
  [{}, [], [], false],
  [{ bonusDetails: { bonusSelectionsThreshold: 3 } }, ['booster'], [], false],
  [{ bonusDetails: granted }, ['booster'], ['booster'], false],
  [{ bonuses: { booster: null, taxFree: granted } }, ['taxFree'], ['taxFree'], false],
  [{ bonuses: {} }, ['taxFree', 'booster'], [], false],
  [{ bonuses: { booster: two, taxFree: two } }, ['taxFree', 'booster'], [], true],
  [
    { bonuses: { booster: two, taxFree: { ...two, ...granted } } },
    ['taxFree', 'booster'],
    ['taxFree'],
    false,
  ],
])('%j', (reply, shown, won, isBoosterHidden) => {
  const slip = play(tap(A), priced({}, reply));
  expect(betSlipActiveBonusKeysSelector(slip)).toEqual(shown);
  expect(betSlipGrantedBonusKeysSelector(slip)).toEqual(won);
  expect(betSlipBoosterHiddenByTaxFreeSelector(slip)).toBe(isBoosterHidden);
});

const onItsWay = (bonusQualifiedSelections: number) => ({
  bonusQualifiedSelections,
  bonusSelectionsThreshold: 5,
});

// Progress of 2 and 1 gives two rows, but 2 and 2 only the one for tax free. An empty taxFree has
// a threshold of 0 and so no row. A suspended selection takes all rows away.
test.each([
  [{ booster: onItsWay(2), taxFree: onItsWay(1) }, {}, ['taxFree', 'booster']],
  [{ booster: onItsWay(2), taxFree: onItsWay(2) }, {}, ['taxFree']],
  [{ booster: granted, taxFree: granted }, {}, ['taxFree']],
  [{ booster: granted, taxFree: {} }, {}, ['booster']],
  [{ booster: granted, taxFree: granted }, { [A]: { selectionStatus: 'SUSPENDED' } }, []],
])('the rows of %j with %j', (bonuses, changes, rows) => {
  expect(betSlipBonusRowsSelector(play(tap(A), priced(changes, { bonuses })))).toEqual(rows);
});

// With 2 of 5 selections, 3 are needed, so one more is not enough. The multiplier 1.15 becomes 15,
// and a null one becomes 0.
test('multipliers become percentages, and the distance to the bonus is counted', () => {
  const booster = {
    ...two,
    bonusSelectionsThreshold: '5',
    bonusPercentage: null,
    bonusNextPercentage: 1.15,
  };
  expect(BetSlipBooster.parse(booster)).toMatchObject({
    bonusPercentage: 0,
    bonusNextPercentage: 15,
    bonusNeeded: 3,
    bonusNeedOneMore: false,
  });
});
