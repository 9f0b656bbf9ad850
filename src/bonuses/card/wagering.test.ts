/*
 * Checks the amounts and percentages of getWagering, with overshoot, negative and missing values.
 */
import { getWagering } from './wagering';

// Unrounded, 14 of 200 gives 7.000000000000001, which would become 8.
test.each([
  [200, 150, 50, 25],
  [200, 186, 14, 7],
  [200, 199.8, 0.2, 1],
  [200, 1, 199, 100],
  [30, 29.7, 0.3, 1],
  [200, 200, 0, 0],
  [200, 250, 0, 0],
  [200, -5, 205, 100],
  [200, undefined, 200, 100],
  [0, 50, 0, 0],
  [undefined, undefined, 0, 0],
])('of %s, %s are left: %d wagered, %d %%', (totalToWager, leftToWager, wagered, percent) => {
  expect(getWagering({ totalToWager, leftToWager })).toMatchObject({ wagered, percent });
});
