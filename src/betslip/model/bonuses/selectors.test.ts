import { A, play, priced, tap } from '../testing/play';
import { BetSlipBooster } from './schemas';
import {
  betSlipActiveBonusKeysSelector,
  betSlipBoosterHiddenByTaxFreeSelector,
  betSlipGrantedBonusKeysSelector,
} from './selectors';

const granted = { bonusGranted: true };
const two = { bonusQualifiedSelections: 2 };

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
