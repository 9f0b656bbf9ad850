/*
 * Checks that ids are compared whole, in a list or in one text: "1" is found in ["11","1"] but not
 * in "11,21".
 */
import { FEATURES } from './features';
import { isListedInFeatureSelector } from './selectors';
import { useFeaturesStore } from './store';

const KEY = FEATURES.DISABLED_STATISTICS_SPORT_IDS;

test.each([
  [['11', '1'], true],
  [[1], true],
  ['["11","1"]', true],
  [['11'], false],
  ['11,21', false],
  [undefined, false],
])('whether %j lists the id "1"', (value, isListed) => {
  const state = { ...useFeaturesStore.getState(), features: { [KEY]: value } };
  expect(isListedInFeatureSelector(KEY, '1')(state)).toBe(isListed);
});
