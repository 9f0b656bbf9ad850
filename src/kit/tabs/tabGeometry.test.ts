/*
 * Checks tab places and scroll offsets on plain numbers.
 */
import { findTabPlace, offsetShowing } from './tabGeometry';

test('a tab has a place once it and all before it are measured', () => {
  const widths = new Map(Object.entries({ a: 50, b: 70, d: 40 }));
  expect(findTabPlace(['a', 'b', 'c', 'd'], widths, 'b')).toEqual({ left: 50, width: 70 });
  // d is measured, but its left edge also needs the width of c.
  expect(findTabPlace(['a', 'b', 'c', 'd'], widths, 'd')).toBeUndefined();
});

test.each([
  ['in view', 200, 100, 100],
  ['beyond the right edge', 400, 100, 196],
  ['beyond the left edge', 90, 100, 74],
  ['first', 0, 100, 0],
])('scrolling to a tab that is %s', (_where, left, offset, expected) => {
  // With a margin of 16: 400 + 80 + 16 - 300 = 196, and 90 - 16 = 74; for the first tab -16 is
  // raised to 0.
  expect(offsetShowing({ left, width: 80 }, offset, 300)).toBe(expected);
});
