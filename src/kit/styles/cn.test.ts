/*
 * Compares whole strings, so the place of each class counts: line heights come out last, and of
 * `leading-5` and `leading-4` the later stays.
 */
import { cn } from './cn';

test.each([
  [['text-md', false, undefined, 'text-white'], 'text-md text-white'],
  [['text-lg text-foreground', 'text-md text-base-100'], 'text-md text-base-100'],
  [['font-sans leading-5', 'text-md font-bold'], 'font-sans text-md font-bold leading-5'],
  [['leading-5 text-sm', 'leading-4', 'text-md'], 'text-md leading-4'],
] as const)('%j is joined to "%s"', (parts, joined) => {
  expect(cn(...parts)).toBe(joined);
});
